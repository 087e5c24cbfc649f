import { type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { BottomSheetMeasurementsContext } from './BottomSheetMeasurementsContext'
import { BottomSheetScrollView } from './BottomSheetScrollView'

export interface ContentLook {
  /** Logged once, when the content shows. */
  showEvent?: InAppEvent
  /** Of the sheet's rim. */
  backDropColor?: string
}

/** Besides the one that the frame itself leaves above the buttons. */
export interface Gaps {
  gapAbove?: number
  gapBelow?: number
}

interface Props extends ContentLook, Gaps {
  contentComponents: ReactNode
  /** Stay in view while the content scrolls. */
  buttonComponents?: ReactNode
}

const { sizes } = appTheme

/** The frame of all contents of the sheet; most use it through one of `BottomSheetVariants`. */
export function BottomSheetContentBase({
  contentComponents,
  buttonComponents,
  gapAbove = 0,
  gapBelow = 0,
  showEvent,
  backDropColor,
}: Props) {
  const { bottomSheetStore, loggingStore } = useDependencies()
  const { reportContentHeight } = use(BottomSheetMeasurementsContext)
  const { bottom } = useSafeAreaInsets()
  const [contentHeight, setContentHeight] = useState(0)
  const [buttonsHeight, setButtonsHeight] = useState(0)

  const gapAboveButtons = gapBelow + sizes.spacing9

  useLayoutEffect(() => {
    if (!contentHeight || !buttonsHeight) return
    reportContentHeight(gapAbove + contentHeight + gapAboveButtons + buttonsHeight)
  }, [gapAbove, contentHeight, gapAboveButtons, buttonsHeight, reportContentHeight])
  // Shown again, it is to be drawn before it comes up: the sheet would stutter.
  useLayoutEffect(() => () => reportContentHeight(0), [reportContentHeight])

  useLayoutEffect(() => {
    if (backDropColor) bottomSheetStore.setBackdropColor(backDropColor)
  }, [backDropColor, bottomSheetStore])

  useEffect(() => {
    if (showEvent) loggingStore.logInAppEvent(showEvent)
  }, [showEvent, loggingStore])

  return (
    <View style={styles.frame}>
      <View style={[styles.gap, { height: gapAbove }]} />
      <BottomSheetScrollView onContentSizeChange={(_width, height) => setContentHeight(height)}>
        {contentComponents}
      </BottomSheetScrollView>
      <View style={[styles.gap, styles.gapAboveButtons, { height: gapAboveButtons }]} />
      <View
        onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}
        style={[styles.buttons, { paddingBottom: Math.max(sizes.spacing6, bottom) }]}
      >
        {buttonComponents}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: sizes.spacing6,
  },
  // Where there is too little room, the gaps give way before the content has to scroll.
  gap: { flexShrink: 1000 },
  gapAboveButtons: { flexGrow: 1, minHeight: sizes.spacing4 },
  buttons: { flexShrink: 0 },
})
