/*
 * Lays out a task as an icon, a column of texts and an amount. It decides nothing about the task
 * itself: the caller passes finished nodes and styles, and the two flags only choose the border
 * and the label.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import type { TextPropsStyle } from '@/ui/kit/texts/textStyle'

interface Props {
  icon?: ReactNode
  title: string
  titleStyle: TextPropsStyle
  /** The task to do next. */
  isActive: boolean
  /**
   * Wins over isActive for the border, as its style comes later in the list; the label of the
   * active task still shows.
   */
  isUrgent?: boolean
  /** Stands below the title. */
  children?: ReactNode
  amount: ReactNode
}

/** One task of a game, and what it pays. */
export const TaskRow = ({ icon, title, titleStyle, isActive, isUrgent = false, children, amount }: Props) => (
  <View style={[styles.row, isActive && styles.active, isUrgent && styles.urgent]}>
    {icon}
    <View style={styles.words}>
      <TextVariants.LabelLarge text={title} numberOfLines={2} style={titleStyle} />
      {isActive && <TextVariants.LabelSmall text={i18n.t('GAME_DETAILS_ACTIVE_TASK')} style={{ color: 'primary' }} />}
      {children}
    </View>
    {amount}
  </View>
)

const { colors, sizes } = appTheme

/**
 * The row always has a border, transparent by default, so its content doesn't shift by a pixel
 * when the task becomes active or urgent.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    minHeight: 68,
    padding: sizes.spacing3,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: sizes.radius3,
    backgroundColor: colors.primarySurface,
  },
  active: { borderColor: colors.primary },
  urgent: { borderColor: colors.error },
  words: { flex: 1, alignItems: 'flex-start', gap: sizes.spacing1 },
})
