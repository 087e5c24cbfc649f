/*
 * Turns a task event into a TaskRow: it picks the title, the colours and the dimming, and adds a
 * time badge for a bonus that is still open. useBonusTimer supplies a state and the seconds left,
 * and the state selects the look of the badge from LOOKS.
 */
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import info from '@iconify-icons/ph/info-fill'
import { View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { CoinAmountVariants, Icon, Tooltip } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isCompletedTask } from '@/util/games/tasks'
import { TaskRow } from './TaskRow'
import { TimerBadge } from './TimerBadge'
import { type BonusTimerState, useBonusTimer } from './useBonusTimer'

interface Props {
  event: NormalizedAdvancePlusEvent
  coins: number
  /** Shows how much time is left for the bonus. */
  isBonus?: boolean
  isInstalled?: boolean
  /** For the task to do next. */
  showActiveLabel?: boolean
}

/**
 * Must stay above LOOKS, which reads these colours while the module loads.
 */
const { colors } = appTheme

/** One task of a game, and what it pays, in the second design of the details. */
export function TaskItemV2({ event, coins, isBonus = false, isInstalled = false, showActiveLabel = false }: Props) {
  const { description, isAdjoeBonusEvent } = event
  const { state, seconds } = useBonusTimer(event, isInstalled)
  const isCompleted = isCompletedTask(event)
  // A completed task shows no badge, and since isExpired builds on this, a bonus earned in time
  // isn't dimmed when its time runs out later.
  const hasTimer = isBonus && !isCompleted
  const isExpired = hasTimer && state === 'expired'
  // The special colour marks a bonus event listed outside the bonus tasks, and only until it is
  // completed. The title and the coins share it.
  const color = isAdjoeBonusEvent && !isBonus && !isCompleted ? 'promo5' : 'on-primary-surface'
  // Applied to the title and the coins separately, so the badge and its tooltip stay at full
  // strength.
  const opacity = isExpired ? 0.5 : 1

  return (
    <TaskRow
      icon={isCompleted && <Icon image={checkCircle} size={20} color={colors.promo4Container} />}
      title={isCompleted ? i18n.t('GAME_DETAILS_TASK_COMPLETED', { task: description }) : description}
      titleStyle={{ color, opacity }}
      isActive={showActiveLabel}
      amount={
        <View style={{ opacity }}>
          <CoinAmountVariants.Medium coins={coins} isIconRight={false} textColor={color} />
        </View>
      }
    >
      {hasTimer && <BonusTime state={state} seconds={seconds} />}
    </TaskRow>
  )
}

function BonusTime({ state, seconds }: { state: BonusTimerState; seconds: number }) {
  const [backgroundColor, color] = LOOKS[state]
  // Seconds are passed on only while the bonus runs or waits. TimerBadge takes missing seconds as
  // expired and writes that word instead of a time, so the branch below leaves them out on
  // purpose.
  if (state !== 'expired') return <TimerBadge seconds={seconds} color={color} style={{ backgroundColor }} />
  return (
    <TimerBadge color={color} showIcon={false} style={{ backgroundColor }}>
      <Tooltip title={i18n.t('GAME_DETAILS_BONUS_EXPIRED_TOOLTIP')}>
        <Icon image={info} size={16} color={colors.tertiary90} />
      </Tooltip>
    </TimerBadge>
  )
}

/** The colours of the badge and of its text. */
const LOOKS: Record<BonusTimerState, [string, ColorName]> = {
  waiting: [colors.dimSurface, 'on-dim-surface'],
  running: [colors.dimSurface, 'on-dim-surface'],
  semiUrgent: [colors.bronze, 'on-primary'],
  urgent: [colors.error70, 'on-error'],
  expired: [colors.secondaryContainer, 'on-primary-surface'],
}
