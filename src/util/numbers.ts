import { platform } from '@/platform/platform'

export function isValidInt(text: string): boolean {
  return /^-?\d+$/.test(text)
}

/** Not-a-number for all that isn't a whole number, or is one that a number can't hold exactly. */
export function convertStringToSafeIntegerNumber(text: string): number {
  try {
    const number = Number(BigInt(text))
    return Number.isSafeInteger(number) ? number : Number.NaN
  } catch {
    return Number.NaN
  }
}

export function getScreenNumberToLog(index: number): string {
  return ['One', 'Two', 'Three'][index] ?? 'unknown'
}

const formats = new Map<string, Intl.NumberFormat>()

/** "12,480" on an English phone, and as others write it, but always in the digits of the app's own texts. */
export function groupDigits(number: number, digits = 0): string {
  const [language] = platform.deviceInfo.getLanguages()
  // The first format that a browser makes takes it longer than a whole screen: most users start without one.
  const isEnglish = /^en(-US|-GB)?\b(?!-)/.test(language)
  if (isEnglish && (digits || Number.isInteger(number))) {
    return number.toFixed(digits).replace(/\B(?<!\.\d*)(?=(\d{3})+(?!\d))/g, ',')
  }
  const key = `${language} ${digits}`
  const decimals = digits ? { minimumFractionDigits: digits, maximumFractionDigits: digits } : {}
  const format = formats.get(key) ?? new Intl.NumberFormat(language, { numberingSystem: 'latn', ...decimals })
  formats.set(key, format)
  return format.format(number)
}
