/*
 * Runs the store against a sandbox backend and a faked phone, from the card's first appearance to
 * the sheet that announces the reward. The stored card date is moved to let days pass, the sandbox
 * user is changed to verify the address, and failures are injected to see which of them reach the
 * user.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { resolve, startSignedIn } from '@/testing/startApp'
import { addDays } from '@/util/dates'

const MAIL = '/auth/v1/promo/mail'

test('the card shows until it is closed, which it can be from its third day on', async () => {
  const { phone } = await startSignedIn()
  const store = resolve('EmailCollectorStore')
  await store.init()
  expect(store).toMatchObject({ reward: 250, shouldShowCard: true, shouldShowCloseButton: false })
  // The first init stored today's date. Two days back gives a difference of 2, the smallest at
  // which the close button shows.
  phone.state.values.email_collector_card_shown_date = addDays(new Date(), -2).toISOString()
  await store.init()
  expect(store).toMatchObject({ shouldShowCloseButton: true, isDay1: false })
  await store.dismissCard()
  // Reads the dismissal back from storage, which proves that it outlasts the field. The profile's
  // card disregards it.
  await store.init()
  expect(store).toMatchObject({ shouldShowCard: false, shouldShowCardInProfile: true })
})

test('an address is sent to be verified, and its reward shows once it is', async () => {
  const { phone, sandbox } = await startSignedIn()
  const store = resolve('EmailCollectorStore')
  const sheet = resolve('BottomSheetStore')
  await store.onEmailCollectorConfirm('a.b')
  // The address is checked on the phone first, so a malformed one costs no request.
  expect(sandbox.requests).toEqual([])
  expect(phone.callsOf('notices', 'toast')).toEqual([[expect.any(String), 'short']])
  await store.onEmailCollectorConfirm('a@b.de')
  expect(sandbox.user.profile.email).toBe('a@b.de')
  expect(sheet).toMatchObject({
    bottomSheetContentState: BottomSheetContentState.EMAIL_COLLECTOR_EMAIL_VERIFICATION,
    bottomSheetPayload: { email: 'a@b.de' },
  })
  sheet.collapse()

  sandbox.user.isEmailVerified = true
  sandbox.user.messages.promo_mail = [{ bonusAmount: 100 }, { bonusAmount: '50' }]
  await store.init()
  expect(store.messagesData).toHaveLength(2)
  expect(sheet.bottomSheetContentState).toBe(BottomSheetContentState.EMAIL_COLLECTOR_REWARD_SUCCESS)
})

// The last two columns are the number of toasts and the text in ErrorStore. Code 121 stays silent,
// 206 and 999 give one toast each, and a 500 gives none, since its text goes to ErrorStore.
test.each([
  ['a reward received before', { status: 400, body: { code: 121 } }, 0, ''],
  ['a refused address', { status: 400, body: { code: 206 } }, 1, ''],
  ['another refusal', { status: 400, body: { code: 999 } }, 1, ''],
  ['a failure of the backend', { status: 500, body: { err: 'down' } }, 0, 'down'],
])('%s tells the user what concerns them', async (_what, failure, toasts, message) => {
  const { phone, sandbox } = await startSignedIn()
  sandbox.fail(`${MAIL}/reward`, failure)
  const store = resolve('EmailCollectorStore')
  await store.fetchPromoMailReward()
  expect(store.reward).toBe(0)
  expect(phone.callsOf('notices', 'toast')).toHaveLength(toasts)
  expect(resolve('ErrorStore').errorMessage).toBe(message)
})

test('a lost network is no refusal', async () => {
  const { phone } = await startSignedIn()
  // Without a response there is no status, and the handler stops after logging.
  const failure = new RxAxiosProviderException({ message: 'Network Error', config: {} })
  await resolve('EmailCollectorStore').handlePromoMailError(failure)
  expect(phone.callsOf('notices', 'toast')).toEqual([])
})
