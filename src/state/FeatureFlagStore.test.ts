/*
 * Checks the loading state around a start that works and one that fails, and the lower-case
 * lookup, with a faked repository.
 */
import { of, throwError } from 'rxjs'
import { FeatureFlagStore } from './FeatureFlagStore'

test("flags are asked for in lower case, and a failed start is the caller's to handle", async () => {
  const flags = { init: jest.fn(() => of(undefined)), is: jest.fn(() => true) }
  const store = new FeatureFlagStore(flags as never)
  const start = store.init('u1', 'ad1')
  // Read before the start is awaited: init sets the flag synchronously, so a caller sees it at
  // once.
  expect(store.isLoading()).toBe(true)
  await start
  expect(store.isLoading()).toBe(false)
  expect(store.is({ experiment: 'Streaks', variant: 'ENABLED' })).toBe(true)
  expect(flags.is).toHaveBeenCalledWith('streaks', 'enabled')
  flags.init.mockReturnValue(throwError(() => new Error('offline')))
  await expect(store.init('u1')).rejects.toThrow('offline')
  expect(store.isLoading()).toBe(false)
})
