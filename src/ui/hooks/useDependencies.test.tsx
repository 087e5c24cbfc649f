import { renderHook } from '@testing-library/react'
import { container, type Token } from '@/core/container'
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
  expect(new Set(asked)).toEqual(new Set(['WalletStore']))
  expect(renderHook(() => useDependency('WalletStore')).result.current).toEqual([undefined])
  expect(renderHook(() => useDependency('UserStore' as Token)).result.current).toEqual([{}])
})
