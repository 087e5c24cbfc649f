import { loadAsync } from 'expo-font'

/** Makes fonts known by their names. The promise ends when texts may be drawn. */
export const loadFonts = (fonts: Record<string, number>): Promise<void> | undefined => loadAsync(fonts)
