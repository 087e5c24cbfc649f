/*
 * Plays a gift card payout from the press on the card to the request that reaches the backend,
 * with the address, e-mail and face checks that can interrupt it. Tests set up the account in the
 * sandbox, call the store's handlers as the sheets would, and read back the sheet, the toasts and
 * the requests. onConfirmClick starts a payout; the later handlers only resume one that is still
 * waiting for the same reward, so a test that skips the first call expects no payment.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve } from '@/testing/startApp'

const {
  COLLAPSED,
  CONFIRM_PAYOUT,
  EMAIL_COLLECTOR,
  EMAIL_VERIFICATION_INFO,
  EMAIL_VERIFICATION_SUCCESS,
  FACE_VERIFICATION_INFO,
  PAYOUT_FAILURE,
  PAYOUT_SUCCESS,
} = BottomSheetContentState
const reward = REWARDS.giftCard
const EMAIL = 'fern@play.example'

quickenClock()

/**
 * By default the account has no address, as a blank one counts as none, and nothing is verified.
 * The sandbox user is changed only after openPayouts has resolved.
 */
async function openGiftCards(profile: { email?: string; isEmailVerified?: boolean } = {}) {
  const app = await openPayouts(reward)
  app.sandbox.user.profile.email = profile.email ?? ''
  app.sandbox.user.isEmailVerified = profile.isEmailVerified ?? false
  return { ...app, tango: resolve('TangoStore') }
}

test('a gift card needs an address, then its verification, and goes to that address', async () => {
  const { tango, core, sheet, sandbox, phone, getPayoutRequests } = await openGiftCards()
  await tango.onConfirmClick(reward)
  expect(sheet.bottomSheetContentState).toBe(EMAIL_COLLECTOR)
  // saveEmail turns this address down, so the handler returns before it asks for a mail.
  await tango.onEmailCollectorConfirm('fern@play', true)
  expect(sheet.bottomSheetContentState).toBe(EMAIL_COLLECTOR)
  await tango.onEmailCollectorConfirm(EMAIL, true)
  expect(sheet.bottomSheetContentState).toBe(EMAIL_VERIFICATION_INFO)
  expect(sandbox.user.profile).toMatchObject({ email: EMAIL, promotionMailSubscribed: true })
  // By this the app knows that it has to look when the user comes back from their mails.
  expect(resolve('UserStore').isEmailVerified).toBe(false)

  // The check succeeds but says "not verified", which leads to the short toast and a second mail.
  await tango.onVXEmailVerificationContinueClick()
  expect(phone.callsOf('notices', 'toast').at(-1)).toEqual([i18n.t('PLEASE_VERIFY_YOUR_EMAIL'), 'short'])
  sandbox.user.isEmailVerified = true
  await tango.onVXEmailVerificationContinueClick()
  expect(sheet.bottomSheetContentState).toBe(EMAIL_VERIFICATION_SUCCESS)
  // One mail went out when the address was taken and one at the first continue. The refused
  // address and the continue that found it verified add none.
  expect(sandbox.requestsTo('/auth/v1/email/resend-verification')).toHaveLength(2)
  expect(getPayoutRequests()).toEqual([])

  // The waiting payout must outlive the closing of the sheet.
  sheet.collapse()
  // Three presses before any answer must still make a single request, or the user would be paid
  // more than once.
  await Promise.all([1, 2, 3].map(() => tango.onEmailVerificationSuccessContinueClick(reward)))
  expect(getPayoutRequests()).toEqual([{ option: { id: 62, type: 'tango' }, mail: EMAIL }])
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
  expect(core.payoutOption).toBeUndefined()
})

