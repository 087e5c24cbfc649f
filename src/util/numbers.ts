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

let grouped: Intl.NumberFormat | undefined

/** "12,480" on an English phone. Making the format takes far longer than using it. */
export function groupDigits(number: number): string {
  grouped ??= new Intl.NumberFormat()
  return grouped.format(number)
}
