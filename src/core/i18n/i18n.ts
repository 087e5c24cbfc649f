import i18next from 'i18next'
import { platform } from '@/platform/platform'
import { reportError } from '../reportError'
import { brandAppNames } from './locales/brandAppNames'
import { deTranslations } from './locales/de'
import { enTranslations, type Translations } from './locales/en'
import { esTranslations } from './locales/es'
import { frTranslations } from './locales/fr'
import { hiTranslations } from './locales/hi'
import { idTranslations } from './locales/id'
import { itTranslations } from './locales/it'
import { jaTranslations } from './locales/ja'
import { koTranslations } from './locales/ko'
import { nlTranslations } from './locales/nl'
import { noTranslations } from './locales/no'
import { plTranslations } from './locales/pl'
import { ptTranslations } from './locales/pt'
import { ruTranslations } from './locales/ru'
import { trTranslations } from './locales/tr'
import { zhTranslations } from './locales/zh'

export const translationKeys = enTranslations
export type TranslationKey = keyof typeof translationKeys

/** A table is only made when its language is spoken: Metro runs a module where it is first used. */
const TABLES = {
  en: () => enTranslations,
  de: () => deTranslations,
  fr: () => frTranslations,
  es: () => esTranslations,
  it: () => itTranslations,
  pt: () => ptTranslations,
  ja: () => jaTranslations,
  ru: () => ruTranslations,
  hi: () => hiTranslations,
  id: () => idTranslations,
  nl: () => nlTranslations,
  no: () => noTranslations,
  pl: () => plTranslations,
  tr: () => trTranslations,
  ko: () => koTranslations,
  zh: () => zhTranslations,
} satisfies Record<string, () => Translations>

export type Language = keyof typeof TABLES
export const LANGUAGES = Object.keys(TABLES) as Language[]

/** Phones name the two written forms of Norwegian apart. */
const ALIASES: Record<string, string> = { nb: 'no', nn: 'no' }

/** The first of the phone's languages that the app speaks, else English. */
export function getLocale(): Language {
  for (const tag of platform.deviceInfo.getLanguages()) {
    const language = tag.split(/[-_]/)[0].toLowerCase()
    const code = ALIASES[language] ?? language
    const known = LANGUAGES.find(known => known === code)
    if (known) return known
  }
  return 'en'
}

const getTable = (language: Language) => ({ ...TABLES[language](), ...brandAppNames })

const translator = i18next.createInstance()
const language = getLocale()

translator.init(
  {
    compatibilityJSON: 'v3',
    initImmediate: false,
    lng: language,
    fallbackLng: 'en',
    resources: { en: { translation: getTable('en') }, [language]: { translation: getTable(language) } },
    keySeparator: false,
    nsSeparator: false,
    interpolation: { prefix: '%{', suffix: '}', escapeValue: false },
  },
  // The promise of this call never fails.
  error => {
    if (error) reportError('Could not init ', error)
  },
)

export const i18n = {
  t: (key: TranslationKey | keyof typeof brandAppNames, values?: Record<string, unknown>): string =>
    translator.t(key, values),
  /** Screens show the new language when they draw again. */
  changeLanguage(language: Language) {
    if (!translator.hasResourceBundle(language, 'translation')) {
      translator.addResourceBundle(language, 'translation', getTable(language))
    }
    return translator.changeLanguage(language)
  },
}
