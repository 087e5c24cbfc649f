/*
 * Checks which failed requests mean that the payee exists, and the latest birth date that the form
 * accepts.
 */
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { getMaximumBirthDate, isHyperWalletCreatedSuccessfully } from './hyperWalletForm'

test.each([
  [400, 409, true],
  [400, undefined, true],
  [400, 213, false],
  [400, 214, false],
  [400, 500, false],
  [503, undefined, false],
  [undefined, undefined, false],
])('a refusal with status %p and code %p means that the payee exists: %s', (status, code, exists) => {
  const response = status ? { status, data: { code }, headers: {} } : undefined
  const failure = new RxAxiosProviderException({ message: 'Request failed', config: {}, response })
  expect(isHyperWalletCreatedSuccessfully(failure)).toBe(exists)
})

// Months count from 0, so the clock stands on 29 February 2024. Eighteen years earlier that day
// doesn't exist and becomes 1 March 2006, at the same time of day.
test('who turns 18 on a day that a year lacks is old enough the day after', () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 29, 15, 30) })
  expect(getMaximumBirthDate()).toEqual(new Date(2006, 2, 1, 15, 30))
  jest.useRealTimers()
})
