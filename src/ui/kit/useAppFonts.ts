import { useEffect, useState } from 'react'
import { reportError } from '@/core/reportError'
import { loadFonts } from '@/platform/fonts'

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
  // `ClassicFonts`: what is set in them looks like the rest of the app.
  'Poppins-Regular': FONTS['Kanit-Regular'],
  'Poppins-Medium': FONTS['Kanit-SemiBold'],
  'Poppins-Bold': FONTS['Kanit-Bold'],
  'Poppins-ExtraBold': FONTS['Kanit-Black'],
}

const load = (fonts: Record<string, number>) =>
  loadFonts(fonts)?.catch(error => reportError('Could not load the fonts', error))

// They load while the app's other modules do. Without them the phone's own font serves.
const loading = load(FONTS)

/** Whether texts can be drawn: on a phone, one that came before its font would keep the wrong one, or jump. */
export function useAppFonts(): boolean {
  const [areReady, setAreReady] = useState(loading === undefined)
  useEffect(() => {
    Promise.resolve(loading).then(() => {
      setAreReady(true)
      load(LATER_FONTS)
    })
  }, [])
  return areReady
}
