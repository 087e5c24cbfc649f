/*
 * Lays out the inside of a profile card: the children in a row and, unless switched off, an arrow
 * after them.
 */
import caretRight from '@iconify-icons/ph/caret-right-bold'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  children: ReactNode
  showArrow?: boolean
  arrowColor?: string
}

export const ProfileCardContent = ({ children, showArrow = true, arrowColor = colors.onSecondarySurface }: Props) => (
  <View style={styles.row}>
    <View style={styles.content}>{children}</View>
    {showArrow && <Icon image={caretRight} color={arrowColor} />}
  </View>
)

/**
 * Both levels have `flex: 1`: the row fills the card, and the content takes what the arrow leaves,
 * which keeps the arrow at the far end.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
})
