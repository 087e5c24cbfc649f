/*
 * Makes the phone's storage refuse a write and checks that the failure reaches the caller's
 * callback, while the returned promise still resolves.
 */
import { LocalException } from '@/core/LocalException'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp } from '@/testing/startApp'

test('a value that could not be saved is told to who asks, and fails nobody', async () => {
  const { phone } = await startApp()
  phone.answer('keyValueStore', 'setItem', fails('disk full'))
  const onError = jest.fn()
  await resolve('LocalStorageStore').setLocalStorageValue('logged_in', true, undefined, onError)
  expect(onError).toHaveBeenCalledWith(expect.any(LocalException))
  // Without a callback the default one logs the failure, so the promise has nothing to reject
  // with.
  await expect(resolve('LocalStorageStore').setLocalStorageValue('logged_in', true)).resolves.toBeUndefined()
})
