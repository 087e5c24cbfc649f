import { use, useEffect } from 'react'
import { ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native'
import { BottomSheetMeasurementsContext } from './BottomSheetMeasurementsContext'

/** Scrolls only what doesn't fit into the sheet, and leaves it to the sheet to be pulled down from the top. */
export function BottomSheetScrollView({ style, ...props }: ScrollViewProps) {
  const { isScrollable, isAtTop, setIsAtTop } = use(BottomSheetMeasurementsContext)
  // The content before may have been left further down.
  useEffect(() => setIsAtTop(true), [setIsAtTop])
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      scrollEnabled={isScrollable}
      showsVerticalScrollIndicator={isScrollable}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
      {...props}
      style={[style, isScrollable && isAtTop && ONLY_DOWN]}
    />
  )
}

/** Browsers decide by this, and not by the gestures, which way they scroll. */
const ONLY_DOWN = { touchAction: 'pan-down' } as ViewStyle