test('whether the address is verified must be known: else the user is told to try again, and the payout is over', async () => {
  const { tango, sheet, phone, sandbox, getPayoutRequests } = await openGiftCards({
    email: EMAIL,
    isEmailVerified: true,
  })
  const users = resolve('UserStore')
  // Puts a true isEmailVerified into the store, so that the failing check below has an older
  // answer it could wrongly rely on.
  await users.requestEmailVerificationStatus()
  // With the earlier answer still cached, the next check would not reach the failing backend.
  resolve('ApiProvider').clearCache('/auth')
  sandbox.fail('/auth/v1/email/verified', { status: 500 })
  await tango.onConfirmClick(reward)
  await tango.onVXEmailVerificationContinueClick()
  // One toast comes from each call: performMainLogic throws when the check has failed, and the
  // continue handler calls tellOfFailure itself.
  expect(phone.callsOf('notices', 'toast')).toEqual(Array(2).fill([i18n.t('GENERIC_ERROR_MESSAGE'), 'long']))
  expect(sandbox.requestsTo('/auth/v1/email/resend-verification')).toEqual([])
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  // A failed check leaves the old value in place. That is why TangoStore also looks at
  // hasEmailVerificationCheckFailed before it believes it.
  expect(users.isEmailVerified).toBe(true)
  sandbox.recover()
  // The backend works again, but the failure ended the payout, so there is nothing left to resume.
  await tango.onEmailVerificationSuccessContinueClick(reward)
  expect(getPayoutRequests()).toEqual([])
})

test('without a profile nobody is asked for an address that may be verified already', async () => {
  const { tango, sheet, phone, sandbox } = await openGiftCards({ email: EMAIL, isEmailVerified: true })
  sandbox.fail('/user/v1/profile', { status: 500 })
  await tango.onConfirmClick(reward)
  // If a profile that couldn't be loaded were taken for a missing address, EMAIL_COLLECTOR would
  // show here.
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('GENERIC_ERROR_MESSAGE'), 'long']])
})

test('a mistyped address is put right, and no mail goes to the old one when that fails', async () => {
  const { tango, sheet, sandbox } = await openGiftCards({ email: 'fern@plya.example' })
  const mails = () => sandbox.requestsTo('/auth/v1/email/resend-verification').length
  await tango.onConfirmClick(reward)
  expect([sheet.bottomSheetContentState, mails()]).toEqual([EMAIL_VERIFICATION_INFO, 1])
  // Stands for the user going back to correct the address.
  sheet.setBottomSheetContent(EMAIL_COLLECTOR)
  sandbox.fail('/user/v1/profile/edit', { status: 500 })
  await tango.onEmailCollectorConfirm(EMAIL, false)
  // The count stays at 1 because the mail is asked for only after the address was saved.
  expect([sheet.bottomSheetContentState, mails()]).toEqual([EMAIL_COLLECTOR, 1])
  sandbox.recover()
  await tango.onEmailCollectorConfirm(EMAIL, false)
  expect([sheet.bottomSheetContentState, mails()]).toEqual([EMAIL_VERIFICATION_INFO, 2])
  expect(sandbox.user.profile.email).toBe(EMAIL)
})

test('no gift card goes to a new address because the old one is verified', async () => {
  const { tango, sheet, sandbox } = await openGiftCards({ email: 'old@play.example' })
  await tango.onConfirmClick(reward)
  sandbox.user.isEmailVerified = true
  const backend = resolve('BackendClient')
  const send = backend.send.bind(backend)
  // Does nothing until the held answer has arrived. Called before that, it would leave the check
  // waiting forever.
  let deliver = () => {}
  // Holds back just the next request, the verification check. The requests after it, such as the
  // one that saves the new address, go straight through.
  jest.spyOn(backend, 'send').mockImplementationOnce(async request => {
    const answer = await send(request)
    await new Promise<void>(resolve => {
      deliver = resolve
    })
    return answer
  })
  // The backend answers "verified" for the old address, but the store gets to see it only after
  // the new one is saved. UserStore compares its count of edits and drops such an answer;
  // otherwise EMAIL_VERIFICATION_SUCCESS would show.
  const check = tango.onVXEmailVerificationContinueClick()
  await tango.onEmailCollectorConfirm(EMAIL, true)
  deliver()
  await check
  expect(sheet.bottomSheetContentState).toBe(EMAIL_VERIFICATION_INFO)
})

