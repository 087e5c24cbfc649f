import { getMaximumBirthDate, isHyperWalletCreatedSuccessfully } from './hyperWalletForm'

test.each([
  [{ backendCode: 409, code: 400 }, true],
  [{ backendCode: 206 }, true],
  [{ backendCode: 213, code: 400 }, false],
  [{ backendCode: 214, code: 400 }, false],
  [{ backendCode: 500, code: 400 }, false],
  [{ code: 503 }, false],
  [{}, false],
])('the failure %j means that the payee exists: %s', (failure, exists) => {
  expect(isHyperWalletCreatedSuccessfully(failure)).toBe(exists)
})

test('who turns 18 on a day that a year lacks is old enough the day after', () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 29, 15, 30) })
  expect(getMaximumBirthDate()).toEqual(new Date(2006, 2, 1, 15, 30))
  jest.useRealTimers()
})
