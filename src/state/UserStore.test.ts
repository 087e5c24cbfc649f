/*
 * Checks what UserStore makes of the backend's answers about the signed-in user: the profile and
 * what it allows, edits, refusals, the age of the token and the deletion of the account. Most
 * tests swap an answer in the sandbox, call the store, and compare its fields with the toasts,
 * dialogs and stored values on the simulated phone.
 */
import { Subject } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { container } from '@/core/container'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { makeProfile } from '@/testing/records'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'
import type { Failure } from '../../sandbox/Sandbox'

const PROFILE = '/user/v1/profile'

async function openUser() {
  const app = await startSignedIn()
  return { ...app, store: resolve('UserStore') }
}
/**
 * sandbox.fail takes any answer, so a status of 200 serves to replace the profile.
 */
const profileWith = (changes: object) => ({ status: 200, body: makeProfile(changes) })

// Without a list of offerwalls adjoe shows; a list that names neither of its types, like [101],
// hides it. Rows may leave out a field, as toMatchObject compares just those given.
test.each([
  ['nobody', undefined, { hasEmail: false, adjoe: true, others: false, isFraud: false }],
  ['an address of blanks', { email: ' ' }, { hasEmail: false, adjoe: true, others: false, isFraud: false }],
  [
    'an honest user',
    { email: 'a@b.cd', offerwalls: [101] },
    { hasEmail: true, adjoe: false, others: false, isFraud: false },
  ],
  ['a restricted user', { fraudStatus: 16, offerwalls: [104] }, { adjoe: false, others: true, isFraud: true }],
  ['a suspected user', { fraudStatus: 32, offerwalls: [0, 1] }, { adjoe: true, others: false, isFraud: true }],
])('what %s may see', async (_who, profile, expected) => {
  const { store, sandbox } = await openUser()
  if (profile) {
    sandbox.fail(PROFILE, profileWith(profile))
    await store.requestUserProfile()
  }
  expect({
    hasEmail: store.hasUserEmail(),
    adjoe: store.shouldReceiveAdjoeOfferWall,
    others: store.shouldReceiveThirdPartyOfferwalls,
    isFraud: store.isUserFraud(),
  }).toMatchObject(expected)
})

test('a fraud status is kept for the next start, and an honest one leaves the last', async () => {
  const { store, sandbox, phone } = await openUser()
  sandbox.fail(PROFILE, profileWith({ fraudStatus: 32 }))
  await store.loadUserData()
  expect(phone.state.values.user_fraud_status).toBe('32')
  // Otherwise the second load could be served the cached profile with status 32.
  resolve('ApiProvider').clearCache(PROFILE)
  sandbox.fail(PROFILE, profileWith({ fraudStatus: 0 }))
  await store.loadUserData()
  expect(store.user?.fraudStatus).toBe(0)
  // keepFraudStatus returns early on 0, so the stored '32' is not overwritten, although the
  // profile in memory is the new one.
  expect(phone.state.values.user_fraud_status).toBe('32')
})

test.each([
  [false, 'Incompatible device'],
  [true, 'Suspicious behavior'],
])('a user whom the backend refuses, logged in: %s, is told so and can only leave', async (isLoggedIn, expected) => {
  const { store, sandbox, phone } = await openUser()
  phone.answer('notices', 'alert', () => {})
  phone.answer('NBNativeIntentHelper', 'restartApp', () => {})
  // Stored values are strings. This one decides which title the dialog gets.
  phone.state.values.logged_in = String(isLoggedIn)
  sandbox.fail(PROFILE, { status: 403 })
  await store.requestUserProfile()
  // requestUserProfile doesn't wait for the dialog it opens, so the alert may come after it has
  // resolved.
  await settled()
  const [[title, , buttons, options]] = phone.callsOf('notices', 'alert') as [
    string,
    string,
    { onPress(): void }[],
    object,
  ][]
  expect([title, options]).toEqual([expected, { cancelable: false }])
  // Presses every button in turn; among them one must restart the app and one must close it.
  for (const button of buttons) button.onPress()
  expect(phone.callsOf('NBNativeIntentHelper', 'restartApp')).toHaveLength(1)
  expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1)
})

