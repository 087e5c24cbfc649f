/*
 * Runs the rewards list and the details page against a sandbox backend, and checks what a user
 * sees and which payout requests go out. The first test loads the list after a failure and follows
 * a touch into the details. The others share openDetails, which signs in, books coins, loads the
 * wallet and opens one reward. From there they press the cash-out button in awkward moments, then
 * compare the store's state with the number of requests the sandbox has recorded.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import type { ReactElement } from 'react'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { i18n } from '@/core/i18n/i18n'
import '@/testing/allParts'
import { REWARDS, watchSheets } from '@/testing/payouts'
import { makePayoutCategory } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { ROUTES } from '@/util/navigation/routes'
import { RewardDetailsScreen } from './RewardDetailsScreen'
import { RewardsScreen } from './RewardsScreen'

test('rewards that can’t be loaded can be asked for again, and a touch opens one', async () => {
  const { sandbox } = await startSignedIn()
  // The failure has to be in place before the screen is drawn, as the list asks for its rewards
  // while it mounts.
  sandbox.fail('/payout/v1/options', { status: 500 })
  await renderScreen(<RewardsScreen />)
  const retry = await screen.findByText(i18n.t('GENERIC_ERROR_MESSAGE'))
  sandbox.recover()
  fireEvent.click(retry)

  fireEvent.click(await screen.findByRole('button', { name: /\$15.*15000/ }))
  await screen.findByText(/^RewardDetails/)
  // The details depend on the store as well as on the route, so the test looks at what the touch
  // left in the store: the category and the option with 15000 units.
  expect(resolve('CorePayoutStore')).toMatchObject({
    category: { name: 'Google Play', optionType: 'tango' },
    payoutOption: { id: 72, units: 15_000 },
  })
})

describe('the details of a reward', () => {
  async function openDetails(coins: number, sheet?: ReactElement) {
    const app = await startSignedIn()
    app.sandbox.user.book('manual', coins)
    app.phone.state.isFaceVerified = true
    app.phone.state.values.paypal_login_completed_paypal = 'true'
    const payouts = resolve('CorePayoutStore')
    // Loaded only after the coins are booked, so that the balance in the store already holds them
    // when the button decides what it says.
    await resolve('WalletStore').loadWallet()
    const reward = { category: makePayoutCategory(), option: REWARDS.paypal }
    // Tests that bring their own sheet element do without watchSheets.
    if (!sheet) watchSheets()
    await renderScreen(
      <>
        <RewardDetailsScreen />
        {sheet}
      </>,
      ROUTES.REWARD_DETAILS,
      reward,
    )
    return { ...app, payouts }
  }

  // These are the two sides of the limit: 5000 coins for a price of 5000 are enough, and 4999 are
  // one too few.
  test.each([
    [5000, 'VANTREL_REWARD_BUTTON_CASH_OUT', false],
    [4999, 'VANTREL_REWARD_BUTTON_INSUFFICIENT', true],
  ] as const)('with %i coins for a price of 5000 say "%s"', async (coins, label, isDisabled) => {
    await openDetails(coins)
    const button = screen.getByRole('button', { name: i18n.t(label) })
    // A missing attribute gives null, which counts as enabled here just like 'false' does.
    expect(button.getAttribute('aria-disabled') === 'true').toBe(isDisabled)
  })

  test('stay after a refused attempt, and a press tries it again', async () => {
    const { sandbox, payouts } = await openDetails(5000)
    sandbox.fail('/payout', { status: 400, body: { code: 102 } })
    const button = screen.getByRole('button', { name: i18n.t('VANTREL_REWARD_BUTTON_CASH_OUT') })
    fireEvent.click(button)
    await waitFor(() => expect(payouts.payoutFailureMessage).toBe(i18n.t('PAYOUT_ERROR_TYPE_BLOCKED')))
    await waitFor(() => expect(payouts.isPayoutRunning).toBe(false))
    // The store has let go of the option after the refusal, yet the page must still show its price
    // and keep a button that works.
    expect(payouts.payoutOption).toBeUndefined()
    screen.getByText('$5')

    // Two presses in a row may add just one request. With the one from the first attempt that
    // makes two in all, where a press that slipped through would make three.
    fireEvent.click(button)
    fireEvent.click(button)
    await waitFor(() => expect(payouts.isPayoutRunning).toBe(false))
    expect(sandbox.requests.filter(({ path }) => path.startsWith('/payout/v3/request'))).toHaveLength(2)
  })

  test('pay once for a finger that comes down while a payout runs and is lifted after its end', async () => {
    // With 12000 coins a second payout of 5000 is affordable, so a lack of coins can't be what
    // holds back the second press.
    const { sandbox, payouts } = await openDetails(12_000)
    const button = screen.getByRole('button', { name: i18n.t('VANTREL_REWARD_BUTTON_CASH_OUT') })
    const getPayoutRequests = () => sandbox.requests.filter(({ path }) => path.startsWith('/payout/v3/request'))
    fireEvent.click(button)
    // The press begins while the first payout runs. Its release and click come after the end and
    // must not start another, so the count stays at one.
    fireEvent.mouseDown(button, { button: 0 })
    await waitFor(() => expect(payouts.isPayoutRunning).toBe(false), { timeout: 5000 })
    fireEvent.mouseUp(button, { button: 0 })
    fireEvent.click(button)
    expect(payouts.isPayoutRunning).toBe(false)
    expect(getPayoutRequests()).toHaveLength(1)
    // A click whose press didn't begin during a payout counts again, which shows that the button
    // isn't blocked for good.
    fireEvent.click(button)
    await waitFor(() => expect(getPayoutRequests()).toHaveLength(2))
  })

  test('tell again of a payout whose news was put away before it had come up', async () => {
    const { payouts } = await openDetails(12_000, <BottomSheetHandler />)
    const sheet = resolve('BottomSheetStore')
    const cashOut = screen.getByRole('button', { name: i18n.t('VANTREL_REWARD_BUTTON_CASH_OUT') })
    fireEvent.click(cashOut)
    const isComing = () => expect(document.activeElement?.role).toBe('dialog')
    // The focus on the dialog is the first sign of the sheet. Looking every millisecond catches it
    // early, before the sheet counts as seen.
    await waitFor(isComing, { timeout: 5000, interval: 1 })
    // Kept to tell a new showing from the old one: the sheet must be open again under a higher
    // number.
    const { request } = sheet
    fireEvent.keyDown(document, { key: 'Escape' })
    await waitFor(() => expect(sheet.isOpen && sheet.request > request).toBe(true))
    expect(payouts.isPayoutRunning).toBe(false)
    await waitFor(() => expect(sheet.isSeen).toBe(true))
    // By now the sheet has been seen, so this time Escape closes it and it stays closed.
    fireEvent.keyDown(document, { key: 'Escape' })
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Ok' })).toBeNull())
    expect(sheet.isOpen).toBe(false)
  })

  test('pay once for a key that is pressed twice, as the focus is back on them when the sheet has gone', async () => {
    const { sandbox, payouts } = await openDetails(12_000, <BottomSheetHandler />)
    const cashOut = screen.getByRole('button', { name: i18n.t('VANTREL_REWARD_BUTTON_CASH_OUT') })
    // fireEvent.click doesn't move the focus, so it is set by hand. Otherwise the sheet would have
    // no button to give it back to.
    cashOut.focus()
    fireEvent.click(cashOut)
    fireEvent.click(await screen.findByRole('button', { name: 'Ok' }, { timeout: 5000 }))
    await waitFor(() => expect(document.activeElement).toBe(cashOut))
    // Stands for the second press of the key, which lands on the button as soon as the focus
    // returns. It must neither start a payout nor add a request.
    fireEvent.click(cashOut)
    expect(payouts.isPayoutRunning).toBe(false)
    expect(sandbox.requestsTo('/payout/v3/request')).toHaveLength(1)
  })
})
