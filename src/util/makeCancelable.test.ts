/*
 * Checks both outcomes of a promise, with and without a cancellation.
 */
import { makeCancelable } from './makeCancelable'

test.each([
  ['value', Promise.resolve(1), 1],
  ['failure', Promise.reject(2), 2],
])('a %s comes through, unless it was cancelled before', async (_, promise, outcome) => {
  // Turns a rejection into a plain value, so that one expectation fits both outcomes.
  const settle = (cancelable: Promise<unknown>) => cancelable.catch(reason => reason)
  expect(await settle(makeCancelable(promise).promise)).toBe(outcome)
  const cancelled = makeCancelable(promise)
  cancelled.cancel()
  expect(await settle(cancelled.promise)).toEqual({ isCanceled: true })
})
