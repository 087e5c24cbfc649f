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
