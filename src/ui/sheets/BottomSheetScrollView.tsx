import { use } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { BottomSheetMeasurementsContext } from './BottomSheetMeasurementsContext'

/** Scrolls only what doesn't fit into the sheet: else a finger on the content moves the sheet. */
export function BottomSheetScrollView(props: ScrollViewProps) {
  const { isScrollable } = use(BottomSheetMeasurementsContext)
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEnabled={isScrollable}
      showsVerticalScrollIndicator={isScrollable}
      {...props}
    />
  )
}
