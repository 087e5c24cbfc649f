import timer from '@iconify-icons/ph/timer-fill'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { type ColorName, getThemeColor } from '@/core/theme/getThemeColor'
import { Icon, TextVariants } from '@/ui/kit'
import { formatBonusTime } from '@/util/games/bonusTime'

interface Props {
  /** Left for the bonus; without them it has expired. */
  seconds?: number
  color: ColorName
  showIcon?: boolean
  style?: StyleProp<ViewStyle>
  /** Stands beside it and explains it. */
  children?: ReactNode
}

/** How much time is left for a bonus. */
export function TimerBadge({ seconds, color, showIcon = true, style, children }: Props) {
  const isExpired = seconds === undefined
  return (
    <View style={styles.row}>
      <View style={[styles.badge, style]}>
        {showIcon && <Icon image={timer} size={14} color={getThemeColor(colors, color)} />}
        <View style={!isExpired && styles.time}>
          <TextVariants.LabelSmall
            text={isExpired ? i18n.t('GAME_DETAILS_TASK_EXPIRED') : formatBonusTime(seconds)}
            style={{ color }}
          />
        </View>
      </View>
      {children}
    </View>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    paddingVertical: 2,
    paddingStart: 6,
    paddingEnd: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: colors.dimSurface,
  },
  // The digits differ in width: without it the badge would tremble.
  time: { minWidth: 44 },
})
