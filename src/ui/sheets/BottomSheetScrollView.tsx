import { use, useEffect } from 'react'
import { type ScrollViewProps, StyleSheet, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { FadeOut } from '@/ui/kit/FadeOut'
import { ScrollViewWithIndicator } from '@/ui/kit/ScrollViewWithIndicator'
import { BottomSheetMeasurementsContext } from './BottomSheetMeasurementsContext'

const { colors, sizes } = appTheme

/** Scrolls only what doesn't fit into the sheet, and leaves it to the sheet to be pulled down from the top. */
export function BottomSheetScrollView(props: Pick<ScrollViewProps, 'children' | 'onContentSizeChange'>) {
  const { isScrollable, isAtTop, setIsAtTop } = use(BottomSheetMeasurementsContext)
  // The content before may have been left further down.
  useEffect(() => setIsAtTop(true), [setIsAtTop])
  return (
    <ScrollViewWithIndicator
      isNested={false}
      // Where the rest of a form is out of sight, this says that there is one.
      shouldIndicatorHide={false}
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
      scrollViewStyle={isScrollable && isAtTop && ONLY_DOWN}
      scrollIndicatorContainerStyle={styles.track}
      scrollIndicatorStyle={styles.indicator}
      edge={<FadeOut style={{ bottom: 0 }} />}
      {...props}
    />
  )
}

/** Browsers decide by this, and not by the gestures, which way they scroll. */
const ONLY_DOWN = { touchAction: 'pan-down' } as ViewStyle

const styles = StyleSheet.create({
  track: { right: -sizes.spacing4, width: 4, backgroundColor: colors.dimSurface },
  indicator: { width: 4, backgroundColor: colors.onPrimarySurface },
})
