import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { getLocale, i18n, LANGUAGES, type TranslationKey, translationKeys } from './i18n'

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
  expect(i18n.t('WELCOME_TO_APP', { app: '<b>$&</b>' })).toBe('Welcome to <b>$&</b>!')
  expect(i18n.t('FORMAT_HELPER_RELATIVE_DATE_DAYS_AGO', { count: 1 })).toBe('1 day ago')
  expect(i18n.t('FORMAT_HELPER_RELATIVE_DATE_DAYS_AGO', { count: 0 })).toBe('0 days ago')
  expect(i18n.t('STREAKS_DAY')).toBe('Day %{day}')
  expect(i18n.t('STREAKS_DAY', { day: null })).toBe('Day ')
  expect(i18n.t('AFFILIATE_PLAIN_MESSAGE', { app: 'Fernplay' })).toMatch(/Fernplay .* %1\$\.0f coins .* %2\$s $/)
  await i18n.changeLanguage('ja')
  expect(i18n.t('VANTREL_APP_NAME')).toBe('Fernplay')
  await i18n.changeLanguage('en')
})

test('a phone whose language was changed is answered in the new one', async () => {
  installPlatform(new SimulatedPhone({ languages: ['de-AT', 'en'] }).platform)
  await i18n.changeLanguage(getLocale())
  expect(i18n.t('WELCOME_TO_APP', { app: 'Fernplay' })).toBe('Willkommen bei Fernplay!')
  await i18n.changeLanguage('en')
})

/** Texts that show other values than their English twins. */
const OTHER_VALUES: Record<string, string[]> = {
  de: ['AGBS_DESCRIPTION', 'ACCOUNT_LEVEL_BS_GOLD_DESCRIPTION', 'STREAKS_ENTRY_DESC_DEFAULT'],
}

/** What the code puts into a text, and where it cuts it. */
const marksOf = (text: string) =>
  text
    .match(/%\{\w+\}|%\d\$[.\w]+|<h>/g)
    ?.sort()
    .join()

test.each(LANGUAGES)('the texts of "%s" have room for the values of the English ones', async language => {
  const keys = Object.keys(translationKeys) as TranslationKey[]
  await i18n.changeLanguage(language)
  const others = keys.filter(key => marksOf(i18n.t(key)) !== marksOf(translationKeys[key]))
  await i18n.changeLanguage('en')
  expect(others).toEqual(OTHER_VALUES[language] ?? [])
})
