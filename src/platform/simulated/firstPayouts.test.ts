/*
 * Plays a new user's whole way through the app: terms and usage access, a game's tasks, the vault,
 * then a PayPal payout and a gift card. Stores are called directly for what the app does, while
 * the phone's own screens are operated through their buttons. The steps build on each other, as
 * each payout spends coins that the game brought in. Between them the test waits for a state to be
 * reached, not for a fixed time.
 */
import { screen } from '@testing-library/react'
import { when } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { PayoutTypeData } from '@/core/payoutCatalogue'
import { quickenClock } from '@/testing/quickenClock'
import { resolve, startApp } from '@/testing/startApp'
import { convertPayoutTypeToPayoutCategory } from '@/util/payout/payoutCategories'

const {
  EMAIL_COLLECTOR,
  EMAIL_VERIFICATION_INFO,
  EMAIL_VERIFICATION_SUCCESS,
  FACE_VERIFICATION_INFO,
  FACE_VERIFICATION_SUCCESS,
  PAYOUT_SUCCESS,
} = BottomSheetContentState

quickenClock()

/**
 * Asks every 100 ms and awaits the answer, so the condition may be asynchronous. It has no limit
 * of its own: a condition that never holds ends with the test's timeout.
 */
const until = async (holds: () => unknown) => {
  while (!(await holds())) await new Promise(resolve => setTimeout(resolve, 100))
}
const press = async (name: string | RegExp, role = 'button') => {
  // A name that fits several elements throws here, so patterns must fit just one.
  await until(() => screen.queryByRole(role, { name }))
  screen.getByRole(role, { name }).click()
}

const returnToApp = async () => {
  await press('Back to the app')
  // The page turns visible only after the screen's leave handler is done, which for a game
  // includes telling the backend.
  await until(() => document.visibilityState === 'visible')
}

function choose(type: PayoutTypeData) {
  const core = resolve('CorePayoutStore')
  const [category] = convertPayoutTypeToPayoutCategory([type])
  core.setCategory(category)
  core.setPayoutOption(type.options[0])
  return type.options[0]
}

test('a new user gets money and a gift card by pressing what app and phone show', async () => {
  await startApp()
  await resolve('SplashStore').init()
  const offerwall = resolve('OfferwallStore')
  offerwall.acceptTos()
  offerwall.openUsagePermissionSettings()
  await press('Permit usage access', 'switch')
  await returnToApp()
  await offerwall.fetchOfferwallApps(true)

  await offerwall.launchApp(offerwall.allApps[0])
  await press('Install')
  await press('Open the game')
  // The game shows one main task at a time, so the first five must come in this order. The two
  // bonus tasks are on offer throughout.
  for (const task of [/level 5/, /level 12/, /Honey Mill/, /level 25/, /second bakery/, /level 20/, /pretzels/]) {
    await press(task)
  }
  await returnToApp()
  const wallet = resolve('WalletStore')
  wallet.loadVaultBalance()
  await when(() => wallet.isVaultClaimable)
  wallet.transferAllFromVault()
  // Main tasks: 200 + 600 + 1500 + 2800 + 5000 = 10,100. Seven tasks take 35 minutes, well within
  // the 6 and 54 hours, so the bonus tasks pay their higher 2400 and 3600.
  await when(() => wallet.balance === 16_100)

  const core = resolve('CorePayoutStore')
  const sheet = resolve('BottomSheetStore')
  sheet.collapse()
  const shows = (content: BottomSheetContentState) => when(() => sheet.bottomSheetContentState === content)
  core.getPayoutTypes()
  await when(() => core.payoutTypes.length > 0)
  const [paypal, giftCard] = core.payoutTypes

  const money = choose(paypal)
  await resolve('PaypalStore').onConfirmClick(money, false)
  await shows(FACE_VERIFICATION_INFO)
  core.startFaceVerification()
  await press('Take the picture')
  await shows(FACE_VERIFICATION_SUCCESS)
  await resolve('PaypalStore').onFaceVerificationSuccess(money)
  await resolve('PaypalStore').onConfirmOnPaypalRedirectionBottomSheet()
  expect(core.payPalLoginDialogVisible).toBe(true)
  await resolve('PaypalStore').onPaypalLoginSuccess(money)
  await shows(PAYOUT_SUCCESS)
  // The payout took 5000 of the 16,100 coins.
  expect(wallet.balance).toBe(11_100)
  sheet.collapse()

  const card = choose(giftCard)
  const tango = resolve('TangoStore')
  await tango.onConfirmClick(card)
  await shows(EMAIL_COLLECTOR)
  await tango.onEmailCollectorConfirm('ada@example.com', false)
  await shows(EMAIL_VERIFICATION_INFO)
  await until(() => tango.checkEmailVerificationStatus())
  await shows(EMAIL_VERIFICATION_SUCCESS)
  sheet.collapse()
  await tango.onEmailVerificationSuccessContinueClick(card)
  await shows(PAYOUT_SUCCESS)
  expect(wallet.balance).toBe(1100)
})
