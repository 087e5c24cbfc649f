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

/** The parts of a translation before, in and after what its markers highlight. */
export function splitHighlightTranslation(text: string, marker = '<h>'): [string, string, string] {
  const [before, highlighted = '', after = ''] = text.split(marker)
  return [before, highlighted, after]
}
