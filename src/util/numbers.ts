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

const formats = new Map<string | undefined, Intl.NumberFormat>()

/** "12,480" on an English phone, or as the given language writes it. Making a format takes far longer than using it. */
export function groupDigits(number: number, language?: string): string {
  const format = formats.get(language) ?? new Intl.NumberFormat(language)
  formats.set(language, format)
  return format.format(number)
}
