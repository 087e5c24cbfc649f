/** "7" as "07"; longer numbers stay whole. */
export function twoDigits(number: number): string {
  return String(number).padStart(2, '0')
}

export function capitalizeFirstLetter(text?: string | null): string {
  return text ? text[0].toUpperCase() + text.slice(1) : ''
}

export const capitalizeWord = capitalizeFirstLetter

export function toTitleCase(text: string): string {
  return text.split(' ').map(capitalizeFirstLetter).join(' ')
}
