/*
 * Checks which list tokens count as new game impressions and which are dropped as placeholders.
 */
import { makePartnerApp } from '@/testing/records'
import { filterOutPlaytimePlaceholderItems, getNewImpressions } from './gameListImpressions'

const makeApp = (packageName: string) => makePartnerApp({ packageName })

test('a game counts as seen once, also when its record is a new one', () => {
  const tokens = [
    { item: makeApp('a'), index: 0, key: 'a' },
    { item: makeApp('b'), index: null, key: 'b' },
  ]
  // The logged app is another object with the same package, and the key is stripped from the
  // result.
  expect(getNewImpressions(tokens, [makeApp('a')])).toEqual([{ item: makeApp('b'), index: null }])
})

test('placeholders are no impressions', () => {
  const tokens = [{ item: makeApp('') }, { item: makeApp('a') }, { item: {} }, { item: undefined }]
  // Tokens without an item, or whose item lacks a package name, are kept.
  expect(filterOutPlaytimePlaceholderItems(tokens)).toEqual(tokens.slice(1))
})
