import { PortalProvider } from '@gorhom/portal'
import { createContext, type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFocused, watchFocus } from '@/platform/focus'
import { hidden } from './hidden'
import { leadTo } from './RepeatedPresses'
import { windows } from './WindowModal'

/** Covers the pages until the function that it gives back is called. */
export const CoverContext = createContext<() => () => void>(() => () => {})

/**
 * The app's pages, and room above them. While a `ModalView` is open there, the pages can only be seen: the screen reader
 * and the keyboard don't reach them, and are back where they were when it has gone.
 */
export function ModalHost({ children }: { children: ReactNode }) {
  const [covers, setCovers] = useState(0)
  const isCovered = covers > 0
  const focused = useRef(getFocused())
  const cover = useCallback(() => {
    focused.current ??= getFocused()
    setCovers(count => count + 1)
    return () => setCovers(count => count - 1)
  }, [])

  useEffect(() => {
    if (isCovered) return
    if (focused.current) leadTo(focused.current)
    focused.current = undefined
  }, [isCovered])

  return (
    <CoverContext value={cover}>
      <PortalProvider>
        {/* Presses in a window above it all come by here, too. */}
        <View style={styles.pages} {...hidden(isCovered)} {...watchFocus(() => isCovered && windows.open === 0)}>
          {children}
        </View>
      </PortalProvider>
    </CoverContext>
  )
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
})
