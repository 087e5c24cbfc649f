/*
 * Checks the text shown for a failure, whether it is logged, and that clearing empties both
 * fields.
 */
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { ErrorStore } from './ErrorStore'

// Code 1100 is recognised as a payout error and so logs no warning; the other two rows warn once.
// Without data there is no response either, which yields the general text.
test.each([
  [{ code: 1100 }, 'Provided Revtag does not match with name.', 0],
  [{ err: 'gone' }, 'gone', 1],
  [undefined, 'An unexpected error occurred. Please retry', 1],
])('the failure %j reads "%s" until it is cleared', (data, message, warnings) => {
  const warn = jest.fn()
  const store = new ErrorStore({ warn } as never)
  const response = data && { status: 500, data, headers: {} }
  store.setError(new RxAxiosProviderException({ message: 'failed', config: {}, response }))
  expect(store).toMatchObject({ error: data, errorMessage: message })
  expect(warn).toHaveBeenCalledTimes(warnings)
  // As the notice calls it that has shown the failure.
  const { clearError } = store
  clearError()
  expect(store).toMatchObject({ error: undefined, errorMessage: '' })
})
