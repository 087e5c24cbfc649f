/*
 * Renders two counters against the sandbox and checks that they share one balance request, show a
 * changed balance, and take a press only where an action is given.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startSignedIn } from '@/testing/startApp'
import { CoinCounterVariants } from './CoinCounterVariants'

test('counters ask for the balance once together, and can be pressed when they lead somewhere', async () => {
  const { sandbox } = await startSignedIn()
  const onPress = jest.fn()
  await renderScreen(
    <>
      <CoinCounterVariants.Filled onPress={onPress} />
      <CoinCounterVariants.Outlined />
    </>,
  )
  await waitFor(() => expect(resolve('WalletStore').isLoadBalanceRequestLoading).toBe(false))
  expect(sandbox.requestsTo('/wallet/v1/wallet/balance')).toHaveLength(1)

  // Within `act`, so that the observers have rendered the new balance before the search by name.
  act(() => setFields('WalletStore', { balance: 1_234_567 }))
  // In the order of rendering: the first has an action, the second has none and is therefore
  // disabled.
  const [open, closed] = screen.getAllByRole('button', { name: /1,234,567/ })
  fireEvent.click(open)
  fireEvent.click(closed)
  expect(onPress).toHaveBeenCalledTimes(1)
})
