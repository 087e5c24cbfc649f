/**
 * Turns colour texts into channels and back to "rgba(...)" text, with a new opacity or averaged
 * with a second colour. Red, green and blue run from 0 to 255, the opacity from 0 to 1.
 */
export interface RgbaColor {
  r: number
  g: number
  b: number
  a: number
}

/** Reads "#abc", "#aabbcc" and "rgba(1, 2, 3, 0.5)". */
export function convertToRGBA(color: string): RgbaColor {
  if (color.startsWith('#')) {
    // Doubles each digit but not the "#", so "#abc" becomes "#aabbcc" and the same cuts fit both
    // forms.
    const hex = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color
    const [r, g, b] = [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16))
    return { r, g, b, a: 1 }
  }
  if (color.startsWith('rgba')) {
    // Drops "rgba(" and the closing bracket; the number parsers skip the spaces after the commas.
    const parts = color.slice('rgba('.length, -1).split(',')
    const [r, g, b] = parts.map(part => Number.parseInt(part, 10))
    return { r, g, b, a: Number.parseFloat(parts[3]) }
  }
  throw new Error(`Invalid color format: ${color}`)
}

const toColorText = ({ r, g, b, a }: RgbaColor) => `rgba(${r}, ${g}, ${b}, ${a})`

export function withOpacity(color: string, alpha: number): string {
  if (alpha < 0 || alpha > 1) throw new Error('Alpha value must be between 0 and 1')
  return toColorText({ ...convertToRGBA(color), a: alpha })
}

export function mergeColorsRgba(one: RgbaColor, other: RgbaColor): string {
  // Rounded down to keep channels whole, while the opacity may stay a fraction.
  const average = (channel: 'r' | 'g' | 'b') => Math.floor((one[channel] + other[channel]) / 2)
  return toColorText({ r: average('r'), g: average('g'), b: average('b'), a: (one.a + other.a) / 2 })
}

export function mergeColors(one: string, other: string): string {
  return mergeColorsRgba(convertToRGBA(one), convertToRGBA(other))
}
