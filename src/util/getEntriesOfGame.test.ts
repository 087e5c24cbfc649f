/*
 * Checks that the wallet is filtered on every call: an entry pushed into the same array shows in
 * the next result.
 */
import { makeWalletEntry } from '@/testing/records'
import { getEntriesOfGame } from './getEntriesOfGame'

test('a wallet that changes in place is looked through anew', () => {
  const entry = makeWalletEntry({ extra: { appId: 'chess' } })
  const wallet = [entry, makeWalletEntry()]
  expect(getEntriesOfGame(wallet, 'chess')).toEqual([entry])
  wallet.push(entry)
  expect(getEntriesOfGame(wallet, 'chess')).toEqual([entry, entry])
})
