/*
 * Renders one task as a row with an icon, a title, an amount and, for an open bonus, a timer.
 * Completion and the timer state are worked out first, and the icon, the opacity and the urgency
 * all follow from them. Pressing for details hands the caller a copy of the event with the current
 * expiry.
 */
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import flag from '@iconify-icons/ph/flag-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import lightningSlash from '@iconify-icons/ph/lightning-slash-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TaskRow } from '@/ui/games/details/TaskRow'
import { useBonusTimer } from '@/ui/games/details/useBonusTimer'
import { Icon } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isCompletedTask } from '@/util/games/tasks'
import { CoinsWithMoney } from '../CoinsWithMoney'
import { BonusTimer } from './BonusTimer'

interface Props {
  event: NormalizedAdvancePlusEvent
  /** Shows what the task pays in time, and how much time that is. */
  isBonus?: boolean
  /**
   * Has to belong to the amount on display: timedCoins for a bonus, coins otherwise. The caller
   * chooses it, and the row doesn't compare them.
   */
  currencyText: string
  isInstalled?: boolean
  /** For the task to do next. */
  showActiveLabel?: boolean
  /**
   * Reached through the info button of the timer, so a completed or ordinary task doesn't call it.
   */
  onInfoPress: (event: NormalizedAdvancePlusEvent) => void
}

/** One task of a game, and what it pays. */
export function TaskItem({
  event,
  isBonus = false,
  currencyText,
  isInstalled = false,
  showActiveLabel = false,
  onInfoPress,
}: Props) {
  const { description, coins, timedCoins } = event
  const isCompleted = isCompletedTask(event)
  // Called for ordinary and completed tasks too, as a hook can't be skipped between renders;
  // hasTimer decides whether the result counts.
  const { state, seconds } = useBonusTimer(event, isInstalled)
  // A finished bonus needs no clock. Since isExpired builds on this, a task completed in time
  // doesn't turn into an expired one later.
  const hasTimer = isBonus && !isCompleted
  const isExpired = hasTimer && state === 'expired'
  // It may have expired since the game was fetched.
  const askForInfo = () => onInfoPress({ ...event, isBoostedEventExpired: isExpired })

  return (
    <TaskRow
      icon={<TaskIcon isBonus={isBonus} isCompleted={isCompleted} isExpired={isExpired} />}
      title={isCompleted ? i18n.t('GAME_DETAILS_TASK_COMPLETED', { task: description }) : description}
      titleStyle={{ color: 'on-primary-surface', opacity: isCompleted ? 0.7 : isExpired ? 0.5 : 1 }}
      isActive={showActiveLabel}
      isUrgent={hasTimer && state === 'urgent'}
      amount={
        <View style={isExpired && styles.expired}>
          <CoinsWithMoney coins={isBonus ? timedCoins : coins} currencyText={currencyText} isRight />
        </View>
      }
    >
      {hasTimer && <BonusTimer state={state} seconds={seconds} onInfoPress={askForInfo} />}
    </TaskRow>
  )
}

/**
 * The first match wins: completed, then expired, then bonus or ordinary. An expired bonus
 * therefore gets the crossed-out lightning, not the yellow one.
 */
function TaskIcon({ isBonus, isCompleted, isExpired }: Record<'isBonus' | 'isCompleted' | 'isExpired', boolean>) {
  if (isCompleted) return <Icon image={checkCircle} size={20} color={colors.primaryFixedVariant} />
  if (isExpired) return <Icon image={lightningSlash} size={20} color={colors.tertiary70} />
  return isBonus ? <Icon image={lightning} size={20} color={colors.customYellow} /> : <Icon image={flag} size={20} />
}

const { colors } = appTheme

/**
 * Fades the amount of an expired bonus to the same 0.5 as its title.
 */
const styles = StyleSheet.create({
  expired: { opacity: 0.5 },
})
