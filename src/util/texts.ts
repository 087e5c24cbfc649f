import { i18n } from '@/core/i18n/i18n'

/** "7" as "07"; longer numbers stay whole. */
export function twoDigits(number: number): string {
  return number < 10 ? `0${number}` : `${number}`
}

/** By the app's language: the capital of a Turkish "i" keeps its dot. */
export const toCapitals = (text: string) => text.toLocaleUpperCase(i18n.getLanguage())
export const toSmallLetters = (text: string) => text.toLocaleLowerCase(i18n.getLanguage())

export function capitalizeFirstLetter(text?: string | null): string {
  return text ? toCapitals(text[0]) + text.slice(1) : ''
}

/** A noun as it stands within a sentence: German ones keep their capital. */
export const toWordInSentence = (noun: string) =>
  i18n.getLanguage() === 'de' ? capitalizeFirstLetter(noun) : toSmallLetters(noun)

export const capitalizeWord = capitalizeFirstLetter

export function toTitleCase(text: string): string {
  return text.split(' ').map(capitalizeFirstLetter).join(' ')
}

/** "next_level" as "nextLevel". */
export function camelize(text: string): string {
  return text.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase())
}

/** "High Value" as "high_value". */
export function toSnakeCase(text: string): string {
  const words = text.replace(/([a-z\d])([A-Z])/g, '$1 $2').match(/[\p{L}\d]+/gu) ?? []
  return words.join('_').toLowerCase()
}

/** The parts of a translation before, in and after what its markers highlight. */
export function splitHighlightTranslation(text: string, marker = '<h>'): [string, string, string] {
  const [before, highlighted = '', after = ''] = text.split(marker)
  return [before, highlighted, after]
}
