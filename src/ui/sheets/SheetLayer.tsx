import { Portal } from '@gorhom/portal'
import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { onBackButton } from '@/platform/backButton'
import { ignoreRelease } from '@/platform/ignoreRelease'
import { useLatest } from '@/ui/hooks/useLatest'
import { ModalView } from '@/ui/kit/ModalView'
import type { useSheetMovement } from './useSheetMovement'

interface Props extends Pick<ReturnType<typeof useSheetMovement>, 'isOpen' | 'backdropStyle' | 'sheetStyle'> {
  /** It has begun to close, and takes neither touch nor back button any more. */
  isLeaving?: boolean
  /** What it shows, for a sheet that shows this and that. */
  content?: unknown
  /** The back button and a touch beside the sheet ask for it. */
  onClose: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Where sheets come up: over the whole app, which stays dim behind them. */
export function SheetLayer({ isOpen, isLeaving, content, backdropStyle, sheetStyle, onClose, style, children }: Props) {
  const close = useLatest(() => {
    onClose()
    return true
  })
  const isInUse = isOpen && !isLeaving
  useEffect(() => (isInUse ? onBackButton(close) : undefined), [isInUse, close])

  return (
    <Portal>
      <View style={styles.layer}>
        <Animated.View style={[styles.backdrop, backdropStyle, !isOpen && styles.untouchable]}>
          <View
            style={StyleSheet.absoluteFill}
            onStartShouldSetResponder={() => true}
            onResponderGrant={() => {
              // A long touch ends when the sheet has gone, over a button of the page.
              ignoreRelease()
              onClose()
            }}
          />
        </Animated.View>
        <ModalView
          isOpen={isInUse}
          content={content}
          style={[styles.sheet, sheetStyle, style, !isInUse && styles.untouchable]}
        >
          {children}
        </ModalView>
      </View>
    </Portal>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#00000080' },
  untouchable: { pointerEvents: 'none' },
  sheet: { position: 'absolute', top: '100%', width: '100%' },
})
