/*
 * Hands expo-font the whole record at once, so one promise covers all fonts.
 */
import { loadAsync } from 'expo-font'

export const loadFonts = (fonts: Record<string, number>): Promise<void> | undefined => loadAsync(fonts)
