/*
 * Collects the heights of the sheet's header and content and tells the content, through a context
 * value, whether it has to scroll.
 */
import { useCallback, useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { BottomSheetContentState } from '@/core/BottomSheetContentState'

interface Options {
  dynamicContentCap: number
  contentKey: BottomSheetContentState
}

/** How high the content would like the sheet to be. What another content has reported doesn't count. */
export function useBottomSheetMeasurements({ dynamicContentCap, contentKey }: Options) {
  const [backdropHeight, setBackdropHeight] = useState(0)
  const [reported, setReported] = useState({ contentKey, height: 0 })
  const [isAtTop, setIsAtTop] = useState(true)

  // A height is stored with its content's key, so after a change it counts as 0 until the new
  // content reports.
  const contentHeight = reported.contentKey === contentKey ? reported.height : 0
  // With a cap of 640 and a header of 32, a content of 608 still fits and one of 609 scrolls.
  const isScrollable = contentHeight + backdropHeight > dynamicContentCap

  const reportContentHeight = useCallback((height: number) => setReported({ contentKey, height }), [contentKey])
  // Stays the same object until one of its values changes, which spares its readers a new drawing.
  const measurementsContextValue = useMemo(
    () => ({ isScrollable, isAtTop, setIsAtTop, reportContentHeight }),
    [isScrollable, isAtTop, reportContentHeight],
  )
  return {
    contentHeight,
    backdropHeight,
    measurementsContextValue,
    handleBackdropLayout: ({ nativeEvent }: LayoutChangeEvent) => setBackdropHeight(nativeEvent.layout.height),
  }
}