test.each([
  ['asked for nothing', undefined],
  ['asked for another reward', reward],
])('the news of a verified address pays nothing to a user who %s', async (_what, askedFor) => {
  const { tango, choose, sheet, sandbox, getPayoutRequests } = await openGiftCards({ email: EMAIL })
  // In the second row this leaves a gift card payout waiting for the verification when the user
  // turns to another reward.
  if (askedFor) await tango.onConfirmClick(askedFor)
  expect(await tango.checkEmailVerificationStatus()).toBe(false)
  sandbox.user.isEmailVerified = true
  choose(REWARDS.zbd)
  // The success sheet shows whichever reward is chosen, so its continue button can be pressed
  // where no payout was confirmed.
  expect(await tango.checkEmailVerificationStatus()).toBe(true)
  sheet.collapse()
  await tango.onEmailVerificationSuccessContinueClick(REWARDS.zbd)
  expect(getPayoutRequests()).toEqual([])
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
})

test('who comes back from their mails and continues at once isn’t sent another one', async () => {
  const { tango, sheet, sandbox } = await openGiftCards({ email: EMAIL, isEmailVerified: true })
  // The second call finds a check already running and gets no answer of its own. It waits until
  // that one ends; if it read isEmailVerified at once, it would send a mail to a verified address.
  await Promise.all([tango.checkEmailVerificationStatus(), tango.onVXEmailVerificationContinueClick()])
  expect(sheet.bottomSheetContentState).toBe(EMAIL_VERIFICATION_SUCCESS)
  expect(sandbox.requestsTo('/auth/v1/email/resend-verification')).toEqual([])
})

test('a double press while the mail is on its way sends no other, and no sheet tells of it over another reward', async () => {
  const { tango, choose, sheet, sandbox } = await openGiftCards({ email: EMAIL })
  const presses = [1, 2, 3].map(() => tango.onVXEmailVerificationContinueClick())
  // Each press has noted the gift card as its payoutOption before its first await, so the sheet
  // about the mail can be held back once another reward is chosen.
  choose(REWARDS.zbd)
  await Promise.all(presses)
  expect(sandbox.requestsTo('/auth/v1/email/resend-verification')).toHaveLength(1)
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
})

test('after the face verification the payout goes on', async () => {
  const { tango, sheet, phone, getPayoutRequests } = await openGiftCards({ email: EMAIL, isEmailVerified: true })
  phone.state.isFaceVerified = false
  await tango.onConfirmClick(reward)
  expect(sheet.bottomSheetContentState).toBe(FACE_VERIFICATION_INFO)
  phone.state.isFaceVerified = true
  // Resuming with another reward pays nothing and also leaves the waiting gift card payout intact
  // for the next call.
  await tango.onFaceVerificationSuccess(REWARDS.zbd)
  expect(getPayoutRequests()).toEqual([])
  await tango.onFaceVerificationSuccess(reward)
  expect(getPayoutRequests()).toHaveLength(1)
})

test('a refusal says why, also at the daily limit', async () => {
  const { tango, core, sheet, sandbox } = await openGiftCards({ email: EMAIL, isEmailVerified: true })
  sandbox.fail('/payout', { status: 400, body: { code: 105 } })
  await tango.onConfirmClick(reward)
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_FAILURE)
  expect(core.payoutFailureMessage).toBe(i18n.t('PAYOUT_ERROR_DAILY_CAP_REACHED'))
})

test('the card asks for a confirmation only if the coins are enough', async () => {
  const { tango, sheet } = await openGiftCards()
  // The user's coins cover exactly 20,000 units: one more is refused, while an equal price passes.
  expect(await tango.onTangoCardClick({ ...reward, units: 20_001 })).toBe(false)
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  await tango.onTangoCardClick({ ...reward, units: 20_000 })
  expect(sheet.bottomSheetContentState).toBe(CONFIRM_PAYOUT)
})
