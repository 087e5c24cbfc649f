import { Asset } from 'expo-asset'

/**
 * Makes fonts known by their names. The promise ends when texts may be drawn; a browser needs none: it holds a text back
 * by itself until its font is there.
 */
export function loadFonts(fonts: Record<string, number>): Promise<void> | undefined {
  for (const [name, file] of Object.entries(fonts)) {
    // Tests run without fonts.
    document.fonts?.add(new FontFace(name, `url("${Asset.fromModule(file).uri}")`, { display: 'block' }))
  }
  return undefined
}
