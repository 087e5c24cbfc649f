import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context'

/** Tells how much the phone's own bars cover. In a browser they lie around the app: there is nothing to measure. */
export function SafeArea({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions()
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={NOTHING}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  )
}

const NOTHING = { top: 0, right: 0, bottom: 0, left: 0 }
