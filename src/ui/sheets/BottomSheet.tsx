import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { appTheme } from '@/core/theme/appTheme'
import { useLatest } from '@/ui/hooks/useLatest'
import { BottomSheetMeasurementsContext } from './BottomSheetMeasurementsContext'
import { SheetLayer } from './SheetLayer'
import { getDynamicContentCap, getMinimumHeight, getSnapPoint } from './sheetPosition'
import { useBottomSheetMeasurements } from './useBottomSheetMeasurements'
import { useKeyboardInset } from './useKeyboardInset'
import { useSheetMovement } from './useSheetMovement'

export interface BottomSheetHandle {
  /** 0 is below the screen, a negative place above its lower edge. */
  scrollTo: (destination: number, animate?: boolean) => void
  isActive: () => boolean
  open: () => void
  close: () => void
}

interface Props {
  /** Draws a content. It goes on being drawn while it slides away. */
  children: (content: BottomSheetContentState) => ReactNode
  /** The upper edge. */
  backDrop: ReactNode
  bottomSheetContentState: BottomSheetContentState
  /** Runs at the end of each closing, also of a closed sheet. A function given since the closing began doesn't. */
  onClose?: () => void
  onOpen?: () => void
  style?: StyleProp<ViewStyle>
  ref?: Ref<BottomSheetHandle>
}

const { COLLAPSED } = BottomSheetContentState
const windowHeight = Dimensions.get('window').height
/** Milliseconds until the keyboard stands: only then does the sheet jump above it. */
const KEYBOARD_DELAY = 50

/** A panel that comes up from below, as far as its content needs, and can be pulled down again. */
export function BottomSheet({ children, backDrop, bottomSheetContentState, onClose, onOpen, style, ref }: Props) {
  // A later change, such as that of a browser's bars, doesn't move the sheet.
  const [frameHeight] = useState(useSafeAreaFrame().height || windowHeight)
  const dynamicContentCap = getDynamicContentCap(frameHeight)
  const keyboardHeight = useKeyboardInset()

  const [shown, setShown] = useState(bottomSheetContentState)
  const isLeaving = bottomSheetContentState === COLLAPSED
  if (!isLeaving && shown !== bottomSheetContentState) setShown(bottomSheetContentState)

  const { contentHeight, backdropHeight, measurementsContextValue, handleBackdropLayout } = useBottomSheetMeasurements({
    dynamicContentCap,
    contentKey: shown,
  })
  const snapPoint = getSnapPoint({ windowHeight, frameHeight, contentHeight, backdropHeight, keyboardHeight })
  const { isScrollable, isAtTop } = measurementsContextValue

  const { isActive, scrollTo, drag, dragContent, ...movement } = useSheetMovement({
    snapPoint,
    onOpen,
    onClose: () => {
      setShown(COLLAPSED)
      onClose?.()
    },
  })
  const openedFor = useRef(COLLAPSED)
  const open = () => {
    if (!snapPoint) return
    openedFor.current = bottomSheetContentState
    scrollTo(snapPoint)
  }
  const close = () => scrollTo(0)
  useImperativeHandle(ref, () => ({ scrollTo, isActive, open, close }))

  const lastKeyboardHeight = useRef(0)
  const follow = useLatest(() => {
    const before = lastKeyboardHeight.current
    lastKeyboardHeight.current = keyboardHeight
    // A touch beside the sheet also sends the keyboard away: that mustn't bring the same content up again.
    const isClosing = movement.isOpen && !isActive() && openedFor.current === bottomSheetContentState
    if (isLeaving || isClosing || !snapPoint) return
    if (!movement.isOpen || before === keyboardHeight) return open()
    const timer = setTimeout(() => scrollTo(snapPoint, false), before ? 0 : KEYBOARD_DELAY)
    return () => clearTimeout(timer)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are what the sheet follows
  useEffect(follow, [bottomSheetContentState, snapPoint, keyboardHeight, follow])

  return (
    <SheetLayer {...movement} isLeaving={isLeaving} content={shown} onClose={close} style={style}>
      <View style={{ maxHeight: dynamicContentCap, minHeight: getMinimumHeight(frameHeight) }}>
        <GestureDetector gesture={drag()}>
          <View onLayout={handleBackdropLayout}>{backDrop}</View>
        </GestureDetector>
        <BottomSheetMeasurementsContext value={measurementsContextValue}>
          <GestureDetector gesture={isScrollable ? dragContent().enabled(isAtTop) : drag()}>
            <View style={styles.content}>{shown !== COLLAPSED && children(shown)}</View>
          </GestureDetector>
        </BottomSheetMeasurementsContext>
      </View>
      <View style={styles.below} />
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, backgroundColor: appTheme.colors.primarySurface },
  // Nothing shows through while the sheet is on its way to a lower height, or stands above the keyboard.
  below: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    height: '100%',
    backgroundColor: appTheme.colors.primarySurface,
  },
})
