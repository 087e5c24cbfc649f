/*
 * Drives payouts to PayPal through the started app, with the sandbox in place of the backend.
 * `openHyperWallet` prepares a user who has an address and is logged in, so a test only takes away
 * or refuses what it is about. What counts as proof is what the user would meet (sheets, dialogs,
 * alerts and toasts) together with the payout requests that really went out.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { COMPLETE_PAYEE } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve } from '@/testing/startApp'

const { COLLAPSED, EMAIL_COLLECTOR, PAYOUT_FAILURE, PAYOUT_SUCCESS, PAYPAL_TERMS } = BottomSheetContentState
const reward = REWARDS.hyperwallet
const PAYEE = '/payout/v1/hyperwallet/user/data'
const payee = {
  firstName: 'Fern',
  lastName: 'Play',
  email: 'fern@play.example',
  dateOfBirth: '1990-05-01',
  addressLine: 'Moss Lane 1',
  city: 'Greenville',
  country: 'US',
  stateProvince: 'NY',
  postalCode: '10001',
}

quickenClock()

async function openHyperWallet({ isLoggedIn = true, email = 'fern@play.example' } = {}) {
  const app = await openPayouts(reward)
  // The login flag is stored as text, so it is 'true' or 'false' and not a boolean.
  app.phone.state.values.paypal_login_completed_hyperwallet = String(isLoggedIn)
  app.sandbox.user.profile.email = email
  return { ...app, hyperWallet: resolve('HyperWalletStore') }
}

test('terms, login and the form for what is missing come before the first payout', async () => {
  // With neither address nor login, the steps show one after the other: address, terms, login,
  // form.
  const { hyperWallet, core, sheet, getPayoutRequests } = await openHyperWallet({ isLoggedIn: false, email: '' })
  await hyperWallet.onHyperWalletCardClick(reward)
  expect(sheet.bottomSheetContentState).toBe(EMAIL_COLLECTOR)
  await hyperWallet.onEmailCollectorConfirm(payee.email, false)
  expect(sheet.bottomSheetContentState).toBe(PAYPAL_TERMS)
  await hyperWallet.OnConfirmPaypalTerms()
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  expect(core.payPalLoginDialogVisible).toBe(true)
  await hyperWallet.onPaypalLoginSuccess(reward)
  // `city: false` says that the provider lacks the city. One such field is enough to open the form
  // and hold back the payout.
  expect(hyperWallet).toMatchObject({ showHyperWalletScreen: true, hyperWalletUserData: { city: false } })
  expect(getPayoutRequests()).toEqual([])

  expect(await hyperWallet.createHyperWalletUser(payee)).toEqual({ success: true })
  // Two calls at once, as after a double tap, may send only one request.
  await Promise.all([1, 2].map(() => hyperWallet.onSuccessfulHyperWalletUserCreate(reward)))
  expect(getPayoutRequests()).toEqual([{ option: { id: 22, type: 'hyperwalletPaypal' } }])
  expect(hyperWallet.showHyperWalletScreen).toBe(false)
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
})

// Each row gives the status and body of the provider's answer, the number of payouts and the
// reaction. A 201 pays even with an empty body. An unverified payee gets the alert when no field
// is missing, and the form as soon as one is, here the city.
test.each([
  ['has known for long', 201, {}, 1, 'pays'],
  ['knows all of', 200, COMPLETE_PAYEE, 1, 'pays'],
  ['couldn’t verify', 200, { ...COMPLETE_PAYEE, verified: false }, 0, 'says so'],
  ['knows little of', 200, { ...COMPLETE_PAYEE, verified: false, city: false }, 0, 'asks'],
])('a payee whom the provider %s', async (_what, status, body, payouts, reaction) => {
  const { hyperWallet, phone, sandbox, getPayoutRequests } = await openHyperWallet()
  sandbox.fail(PAYEE, { status, body })
  await hyperWallet.onConfirmClick(reward)
  expect(getPayoutRequests()).toHaveLength(payouts)
  expect(hyperWallet.showHyperWalletScreen).toBe(reaction === 'asks')
  const notices = phone.callsOf('notices', 'alert').map(([title]) => title)
  expect(notices).toEqual(reaction === 'says so' ? [i18n.t('ACCOUNT_NOT_VERIFIED')] : [])
  // A form that opens now asks for the payee again.
  await hyperWallet.requestHyperWalletUserData(reward)
  // In the rows that paid, a second payout would raise the count to 2.
  expect(getPayoutRequests()).toHaveLength(payouts)
})

test('missing data leads back to the terms with the same reward, any other refusal ends the payout', async () => {
  const { hyperWallet, core, sheet, sandbox, phone } = await openHyperWallet()
  sandbox.fail(PAYEE, { status: 201 })
  // Code 103 is the refusal for missing payee data, the one that keeps the payout going.
  sandbox.fail('/payout/v3', { status: 400, body: { code: 103 } })
  await hyperWallet.onConfirmClick(reward)
  expect(sheet.bottomSheetContentState).toBe(PAYPAL_TERMS)
  // `toBe` asks for the very same object, so the reward was kept and not chosen anew.
  expect(core.payoutOption).toBe(reward)
  expect(phone.callsOf('notices', 'toast')).toEqual([])
  await hyperWallet.OnConfirmPaypalTerms()
  expect(core.payPalLoginDialogVisible).toBe(true)
  // The refusal has taken back the stored login, so the user has to log in again.
  expect(phone.state.values.paypal_login_completed_hyperwallet).toBe('false')

  sandbox.fail('/payout/v3', { status: 400, body: { code: 105 } })
  await hyperWallet.onPaypalLoginSuccess(reward)
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_FAILURE)
  expect(core.payoutFailureMessage).toBe(i18n.t('PAYOUT_ERROR_DAILY_CAP_REACHED'))
  // Here the payout is over, and no reward is left to go on with.
  expect(core.payoutOption).toBeUndefined()
  expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t('TOAST_PAYOUT_FAILED'), 'long']])
})

/**
 * A refusal of the input, naming the field at fault and the rule that it broke.
 */
