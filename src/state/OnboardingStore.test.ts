/*
 * Runs the onboarding store against a simulated phone and a sandboxed backend. Apart from the age
 * table, a case starts a signed-in app, replaces single answers through `phone.answer` or
 * `sandbox.fail`, and calls the store with a navigation that only records. The checks then read
 * where the user was led, what the phone kept or showed, and which requests went out. Store
 * methods that return no promise need `settled()` before their effects can be read.
 */
import type { PhoneState } from '@/platform/simulated/phoneState'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { loadWithSettings } from '@/testing/loadWithSettings'
import { settled } from '@/testing/settled'
import * as fernplay from '@/testing/startApp'
import type { OnboardingNavigation } from './OnboardingStore'

/**
 * The store reads its brand flags as plain imported values, so the brand has to be set while the
 * app loads and can't be switched inside a test.
 */
const dunnock = loadWithSettings({ FLAVOR: 'dunnock' }, () => require('@/testing/startApp') as typeof fernplay)
const { resolve, startSignedIn } = fernplay

const HOME = { name: 'drawerStack', params: { screen: 'gamesStack' } }

/** A navigation that remembers where it was led. */
function makeNavigation() {
  // `navigate` leaves a bare name here and `reset` a route object, so an expected route also tells
  // which of the two was used.
  const route: unknown[] = []
  const navigation: OnboardingNavigation = {
    navigate: name => route.push(name),
    reset: ({ routes }) => route.push(...routes),
  }
  return { route, navigation }
}

// The last column counts POST requests: a user who already has the bonus goes home before it is
// asked for, hence 0. Dunnock has usage access granted and still stops at age and gender, because
// the brand is looked at before the permission.
test.each<[string, typeof fernplay, Partial<PhoneState>, boolean, unknown, number]>([
  ['leads to the usage permission', fernplay, {}, false, 'Register_Usage_Permission', 1],
  ['with usage access leads home', fernplay, { isUsageAccessGranted: true }, false, HOME, 1],
  ['with the bonus received leads home', fernplay, {}, true, HOME, 0],
  ['of Dunnock leads to age and gender', dunnock, { isUsageAccessGranted: true }, false, 'Age_And_Gender', 1],
])('accepting the terms %s', async (_what, app, state, hasBonus, target, bonusRequests) => {
  const { phone, sandbox } = await app.startSignedIn()
  Object.assign(phone.state, state)
  sandbox.user.hasWelcomeBonus = hasBonus
  const store = app.resolve('OnboardingStore')
  // Must follow the change to `hasWelcomeBonus`: accepting the terms looks at the answer kept here
  // and doesn't read it again.
  await store.init()
  const { route, navigation } = makeNavigation()
  await store.onUserClickedAcceptTermsOfService(navigation)
  await settled()
  expect(route).toEqual([target])
  expect(phone.state.isTosAccepted).toBe(true)
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toHaveLength(bonusRequests)
  // The marks depend on the answer from `init`, not on reaching home: the second row gets there
  // too, but its bonus was only claimed on the way, so nothing is marked.
  const marks = ['logged_in', 'login_method', 'was_start_bonus_dialog_shown'].map(key => phone.state.values[key])
  expect(marks).toEqual(hasBonus ? ['true', 'anonymous', 'true'] : [undefined, undefined, undefined])
})

test('whoever could not go on is told, and goes on at the next press', async () => {
  const { phone, sandbox } = await startSignedIn()
  const store = resolve('OnboardingStore')
  const { route, navigation } = makeNavigation()
  phone.answer('playtimeStudio', 'getPermissions', fails('no answer'))
  await store.onUserClickedAcceptTermsOfService(navigation)
  expect(route).toEqual([])
  expect(phone.callsOf('notices', 'toast')).toEqual([[expect.any(String), 'long']])

  phone.answer('playtimeStudio', 'getPermissions', async () => ({
    permissions: { isUsagePermissionAccepted: true, isTOSAccepted: true },
  }))
  // The store doesn't remember which step failed, so this press runs the whole acceptance again
  // from the terms on.
  await store.onUserClickedAcceptTermsOfService(navigation)
  expect(route).toEqual([HOME])
  expect(sandbox.user.wallet.balance.amount).toBe(500)
})

test('a suspended account is restored before its bonus is read again', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.fail('/reward/v1/welcome-bonus', { status: 403, body: { code: 1010 } })
  const store = resolve('OnboardingStore')
  await store.init()
  const bonus = '/reward/v1/welcome-bonus'
  // The store asks for the bonus once; restoring the account and the second read happen in the
  // layers below it.
  expect(sandbox.requests.map(({ path }) => path)).toEqual([bonus, '/auth/v1/temporary/un-anonymize', bonus])
  expect(store.getWelcomeBonusAmount).toBe(0)
})

test('age and gender are registered, then the usage permission follows', async () => {
  const { phone, sandbox } = await startSignedIn()
  const store = resolve('OnboardingStore')
  const { route, navigation } = makeNavigation()
  await store.onAgeAndGenderSubmitted(navigation, '25-34', 'female')
  expect(route).toEqual(['Register_Usage_Permission'])
  const { gender, birthDate } = sandbox.user.profile
  // The middle of 25 and 34 is 29.5, rounded down to 29.
  expect([gender, new Date(String(birthDate)).getFullYear()]).toEqual(['female', new Date().getFullYear() - 29])

  // "young" holds no number, so the age becomes NaN and the step ends in the toast, with the route
  // left at its one entry.
  await store.onAgeAndGenderSubmitted(navigation, 'young', 'female')
  expect(route).toHaveLength(1)
  expect(phone.callsOf('notices', 'toast')).toHaveLength(1)
})

test.each([
  ['18-24', 21],
  ['45-54', 49],
  ['55+', 55],
  ['0-0', 0],
])('"%s" counts as %d years', (range, age) => {
  expect(resolve('OnboardingStore').ageRangeToAge(range)).toBe(age)
})

test('the games show with and without usage access', async () => {
  const { phone } = await startSignedIn()
  const store = resolve('OnboardingStore')
  const { route, navigation } = makeNavigation()
  phone.answer('playtime', 'sendEvent', fails('offline'))
  store.onUserClickedDeclineUsagePermission(navigation)
  await settled()
  store.onUserReturnedFromUsagePermissionScreen(navigation)
  await settled()
  // Declining navigates by name; coming back from the permission screen resets to home. The
  // failing event stops neither.
  expect(route).toEqual(['drawerStack', HOME])
})
