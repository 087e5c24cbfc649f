import i18next from 'i18next'
import { platform } from '@/platform/platform'
import { reportError } from '../reportError'
import { brandAppNames } from './locales/brandAppNames'
import { enTranslations, type Translations } from './locales/en'

export const translationKeys = enTranslations
export type TranslationKey = keyof typeof translationKeys

/** In a browser each is a file of its own, fetched when its language is spoken. */
const TABLES = {
  en: async () => enTranslations,
  de: async () => (await import('./locales/de')).deTranslations,
  fr: async () => (await import('./locales/fr')).frTranslations,
  es: async () => (await import('./locales/es')).esTranslations,
  it: async () => (await import('./locales/it')).itTranslations,
  pt: async () => (await import('./locales/pt')).ptTranslations,
  ja: async () => (await import('./locales/ja')).jaTranslations,
  ru: async () => (await import('./locales/ru')).ruTranslations,
  hi: async () => (await import('./locales/hi')).hiTranslations,
  id: async () => (await import('./locales/id')).idTranslations,
  nl: async () => (await import('./locales/nl')).nlTranslations,
  no: async () => (await import('./locales/no')).noTranslations,
  pl: async () => (await import('./locales/pl')).plTranslations,
  tr: async () => (await import('./locales/tr')).trTranslations,
  ko: async () => (await import('./locales/ko')).koTranslations,
  zh: async () => (await import('./locales/zh')).zhTranslations,
} satisfies Record<string, () => Promise<Translations>>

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

const translator = i18next.createInstance()

translator.init(
  {
    compatibilityJSON: 'v3',
    initImmediate: false,
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: { translation: enTranslations, brands: brandAppNames } },
    fallbackNS: 'brands',
    keySeparator: false,
    nsSeparator: false,
    interpolation: { prefix: '%{', suffix: '}', escapeValue: false },
  },
  // The promise of this call never fails.
  error => {
    if (error) reportError('Could not init ', error)
  },
)

let wanted: Language = 'en'

export const i18n = {
  t: (key: TranslationKey | keyof typeof brandAppNames, values?: Record<string, unknown>): string =>
    translator.t(key, values),
  /** Never fails: without its texts the old one stays. The language asked for last wins, whichever comes first. */
  async changeLanguage(language: Language): Promise<void> {
    wanted = language
    try {
      if (!translator.hasResourceBundle(language, 'translation')) {
        translator.addResourceBundle(language, 'translation', await TABLES[language]())
      }
      if (wanted === language) await translator.changeLanguage(language)
    } catch (error) {
      reportError(`Could not load the texts of "${language}"`, error)
    }
  },
  getLanguage: () => translator.language,
  /** Returns the function that ends the subscription. */
  onChange(listener: () => void): () => void {
    translator.on('languageChanged', listener)
    return () => translator.off('languageChanged', listener)
  },
}

/** Ends once the app speaks the phone's language. */
export const firstLanguage = i18n.changeLanguage(getLocale())
