/*
 * Checks the helpers for texts, links and whole numbers with tables of input and expected result.
 * The language test switches the shared i18n instance, awaits each change before it compares, and
 * ends on English.
 */
import { i18n } from '@/core/i18n/i18n'
import { isValidUrl } from './links'
import { convertStringToSafeIntegerNumber, isValidInt } from './numbers'
import {
  camelize,
  capitalizeFirstLetter,
  splitHighlightTranslation,
  toCapitals,
  toSnakeCase,
  toTitleCase,
  toWordInSentence,
} from './texts'

// camelize drops an underscore only before a small letter from a to z, so "_2" and "_X" stay.
// toSnakeCase splits at the apostrophe too, which leaves "s" as a word.
test.each([
  [camelize('next_level_2_X_now'), 'nextLevel_2_XNow'],
  [capitalizeFirstLetter('gold'), 'Gold'],
  [capitalizeFirstLetter(undefined), ''],
  [toSnakeCase('High Value'), 'high_value'],
  [toSnakeCase("topSpender's  100"), 'top_spender_s_100'],
  [toTitleCase('gifts  & fLowers'), 'Gifts  & FLowers'],
])('%j is %j', (text, expected) => {
  expect(text).toBe(expected)
})

test('capitals and nouns follow the language', async () => {
  await i18n.changeLanguage('tr')
  expect([toCapitals('Hoş geldiniz'), capitalizeFirstLetter('iptal')]).toEqual(['HOŞ GELDİNİZ', 'İptal'])
  await i18n.changeLanguage('de')
  expect(toWordInSentence('Edelsteine')).toBe('Edelsteine')
  await i18n.changeLanguage('en')
  expect(toWordInSentence('Coins')).toBe('coins')
})

// Missing parts come back empty, and what follows a third marker is dropped.
test.each([
  ['Earn <h>5 coins<h> now', ['Earn ', '5 coins', ' now']],
  ['Earn', ['Earn', '', '']],
  ['a<h>b<h>c<h>d', ['a', 'b', 'c']],
])('"%s" splits into %j', (text, parts) => {
  expect(splitHighlightTranslation(text)).toEqual(parts)
})

test.each([
  ['https://shop.example/deal?x=1', true],
  ['see shop.de', true],
  ['AB12-CD34', false],
  ['SHOP.DE', false],
])('"%s" is a link: %p', (text, isLink) => {
  expect(isValidUrl(text)).toBe(isLink)
})

// The two functions may disagree: "0x10" is no whole number here yet reads as 16, and
// 9007199254740992, one above the largest safe integer, is one but reads as NaN.
test.each([
  ['-007', true, -7],
  ['', false, 0],
  ['0x10', false, 16],
  ['1.5', false, Number.NaN],
  ['9007199254740992', true, Number.NaN],
])('"%s" is a whole number: %p, read as %d', (text, isInt, number) => {
  expect(isValidInt(text)).toBe(isInt)
  expect(convertStringToSafeIntegerNumber(text)).toBe(number)
})
