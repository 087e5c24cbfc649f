import { useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { BottomSheetContentState } from '@/core/BottomSheetContentState'

interface Options {
  dynamicContentCap: number
  contentKey: BottomSheetContentState
  isLeaving: boolean
}

/** How high the content would like the sheet to be. What was measured of another content doesn't count. */
export function useBottomSheetMeasurements({ dynamicContentCap, contentKey, isLeaving }: Options) {
  const [backdropHeight, setBackdropHeight] = useState(0)
  const [reported, setReported] = useState({ contentKey, height: 0 })
  const [laidOut, setLaidOut] = useState({ contentKey, height: 0 })

  // A content that scrolls is laid out lower than it would like to be, so its own report comes first.
  const contentHeight = [reported, laidOut].find(one => one.contentKey === contentKey && one.height)?.height ?? 0
  const isScrollable = contentHeight + backdropHeight > dynamicContentCap

  const measurementsContextValue = useMemo(
    () => ({
      isScrollable,
      isLeaving,
      reportContentHeight: (height: number) => setReported({ contentKey, height }),
    }),
    [isScrollable, isLeaving, contentKey],
  )
  return {
    contentHeight,
    backdropHeight,
    measurementsContextValue,
    handleBackdropLayout: ({ nativeEvent }: LayoutChangeEvent) => setBackdropHeight(nativeEvent.layout.height),
    handleSheetLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setLaidOut({ contentKey, height: nativeEvent.layout.height }),
  }
}
