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

interface Props extends ContentLook {
  contentComponents: ReactNode
  /** Stay in view while the content scrolls. */
  buttonComponents?: ReactNode
}

const { sizes } = appTheme

/** The frame of all contents of the sheet; most use it through one of `BottomSheetVariants`. */
export function BottomSheetContentBase({ contentComponents, buttonComponents, showEvent, backDropColor }: Props) {
  const { bottomSheetStore, loggingStore } = useDependencies()
  const { reportContentHeight } = use(BottomSheetMeasurementsContext)
  const { bottom } = useSafeAreaInsets()
  const [contentHeight, setContentHeight] = useState(0)
  const [buttonsHeight, setButtonsHeight] = useState(0)

  useLayoutEffect(() => {
    if (contentHeight && buttonsHeight) reportContentHeight(contentHeight + buttonsHeight)
  }, [contentHeight, buttonsHeight, reportContentHeight])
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
      <BottomSheetScrollView onContentSizeChange={(_width, height) => setContentHeight(height)}>
        {contentComponents}
      </BottomSheetScrollView>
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
    justifyContent: 'space-between',
    paddingHorizontal: sizes.spacing6,
  },
  buttons: { flexShrink: 0, paddingTop: sizes.spacing9 },
})
