/*
 * Checks what the app reads from a failed payout: the text for the user, the backend's error body,
 * and whether the payout surely wasn't made. The failures are built by failWith from a body and a
 * status; without a body there is no response at all, as when the connection breaks.
 */
import { type BackendErrorBody, RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import {
  extractPayoutBackendError,
  getPayoutDailyLimitReachedError,
  getPayoutErrorMessage,
  isPayoutRefused,
} from './payoutErrors'

const failWith = (data?: unknown, status = 400) =>
  new RxAxiosProviderException({
    message: 'Request failed',
    config: {},
    response: data === undefined ? undefined : { status, data: data as BackendErrorBody, headers: {} },
  })

// A known code decides the text even if err is there, as with 1100. An unknown one falls back to
// err, but only if that is text and not empty.
test.each([
  [{ code: 105 }, 'Payout daily cap reached.'],
  [{ code: 1100, err: 'mismatch' }, 'Provided Revtag does not match with name.'],
  [{ code: 1102 }, 'Unable to find Revolut user.'],
  [{ code: 500 }, 'Invalid input.'],
  [{ code: 999, err: 'x' }, 'x'],
  [{ code: 999, err: '' }, 'An unexpected error occurred. Please retry'],
  [{ code: 999, err: { field: 'x' } as never }, 'An unexpected error occurred. Please retry'],
  [{}, 'An unexpected error occurred. Please retry'],
])('%j reads "%s"', (body, message) => {
  expect(getPayoutErrorMessage(body)).toBe(message)
})

test('only a body with a code counts, and only code 105 is the daily limit', () => {
  const dailyLimit = { code: 105 }
  expect(extractPayoutBackendError(failWith(dailyLimit))).toBe(dailyLimit)
  expect(getPayoutDailyLimitReachedError(failWith(dailyLimit))).toBe(dailyLimit)
  // Zero is a code like others: only null and undefined count as missing.
  expect(extractPayoutBackendError(failWith({ code: 0 }))).toEqual({ code: 0 })
  expect(getPayoutDailyLimitReachedError(failWith({ code: 0 }))).toBeNull()
  for (const failure of [undefined, new Error('x'), failWith(), failWith('<html>'), failWith({ err: 'x' })]) {
    expect(extractPayoutBackendError(failure)).toBeUndefined()
    expect(getPayoutDailyLimitReachedError(failure)).toBeNull()
  }
})

// A known code makes a refusal even with status 500. The code 500 is the exception: it has a text
// of its own, yet as a reason it proves nothing, so the status decides.
test.each([
  ['a reason', failWith({ code: 101 }), true],
  ['a request that was wrong', failWith({}, 404), true],
  ['a reason with the status of a fault', failWith({ code: 105 }, 500), true],
  ['a fault that gives itself as the reason', failWith({ code: 500 }, 500), false],
  ['a fault with an unknown reason', failWith({ code: 999 }, 500), false],
  ['the page of a gateway', failWith('<html>', 503), false],
  ['no answer', failWith(), false],
  ['a fault of the app', new Error('x'), false],
])('after %s the payout was surely not made: %p', (_what, failure, isRefused) => {
  expect(isPayoutRefused(failure)).toBe(isRefused)
})
