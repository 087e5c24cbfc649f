/*
 * Lays out a dialog in a window of its own: a dark backdrop, a layer that fills it and takes
 * presses, and above that the card with the title and the caller's children. It has no state and
 * cannot hide itself. Callers draw it only while it should show, and its callbacks tell them when
 * the user wants it gone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { WindowModal } from '@/ui/kit/WindowModal'

interface Props {
  /**
   * Drawn at the top of the card and also given to screen readers as the name of the dialog.
   */
  title: string
  /** At the phone's back button. */
  onClose: () => void
  /**
   * Without it, the layer behind the card claims no touches and a press beside the card does
   * nothing. With it, the call comes when the finger is lifted. The layer is a sibling of the card
   * and not its parent, so a press on the card does not end up there.
   */
  onPressOutside?: () => void
  onShow?: () => void
  children: ReactNode
}

/** A white card over the whole app, which stays dark behind it. */
export function DialogCard({ title, onClose, onPressOutside, onShow, children }: Props) {
  return (
    <WindowModal transparent statusBarTranslucent onShow={onShow} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => onPressOutside !== undefined}
          onResponderRelease={onPressOutside}
        />
        <View role="alertdialog" aria-label={title} style={styles.card}>
          <TextVariants.TitleLarge text={title} style={{ color: 'on-primary' }} />
          {children}
        </View>
      </View>
    </WindowModal>
  )
}

const { sizes } = appTheme

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: sizes.spacing6, backgroundColor: 'rgba(0, 0, 0, 0.65)' },
  card: { gap: sizes.spacing5, padding: sizes.spacing6, borderRadius: sizes.radius6, backgroundColor: '#FFFFFF' },
})
