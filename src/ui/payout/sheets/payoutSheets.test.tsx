/*
 * Tests the payout sheets in a running app, from a call on a store to the text on the screen and
 * the request sent. openSheet opens the payouts at a reward and renders BottomSheetHandler, which
 * draws the sheet that the current content state asks for. The tests then press buttons by their
 * visible names, or set the state directly, and wait for the stores to come to rest before they
 * check them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { when } from 'mobx'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import '@/testing/allParts'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { renderScreen } from '@/testing/renderScreen'
import { settled } from '@/testing/settled'
import { resolve } from '@/testing/startApp'

const { COINBASE_LOGIN, COLLAPSED, CONFIRM_PAYOUT, PAYOUT_FAILURE, PAYOUT_SUCCESS_COINBASE, VOUCHER_SUCCESS } =
  BottomSheetContentState
const paypal = REWARDS.paypal

quickenClock()

async function openSheet(reward = paypal) {
  const app = await openPayouts(reward)
  await renderScreen(<BottomSheetHandler />)
  return app
}

/** Also what the phone shows over the app. */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

test('the news of a payout are about that payout, though the user has chosen the next reward', async () => {
  const { phone, choose } = await openSheet(REWARDS.zbd)
  // Marks the login as done beforehand, so that the payout runs through to its result.
  phone.state.values.paypal_login_completed_paypal = 'true'
  choose(paypal)
  // Kept as a promise and awaited only after the next choice, so that the choice changes while the
  // payout is under way.
  const payout = resolve('PaypalStore').onConfirmClick(paypal, false)
  // ZBD has a success text of its own, so a sheet that went by the current choice would fail the
  // check below.
  choose({ ...REWARDS.zbd, name: 'ZBD' })
  await payout
  expect(await screen.findByText(/your PayPal credit/)).toBeTruthy()
})

test.each([
  ['the reward that was stopped for it goes on', paypal, true],
  ['another reward, chosen meanwhile, isn’t paid', { ...paypal, id: 13 }, false],
])('after the face verification %s', async (_case, chosen, isOpen) => {
  const { phone, core, sheet, choose } = await openSheet()
  phone.state.isFaceVerified = false
  // Not awaited, because the payout stops for the face check and needs the presses that follow.
  resolve('PaypalStore').onConfirmClick(paypal, false)
  await press('Take Photo')
  await press('Take the picture')
  // The first case chooses the same reward again. The second changes its id to 13, so the choice
  // no longer matches the payout that was stopped.
  choose(chosen)
  await press('Great!')
  // Only a payout that goes on brings up another sheet with an Ok button.
  if (isOpen) await press('Ok')
  await waitFor(() => expect(core.isPayoutRunning).toBe(false))
  // Both waits come before the check, since a login dialog that isn't visible proves something
  // only once the payout has ended and the sheet is closed.
  await when(() => sheet.bottomSheetContentState === COLLAPSED)
  expect(core.payPalLoginDialogVisible).toBe(isOpen)
})

test('the reason of a failure is told, and its link leads to the help page', async () => {
  const { core, sheet } = await openSheet()
  await resolve('ProfileStore').loadDeviceInfo()
  act(() => core.showPayoutFailure('Your account is too new'))
  expect(await screen.findByText('Your account is too new')).toBeTruthy()
  await press('Why did this happen?')
  expect(await screen.findByText(/^ProfileDetails .*"screenName":"infoHelp"/)).toBeTruthy()
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  // Opened again without a reason, the sheet has to show the general text, so the earlier message
  // mustn't linger.
  act(() => sheet.setBottomSheetContent(PAYOUT_FAILURE))
  expect(await screen.findByText(/There has been a problem/)).toBeTruthy()
})

// A voucher with only a code shows the code, and one with only a link shows its worth. The button
// differs too, but closes the sheet in both cases.
test.each([
  ['codeOnly', 'FERN-2026', 'Use my code'],
  ['affiliateLinkOnly', '$5', 'Take me to my deal'],
])('a voucher of the type %s shows %s until its button closes the sheet', async (voucherType, value, button) => {
  const voucher = { ...REWARDS.voucher, voucherType }
  const { sheet } = await openSheet(voucher)
  await resolve('VouchersStore').performPayout(voucher)
  expect(sheet.bottomSheetContentState).toBe(VOUCHER_SUCCESS)
  expect(await screen.findByText(value)).toBeTruthy()
  await press(button)
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
})

test('the question before a payout reports once that it shows, and for which kind of reward', async () => {
  const { core, sheet } = await openSheet(REWARDS.coinbase)
  // The spy has to be in place before the sheet opens, or the first report would be missed.
  const log = jest.spyOn(resolve('LoggingStore'), 'logInAppEvent')
  act(() => sheet.setBottomSheetContent(CONFIRM_PAYOUT))
  await screen.findByText('$5 PayPal Payout?')
  // Changes the amount from $5 to $10 while the sheet is open, which draws it anew and mustn't
  // report it a second time.
  act(() => core.setPayoutOption({ ...REWARDS.coinbase, payout: { amount: 10, currency: 'USD' } }))
  await screen.findByText('$10 PayPal Payout?')
  // Compared by name, since the logged event carries dimensions of its own. The list expected
  // below has one entry, so a second report would fail the test as surely as none.
  const shown = log.mock.calls.filter(([event]) => event?.name === QVEvents.PAYOUT_SUCCESS_BOTTOMSHEET_SHOW.name)
  expect(shown.map(([event]) => event?.dimensions)).toEqual([
    expect.arrayContaining([expect.objectContaining({ key: 'kv_product_type', value: 'coinbase' })]),
  ])
})

test('money goes to the account that the user names, once its address can be one', async () => {
  const { sheet, getPayoutRequests } = await openSheet(REWARDS.coinbase)
  act(() => sheet.setBottomSheetContent(COINBASE_LOGIN))
  const field = await screen.findByLabelText('Email')
  const button = await screen.findByRole('button', { name: 'Confirm Payout' })
  fireEvent.change(field, { target: { value: 'coins@play' } })
  // Lets the button take in the first address, which has no dot after the @, before it is clicked.
  // That click is expected to have no effect.
  await settled()
  fireEvent.click(button)
  fireEvent.change(field, { target: { value: 'coins@play.example' } })
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull())
  fireEvent.click(button)
  await when(() => sheet.bottomSheetContentState === PAYOUT_SUCCESS_COINBASE)
  // Exactly one request, with the second address: had the first click gone through, it would show
  // here.
  expect(getPayoutRequests()).toEqual([{ option: { id: 32, type: 'coinbase' }, mail: 'coins@play.example' }])
})
