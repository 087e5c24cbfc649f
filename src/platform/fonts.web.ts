import { Asset } from 'expo-asset'

/**
 * A browser needs no promise: it holds a text back by itself until its font is there.
 */
export function loadFonts(fonts: Record<string, number>): Promise<void> | undefined {
  // Tests run without fonts.
  if (!document.fonts) return undefined
  const rules = Object.entries(fonts).map(
    ([name, file]) =>
      `@font-face { font-family: "${name}"; src: url("${Asset.fromModule(file).uri}"); font-display: block }`,
  )
  const sheet = document.createElement('style')
  sheet.textContent = rules.join('\n')
  document.head.append(sheet)
  return undefined
}
