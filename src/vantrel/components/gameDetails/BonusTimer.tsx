/*
 * Wraps TimerBadge with the colour of the bonus state and, where the clock isn't running, adds an
 * info button. That button appears for waiting and expired; the running and urgent states show the
 * time alone.
 */
import info from '@iconify-icons/ph/info-fill'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { TimerBadge } from '@/ui/games/details/TimerBadge'
import type { BonusTimerState } from '@/ui/games/details/useBonusTimer'
import { Icon, Touchable } from '@/ui/kit'

interface Props {
  state: BonusTimerState
  seconds: number
  onInfoPress: () => void
}

/** How much time a bonus leaves. Where no clock runs, the user can ask why. */
export function BonusTimer({ state, seconds, onInfoPress }: Props) {
  // An expired badge gets undefined instead of seconds, whatever the caller passed, and is faded.
  const isExpired = state === 'expired'
  return (
    <TimerBadge seconds={isExpired ? undefined : seconds} color={COLORS[state]} style={isExpired && EXPIRED}>
      {(isExpired || state === 'waiting') && (
        <Touchable aria-label={i18n.t('MORE_DETAILS')} hitSlop={16} onPress={onInfoPress}>
          <Icon image={info} size={16} color={appTheme.colors.tertiary90} />
        </Touchable>
      )}
    </TimerBadge>
  )
}

/**
 * The Record type demands an entry for every state, so a new one won't compile until it has a
 * colour.
 */
const COLORS: Record<BonusTimerState, ColorName> = {
  waiting: 'on-dim-surface',
  running: 'on-dim-surface',
  semiUrgent: 'custom-yellow',
  urgent: 'error-50',
  expired: 'on-primary-surface',
}

const EXPIRED = { opacity: 0.7 }
