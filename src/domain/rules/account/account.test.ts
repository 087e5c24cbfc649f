/*
 * Runs the account rules against a simulated phone and a sandbox backend, and looks at what was
 * stored, which dialogs were opened and which requests went out. Dialogs are answered through
 * confirm, which works on the alert recorded last, so a test has to open its dialog before it
 * confirms. Writes and requests that a rule starts without returning their promise are waited for
 * with settled or waitFor.
 */
import { waitFor } from '@testing-library/dom'
import { settled } from '@/testing/settled'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'
import { validateEmail } from '@/util/account/validateEmail'
import { showErrorDialogForFailedUserCreationHyperWalletCode214 } from '../payout/hyperWalletDialogs'
import { getUserGroup } from './getUserGroup'
import { isUserVerified } from './isUserVerified'
import { showCancelMembershipDialog, showConfirmAnonymizeUserDialog } from './membershipDialogs'
import { removeRatingDialogTimestamp, setRatingDialogTimestamp } from './ratingDialog'

type Phone = Awaited<ReturnType<typeof startApp>>['phone']

/** Presses the last button of the last dialog. */
const confirm = (phone: Phone) => {
  // An alert is recorded as title, message and buttons; the two commas skip the first two. The
  // confirming button stands last, after Cancel where there is one.
  const [, , buttons] = phone.callsOf('notices', 'alert').at(-1) ?? []
  ;(buttons as { onPress?(): void }[]).at(-1)?.onPress?.()
}

test('a user counts as verified for good once the backend has said so', async () => {
  const { sandbox, phone } = await startSignedIn()
  phone.state.values.user_id = 'test-user'
  sandbox.user.isEmailVerified = true
  expect(await isUserVerified()).toBe(true)
  // With the backend failing, the second true has to come from the stored flag.
  sandbox.fail('/', { status: 500 })
  expect(await isUserVerified()).toBe(true)
  // Without the flag the backend is asked again, and its failure is passed on instead of being
  // read as "not verified".
  await resolve('LocalStorageStore').setLocalStorageValue('verified', false)
  await expect(isUserVerified()).rejects.toThrow()
})

// The last three characters are read as a hexadecimal number: 55e is 1374, which is even and gives
// 0, and 55f is 1375 and gives 1. toBe compares with Object.is, so a row can expect NaN.
test.each([
  ['11111111-2222-4333-8444-55555555555e', 0],
  ['11111111-2222-4333-8444-55555555555f', 1],
  ['', Number.NaN],
])('the phone "%s" belongs to group %d', async (advertiserId, group) => {
  const { phone } = await startApp()
  phone.state.advertiserId = advertiserId
  expect(await getUserGroup()).toBe(group)
})

test('an address is judged by the phone, an empty one without asking', async () => {
  const { phone } = await startApp()
  expect(await Promise.all(['', 'a@b.cd', 'a@b'].map(validateEmail))).toEqual([false, true, false])
  expect(phone.callsOf('NBNativeProfileHelper', 'validateEmail')).toHaveLength(2)
})

test('the rating dialog comes back a day later, until it is no longer wanted', async () => {
  await startApp()
  const stored = () => resolve('LocalStorageStore').getLocalStorageDataValue('show_rating_timestamp', '')
  setRatingDialogTimestamp()
  // The write isn't returned to the caller, so it has to settle before the value is read.
  await settled()
  const hours = (Date.parse(await stored()) - Date.now()) / 3_600_000
  // Days on which the clock changes have an hour more or less.
  expect(Math.abs(hours - 24)).toBeLessThan(1.1)
  removeRatingDialogTimestamp()
  await settled()
  expect(await stored()).toBe('')
})

test('a membership ends only when the user confirms it', async () => {
  const { phone, sandbox } = await startSignedIn()
  const anonymizeUser = jest.fn()
  showConfirmAnonymizeUserDialog({ anonymizeUser })
  expect(anonymizeUser).not.toHaveBeenCalled()
  confirm(phone)
  expect(anonymizeUser).toHaveBeenCalledTimes(1)
  showCancelMembershipDialog('a@b.cd')
  // The second alert's message: the first alert belongs to the other dialog.
  expect(phone.callsOf('notices', 'alert')[1][1]).toMatch(/Fernplay.*a@b\.cd/)
  confirm(phone)
  await waitFor(() => expect(sandbox.requestsTo('/auth/v1/anonymize')).toHaveLength(1))
})

test('a PayPal login that is too old is forgotten', async () => {
  const { phone } = await startApp()
  const setPaypalLoginStatus = jest.fn()
  showErrorDialogForFailedUserCreationHyperWalletCode214({ setPaypalLoginStatus })
  confirm(phone)
  expect(setPaypalLoginStatus).toHaveBeenCalledWith(false)
  // Saved as the boolean false, the flag comes back as text when it is asked for with a string as
  // default.
  expect(await resolve('LocalStorageStore').getLocalStorageDataValue('paypal_login_completed', '')).toBe('false')
})
