interface Size {
  fontSize: number
  lineHeight: number
}

/** Of a letter, in parts of the font's size; the widest German titles have 0.58. */
const LETTER_WIDTH = 0.6
/** What the sheets leave free on both sides together. */
const MARGINS = 48

/** A title gets smaller when one of its words is wider than the phone: the word would break in its middle. */
export function fitLongWords(text: string, { fontSize, lineHeight }: Size, windowWidth: number): Size {
  // Scripts from India eastwards have short words, or break anywhere.
  const words = text.match(/[^\s\u0900-\uFFFF-]+/g) ?? []
  const longest = Math.max(1, ...words.map(word => word.length))
  const scale = Math.min(1, (windowWidth - MARGINS) / (longest * LETTER_WIDTH * fontSize))
  return { fontSize: fontSize * scale, lineHeight: lineHeight * scale }
}
