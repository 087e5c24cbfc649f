import { useEffect } from 'react'
import { startFonts, useFonts } from './useFonts'

/** By the names of `AppFontFamily`; weights that no text uses stay out of the app. */
const FONTS = {
  'Kanit-Light': require('@expo-google-fonts/kanit/300Light/Kanit_300Light.ttf'),
  'Kanit-Regular': require('@expo-google-fonts/kanit/400Regular/Kanit_400Regular.ttf'),
  'Kanit-SemiBold': require('@expo-google-fonts/kanit/600SemiBold/Kanit_600SemiBold.ttf'),
  'Kanit-Bold': require('@expo-google-fonts/kanit/700Bold/Kanit_700Bold.ttf'),
  'Kanit-Black': require('@expo-google-fonts/kanit/900Black/Kanit_900Black.ttf'),
}

/** Nothing on the first screens is set in these. */
const LATER_FONTS = {
  // Its package holds a WOFF file, which phones can't read: this is the same font unpacked.
  'RubikOne-Regular': require('../../../res/fonts/RubikOne-Regular.ttf'),
}

// They load while the app's other modules do.
const loading = startFonts(FONTS)

/** Whether the app can be drawn. */
export function useAppFonts(): boolean {
  const areReady = useFonts(loading)
  useEffect(() => {
    if (areReady) startFonts(LATER_FONTS)
  }, [areReady])
  return areReady
}
