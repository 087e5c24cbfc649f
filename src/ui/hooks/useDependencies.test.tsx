/*
 * Covers the two ways to reach a store when the container fails: a read through useDependencies
 * throws an error with the token's name, while useDependency returns undefined and reports the
 * failure. The first test fakes the container's resolve, the second registers a failing factory in
 * the real one.
 */
import { renderHook } from '@testing-library/react'
import { container, type Token } from '@/core/container'
import { settled } from '@/testing/settled'
import { startApp } from '@/testing/startApp'
import { useDependencies, useDependency } from './useDependencies'

test('a store that cannot be had is named, and one asked for alone is just absent', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const asked: string[] = []
  jest.spyOn(container, 'resolve').mockImplementation(token => {
    asked.push(token)
    if (token === 'WalletStore') throw new Error('Its use case is missing')
    return {} as never
  })
  expect(() => renderHook(() => useDependencies().walletStore)).toThrow('Failed to resolve dependency: WalletStore')
  // Reading one store must not resolve the others. A set is compared, since React may draw again
  // after an error and ask twice.
  expect(new Set(asked)).toEqual(new Set(['WalletStore']))
  expect(renderHook(() => useDependency('WalletStore')).result.current).toEqual([undefined])
  expect(renderHook(() => useDependency('UserStore' as Token)).result.current).toEqual([{}])
})

test('a store that cannot be had leaves one line in the log, however often it is drawn with', async () => {
  // The faked resolve from the test above would otherwise hide the factory registered below.
  jest.restoreAllMocks()
  const { phone } = await startApp()
  const build = jest.fn(() => {
    throw new Error('Its use case is missing')
  })
  // Needs a token that hasn't failed before: the hook's module remembers reported tokens across
  // tests, so WalletStore would log nothing here.
  container.factories({ RewardStore: build })
  const { rerender } = renderHook(() => useDependency('RewardStore'))
  rerender()
  await settled()
  // The container is asked again at each drawing, so the single log line comes from the hook's
  // memory and not from a cached failure.
  expect(build.mock.calls.length).toBeGreaterThan(1)
  expect(phone.callsOf('crashReporter', 'recordError').map(([, line]) => line)).toEqual([
    'Failed to resolve dependency: RewardStore | Its use case is missing',
  ])
})