test('an edit goes out once at a time, shows at once, and tells the offerwall of its user once', async () => {
  const { store, sandbox, phone } = await openUser()
  const first = store.editUserProfile({ email: ' Ada@Mail.com', gender: 'female', birthDate: '1990-05-01' })
  // The first edit has set LOADING before its first await, so this one returns false without a
  // request and its address is never sent.
  await store.editUserProfile({ email: 'other@mail.com' })
  await first
  expect(sandbox.requestsTo('/user/v1/profile/edit').map(({ body }) => body)).toEqual([
    { inviteLink: '', timeZone: '', email: 'ada@mail.com', gender: 'female', birthDate: '1990-05-01' },
  ])
  expect(store.user?.email).toBe('ada@mail.com')
  await store.editUserProfile({ name: 'Ada' })
  // Each successful edit tries to send gender and birth date, but the flag stored after the first
  // success stops the second try.
  expect(phone.callsOf('playtime', 'setPlaytimeOptions')).toHaveLength(1)
})

test('a profile that was asked for before an edit does not undo it', async () => {
  await startSignedIn()
  // A Subject lets the test decide when the profile arrives. It doesn't replay, so the load must
  // have subscribed before next is called.
  const oldProfile = new Subject()
  // The store receives its use cases in the constructor, so the replacement must be in place
  // before UserStore is resolved.
  container.factories({ GetUserProfileUseCase: () => ({ call: () => oldProfile }) })
  const store = resolve('UserStore')
  const load = store.requestUserProfile()
  await store.editUserProfile({ email: 'ada@mail.com' })
  // The load noted 0 edits and now finds 1, so this profile is dropped and the address just given
  // stays.
  oldProfile.next(makeProfile())
  await load
  expect(store.hasUserEmail()).toBe(true)
})

// Only code 206 blames the address. The last row is a status of 200 whose body is no profile: it
// has to count as a failure too.
test.each<[Failure, TranslationKey]>([
  [{ status: 400, body: { code: 206 } }, 'LOGIN_MAIL_INVALID_EMAIL'],
  [{ status: 400, body: { code: 999 } }, 'GENERIC_ERROR_MESSAGE'],
  [{ status: 500, body: { err: 'down' } }, 'GENERIC_ERROR_MESSAGE'],
  [{ status: 200, body: 'Log in to the network' }, 'GENERIC_ERROR_MESSAGE'],
])('an address that is answered with %j is not taken, and the user can correct it', async (failure, text) => {
  const { store, sandbox, phone } = await openUser()
  const sheet = resolve('BottomSheetStore')
  sheet.setBottomSheetContent(BottomSheetContentState.EMAIL_COLLECTOR)
  sandbox.fail('/', failure)
  // The two calls report a failure differently, one with undefined and the other with false, but
  // each shows its own toast.
  expect(await store.setPromoMailForUser('x')).toBeUndefined()
  expect(await store.editUserProfile({ email: 'x' })).toBe(false)
  expect(phone.callsOf('notices', 'toast')).toEqual([
    [i18n.t(text), 'short'],
    [i18n.t(text), 'short'],
  ])
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.EMAIL_COLLECTOR)
})

// The margin is 180 s and must be exceeded: 181 is enough, 180 is not.
test.each([
  [181, false],
  [180, true],
  [-1, true],
  [undefined, true],
])('a token with %s s to live is expiring: %s', async (seconds, isExpiring) => {
  const { store } = await openUser()
  // A fixed clock makes the limit exact to the second. It counts milliseconds, while exp below
  // counts seconds.
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000)
  // JSON.stringify leaves out an undefined exp, which makes the last row a token that names no
  // end.
  const payload = btoa(JSON.stringify({ sub: 'u1', exp: seconds && 1_700_000_000 + seconds }))
  await resolve('LocalStorageStore').setLocalStorageValue(AsyncStorageKeys.TOKEN, `Bearer e30.${payload}.x`)
  await store.checkIsAuthTokenExpiring()
  expect(store.isAuthTokenExpiring).toBe(isExpiring)
  jest.restoreAllMocks()
})

test('a deleted account leaves nothing behind for the next one', async () => {
  const { store, phone } = await openUser()
  const storage = resolve('LocalStorageStore')
  await storage.setLocalStorageValue(AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED_PAYPAL, true)
  // The one value expected to survive, next to the PayPal flag that has to go.
  await storage.setLocalStorageValue(AsyncStorageKeys.BUNDLE_VERSION, '7')
  await store.anonymizeUser()
  expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1)
  // Goes through all known keys, so a key added later is covered as well. Those without a value
  // come back as '' and are filtered out below.
  const left = await Promise.all(
    Object.values(AsyncStorageKeys).map(async key => [key, await storage.getLocalStorageDataValue(key, '')]),
  )
  expect(left.filter(([, value]) => value)).toEqual([['app_bundle_version', '7']])
})
