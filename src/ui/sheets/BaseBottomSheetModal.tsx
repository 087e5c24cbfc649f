import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { NestedScrollView } from '@/platform/components/NestedScrollView'
import { useLatest } from '@/ui/hooks/useLatest'
import { SheetLayer } from './SheetLayer'
import { useSheetMovement } from './useSheetMovement'

/** How far the sheet comes up: in points, or as a part of the phone's height such as "80%". */
type SnapPoint = number | string

export interface BottomSheetModalProps {
  isDraggable?: boolean
  isCollapsed: boolean
  /** The collapsed sheet's and the open one's, as they are when it is first drawn. */
  snapPoints: readonly [SnapPoint, SnapPoint]
  /** The user has put the sheet away. */
  onDismiss: () => void
  style?: StyleProp<ViewStyle>
  /** Above the content, which scrolls. */
  handle?: ReactNode
  children: ReactNode
}

/** A sheet that a screen opens by itself, apart from the app's own one. */
export function BaseBottomSheetModal({
  isDraggable = true,
  isCollapsed,
  snapPoints,
  onDismiss,
  style,
  handle,
  children,
}: BottomSheetModalProps) {
  const { height } = useWindowDimensions()
  const [[collapsed, open]] = useState(() => snapPoints.map(point => toDistance(point, height)))
  const { drag, dragContent, scrollTo, ...movement } = useSheetMovement({
    snapPoint: -open,
    onClose: () => !isCollapsed && onDismiss(),
  })
  const move = useLatest(() => scrollTo(-(isCollapsed ? collapsed : open)))
  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves when that changes
  useEffect(move, [isCollapsed, move])

  const scrollView = useRef<ComponentRef<typeof NestedScrollView>>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another content is read from its beginning
  useEffect(() => scrollView.current?.scrollTo({ y: 0 }), [children])
  const [visibleHeight, setVisibleHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)

  return (
    <SheetLayer {...movement} onClose={() => scrollTo(0)} style={[styles.sheet, { height: open }, style]}>
      <GestureDetector gesture={dragContent().enabled(isDraggable)}>
        <View style={styles.content}>
          {handle}
          <NestedScrollView
            ref={scrollView}
            // Else a browser takes each touch for the beginning of scrolling.
            scrollEnabled={contentHeight > visibleHeight}
            onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
            onContentSizeChange={(_width, height) => setContentHeight(height)}
            contentContainerStyle={styles.scrolled}
          >
            {children}
          </NestedScrollView>
        </View>
      </GestureDetector>
    </SheetLayer>
  )
}

function toDistance(point: SnapPoint, windowHeight: number): number {
  const number = Number.parseInt(String(point), 10)
  return String(point).includes('%') ? (windowHeight * number) / 100 : number
}

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden' },
  content: { flex: 1 },
  scrolled: { flexGrow: 1 },
})
