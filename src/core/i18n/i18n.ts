import i18next from 'i18next'
import { platform } from '@/platform/platform'
import { reportError } from '../reportError'
import { brandAppNames } from './locales/brandAppNames'
import { enTranslations } from './locales/en'

export const translationKeys = { ...enTranslations, ...brandAppNames }
export type TranslationKey = keyof typeof translationKeys

const LANGUAGES = ['en', 'de', 'fr', 'es', 'it', 'pt', 'ja', 'ru', 'hi', 'id', 'nl', 'no', 'pl', 'tr', 'ko', 'zh']
/** Phones name the two written forms of Norwegian apart. */
const ALIASES: Record<string, string> = { nb: 'no', nn: 'no' }

/** The first of the phone's languages that the app speaks, else English. */
export function getLocale(): string {
  for (const tag of platform.deviceInfo.getLanguages()) {
    const language = tag.split(/[-_]/)[0].toLowerCase()
    const code = ALIASES[language] ?? language
    if (LANGUAGES.includes(code)) return code
  }
  return 'en'
}

const translator = i18next.createInstance()

translator.init(
  {
    compatibilityJSON: 'v3',
    initImmediate: false,
    lng: getLocale(),
    fallbackLng: 'en',
    resources: { en: { translation: translationKeys } },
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
  t: (key: TranslationKey, values?: Record<string, unknown>): string => translator.t(key, values),
  changeLanguage: (language: string) => translator.changeLanguage(language),
}
