import { makeWalletEntry } from '@/testing/records'
import { getEntriesOfGame } from './getEntriesOfGame'

test('a wallet is gone through once for all games, a new wallet anew', () => {
  let readings = 0
  const makeEntry = (appId: string) =>
    Object.defineProperty(makeWalletEntry(), 'extra', {
      get() {
        readings += 1
        return { appId }
      },
    })
  const wallet = ['chess', 'merge', 'chess'].map(makeEntry)
  expect(['chess', 'merge', 'words'].map(game => getEntriesOfGame(wallet, game).length)).toEqual([2, 1, 0])
  expect(readings).toBe(3)
  expect(getEntriesOfGame([...wallet, makeEntry('words')], 'words')).toHaveLength(1)
})
