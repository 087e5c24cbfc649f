import { useEffect, useState } from 'react'
import { reportError } from '@/core/reportError'
import { loadFonts } from '@/platform/fonts'

/** By the names that texts call them. Without them the phone's own font serves. */
export const startFonts = (fonts: Record<string, number>) =>
  loadFonts(fonts)?.catch(error => reportError('Could not load the fonts', error))

/** Whether texts can be drawn in them: on a phone, one that came before its font would keep the wrong one, or jump. */
export function useFonts(loading: ReturnType<typeof startFonts>): boolean {
  const [areReady, setAreReady] = useState(loading === undefined)
  useEffect(() => {
    loading?.then(() => setAreReady(true))
  }, [loading])
  return areReady
}