const wrong = (fieldName: string) => ({ code: 500, extra: [{ fieldName, constraints: { rule: 'too long' } }] })
// `city` has a translated text, while `country` has none and shows the rule's own words. Code 213
// and the bare 502 name no field, so the form closes without a toast. Code 206 is a refusal that
// still counts as a created payee.
test.each([
  [400, wrong('city'), { success: false, shouldDismiss: false, fieldError: 'city' }, i18n.t('CITY_ERROR_HYPERWALLET')],
  [400, wrong('country'), { success: false, shouldDismiss: false, fieldError: 'country' }, 'too long'],
  [400, { code: 213 }, { success: false, shouldDismiss: true }, undefined],
  [400, { code: 206 }, { success: true }, i18n.t('HYPERWALLET_SUCCESSFULLY_CREATED')],
  [502, undefined, { success: false, shouldDismiss: true }, undefined],
])('a payee refused with status %i and %j', async (status, body, result, toast) => {
  const { hyperWallet, sandbox, phone } = await openHyperWallet()
  sandbox.fail('/payout/v1/hyperwallet/user/create', { status, body })
  expect(await hyperWallet.createHyperWalletUser(payee)).toEqual(result)
  // Undefined stands for no toast at all.
  expect(phone.callsOf('notices', 'toast')[0]?.[0]).toBe(toast)
})

test('an offer in place of the news leaves no sheet below it that asks for the payout again', async () => {
  const { hyperWallet, core, sheet, sandbox } = await openHyperWallet()
  // The provider knows this payee already, so the confirmation goes straight on to the payment.
  sandbox.user.isPayee = true
  sandbox.fail('/offerwall/v2/click-offers', {
    status: 200,
    body: [{ offerId: 'one', placements: ['payout-hyperwallet-paypal'] }],
  })
  const offers = resolve('ClickOfferStore')
  await offers.loadClickOffers()
  // Opens the sheet that must be gone at the end; without it the last check would prove nothing.
  core.showConfirmPayoutBottomSheet()
  await hyperWallet.onConfirmClick(reward)
  expect(offers.showOverlayForClickOfferId).toBe('one')
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
})
