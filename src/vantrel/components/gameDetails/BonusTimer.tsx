import info from '@iconify-icons/ph/info-fill'
import timer from '@iconify-icons/ph/timer-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { getThemeColor } from '@/core/theme/getThemeColor'
import { Icon, TextVariants, Touchable } from '@/ui/kit'
import { formatBonusTime } from '../../domain/rules/bonusTime'
import type { BonusTimerState } from './useBonusTimer'

interface Props {
  state: BonusTimerState
  seconds: number
  onInfoPress: () => void
}

/** How much time a bonus leaves. Where no clock runs, the user can ask why. */
export function BonusTimer({ state, seconds, onInfoPress }: Props) {
  const isExpired = state === 'expired'
  const color = COLORS[state]
  return (
    <View style={styles.row}>
      <View style={[styles.badge, isExpired && styles.expired]}>
        <Icon image={timer} size={14} color={getThemeColor(colors, color)} />
        <View style={!isExpired && styles.time}>
          <TextVariants.LabelSmall
            text={isExpired ? i18n.t('GAME_DETAILS_TASK_EXPIRED') : formatBonusTime(seconds)}
            style={{ color }}
          />
        </View>
      </View>
      {(isExpired || state === 'waiting') && (
        <Touchable aria-label={i18n.t('MORE_DETAILS')} hitSlop={16} onPress={onInfoPress}>
          <Icon image={info} size={16} color={colors.tertiary90} />
        </Touchable>
      )}
    </View>
  )
}

const COLORS: Record<BonusTimerState, string> = {
  waiting: 'on-dim-surface',
  running: 'on-dim-surface',
  semiUrgent: 'custom-yellow',
  urgent: 'error-50',
  expired: 'on-primary-surface',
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
  expired: { opacity: 0.7 },
})
