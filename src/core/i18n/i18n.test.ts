/*
 * Checks how the app picks its language, fills in its texts and keeps its language tables alike.
 * The tests share one `i18n` object, so those that change the language end in English again for
 * the next one. The last two read source files as plain text by paths under `src`, so they need
 * the project's root as working directory.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { getLocale, i18n, LANGUAGES, translationKeys } from './i18n'

// A region after "-" or "_" is dropped and languages without a table are skipped: for ['fi',
// 'nb-NO'], "fi" is unknown and "nb" is an alias of "no", so "no" is the answer.
test.each([
  [['de-CH', 'fr'], 'de'],
  [['fi', 'nb-NO'], 'no'],
  [['nn'], 'no'],
  [['pt_BR'], 'pt'],
  [['fi'], 'en'],
  [[], 'en'],
])('a phone set to %j gets %s', (languages, code) => {
  installPlatform(new SimulatedPhone({ languages }).platform)
  expect(getLocale()).toBe(code)
})

test('texts take their values as they are, and their plural twin', async () => {
  // In a JavaScript replacement pattern "$&" stands for the matched text, so a value used as such
  // a pattern would bring the placeholder back.
  expect(i18n.t('WELCOME_TO_APP', { app: '<b>$&</b>' })).toBe('Welcome to <b>$&</b>!')
  expect(i18n.t('FORMAT_HELPER_RELATIVE_DATE_DAYS_AGO', { count: 1 })).toBe('1 day ago')
  expect(i18n.t('FORMAT_HELPER_RELATIVE_DATE_DAYS_AGO', { count: 0 })).toBe('0 days ago')
  expect(i18n.t('STREAKS_DAY')).toBe('Day %{day}')
  expect(i18n.t('STREAKS_DAY', { day: null })).toBe('Day ')
  expect(i18n.t('AFFILIATE_PLAIN_MESSAGE', { app: 'Fernplay' })).toMatch(/Fernplay .* %1\$\.0f coins .* %2\$s $/)
  await i18n.changeLanguage('ja')
  // Brand names are registered for English only, so this one is found through the fallback
  // language and namespace.
  expect(i18n.t('VANTREL_APP_NAME')).toBe('Fernplay')
  await i18n.changeLanguage('en')
})

test('a phone whose language was changed is answered in the new one', async () => {
  installPlatform(new SimulatedPhone({ languages: ['de-AT', 'en'] }).platform)
  await i18n.changeLanguage(getLocale())
  expect(i18n.t('WELCOME_TO_APP', { app: 'Fernplay' })).toBe('Willkommen bei Fernplay!')
  await i18n.changeLanguage('en')
})

test('the language asked for last wins, though its texts were there first', async () => {
  // English is loaded already and is set at once; when the Dutch table arrives, `wanted` is "en"
  // and its switch is skipped.
  await Promise.all([i18n.changeLanguage('nl'), i18n.changeLanguage('en')])
  expect(i18n.getLanguage()).toBe('en')
})

/** Where a language says it with other values or other blanks than English. */
const OTHERWISE: Record<string, string[]> = {
  de: [
    'AGBS_DESCRIPTION',
    'PLEASE_READ_AND_ACCEPT',
    'PLEASE_READ_AND_ACCEPT_1',
    'ACCOUNT_LEVEL_BS_GOLD_DESCRIPTION',
    'STREAKS_ENTRY_DESC_DEFAULT',
    'CLICK_OFFER_TEASER_TWO_ITEM_1',
    'CLICK_OFFER_TEASER_DISCLAIMER',
  ],
  es: ['CLICK_OFFER_TEASER_TWO_ITEM_1', 'CLICK_OFFER_TEASER_DISCLAIMER'],
  fr: ['CLICK_OFFER_TEASER_TWO_ITEM_1', 'CLICK_OFFER_TEASER_DISCLAIMER'],
  hi: [
    'AGBS_CANCELLATION_TEXT_0',
    'PASSPORT_START_TEXT_2',
    'ADVANCE_PLUS_COIN_AMOUNT_DESCRIPTION_2',
    'AFFILIATE_PLAIN_MESSAGE',
    'AFFILIATE_PLAIN_MESSAGE_NO_BONUS',
  ],
  ja: ['AGBS_HINT_TEXT_2'],
  ko: ['AGBS_CANCELLATION_TEXT_0', 'AFFILIATE_PLAIN_MESSAGE', 'AFFILIATE_PLAIN_MESSAGE_NO_BONUS'],
  no: ['AGBS_CANCELLATION_TEXT_0', 'AFFILIATE_PLAIN_MESSAGE', 'AFFILIATE_PLAIN_MESSAGE_NO_BONUS'],
  pt: ['AGBS_CANCELLATION_TEXT_0', 'AFFILIATE_PLAIN_MESSAGE', 'AFFILIATE_PLAIN_MESSAGE_NO_BONUS'],
  zh: ['AGBS_HINT_TEXT_2'],
}

/** What the code puts into a text, where it cuts it, and the blanks by which it joins others. */
const marksOf = (text: string) =>
  JSON.stringify([text.match(/%\{\w+\}|%\d\$[.\w]+|<\/?\w+>/g)?.sort(), text.match(/^\s*/), text.match(/\s*$/)])

/** Its comments and keys, line by line. */
const outlineOf = (language: string) =>
  readFileSync(`src/core/i18n/locales/${language}.ts`, 'utf8').match(/^ {2}(\/\/ .*|\w+(?=:))/gm) ?? []

test.each(LANGUAGES)('the table of "%s" has the keys of the English one, and room for the same values', language => {
  const [table] = Object.values<Record<string, string>>(require(`./locales/${language}`))
  expect(Object.keys(table)).toEqual(Object.keys(translationKeys))
  expect(outlineOf(language)).toEqual(outlineOf('en'))
  // Placeholders are compared sorted, so a translation may reorder them, but blanks at both ends
  // must match. The expected list is exact and in the order of the English keys: an entry that no
  // longer differs fails too.
  const others = Object.entries(translationKeys).filter(([key, text]) => marksOf(table[key]) !== marksOf(text))
  expect(others.map(([key]) => key)).toEqual(OTHERWISE[language] ?? [])
})

test('what the code reads stands among the texts that the app shows', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    name => /\.tsx?$/.test(name) && !/\.test\.|\/locales\//.test(name),
  )
  const code = files.map(name => readFileSync(`src/${name}`, 'utf8')).join()
  let isKept = false
  const misplaced = outlineOf('en').filter(line => {
    // A comment line sets the state for the keys below it, up to the next comment, so the filter
    // relies on the file's order. A key in a kept section is reported if the code holds its name
    // in single quotes.
    if (line.startsWith('  //')) isKept = line.endsWith(': kept, not shown')
    return isKept && code.includes(`'${line.trim()}'`)
  })
  // Also the name of what users do with a video.
  expect(misplaced).toEqual(['  PLAY'])
})
