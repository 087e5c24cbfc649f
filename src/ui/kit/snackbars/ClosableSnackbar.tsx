/*
 * Lays a notice's content and a cross side by side inside a `Snackbar`. It keeps no state:
 * pressing the cross only calls `onClose`, and the notice stays until the caller stops rendering
 * it.
 */
import x from '@iconify-icons/ph/x-bold'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from '../Icon'
import { Touchable } from '../Touchable'
import { Snackbar } from './Snackbar'

const { sizes } = appTheme

interface Props {
  onClose: () => void
  /** Of the cross. */
  color: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A notice that the user can put away. */
export const ClosableSnackbar = ({ onClose, color, style, children }: Props) => (
  <Snackbar style={[styles.box, style]}>
    <View style={styles.row}>
      <View style={styles.words}>{children}</View>
      <Touchable aria-label={i18n.t('LAUNCH_ERROR_DIALOG_CLOSE_BUTTON')} hitSlop={12} onPress={onClose}>
        <Icon image={x} size={24} color={color} />
      </Touchable>
    </View>
  </Snackbar>
)

/**
 * `words` takes all the width that the cross leaves, so long content wraps instead of pushing the
 * cross out. The caller's style comes after `box` and wins over it.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: sizes.spacing4, borderRadius: sizes.radius3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  words: { flex: 1 },
})
