/*
 * Draws the hook twice on one screen and counts the requests for the rate, to show that both share
 * the store's value and its fetches. A click plays the move to the background, and loading the
 * level plays the event that fetches again.
 */
import { waitFor } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { act } from 'react'
import { clearAnswers } from '@/data/api/answerCache'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startSignedIn } from '@/testing/startApp'
import { useExchangeRate } from './useExchangeRate'

const Rate = observer(() => {
  const { exchangeRate, onBackground } = useExchangeRate()
  return (
    <button type="button" onClick={onBackground}>
      {exchangeRate ? exchangeRate.currency : 'none'}
    </button>
  )
})

test('screens share one rate; after a stay in the background it is fetched with the next level', async () => {
  const { sandbox } = await startSignedIn()
  const { container, getAllByRole } = await renderScreen(
    <>
      <Rate />
      <Rate />
    </>,
  )
  await waitFor(() => expect(container.textContent).toBe('USDUSD'))
  const requests = () => sandbox.requestsTo('/payout/v1/exchange-rate').length
  expect(requests()).toBe(1)
  act(() => getAllByRole('button')[0].click())
  // The reset by itself leaves the shown rate in place and fetches nothing.
  expect(container.textContent).toBe('USDUSD')
  // A remembered answer could otherwise serve the next fetch without a request to count.
  clearAnswers('')
  // Brings a new level record, which reruns the effect in both components; still just one request
  // is added.
  await resolve('AccountLevelStore').loadAccountLevel()
  await waitFor(() => expect(requests()).toBe(2))
})
