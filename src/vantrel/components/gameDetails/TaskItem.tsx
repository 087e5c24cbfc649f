import checkCircle from '@iconify-icons/ph/check-circle-fill'
import flag from '@iconify-icons/ph/flag-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import lightningSlash from '@iconify-icons/ph/lightning-slash-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isCompletedTask } from '@/util/games/tasks'
import { CoinsWithMoney } from '../CoinsWithMoney'
import { BonusTimer } from './BonusTimer'
import { useBonusTimer } from './useBonusTimer'

interface Props {
  event: NormalizedAdvancePlusEvent
  /** Shows what the task pays in time, and how much time that is. */
  isBonus?: boolean
  currencyText: string
  isInstalled?: boolean
  /** For the task to do next. */
  showActiveLabel?: boolean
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
  const { state, seconds } = useBonusTimer(event, isInstalled)
  const hasTimer = isBonus && !isCompleted
  const isExpired = hasTimer && state === 'expired'
  // It may have expired since the game was fetched.
  const askForInfo = () => onInfoPress({ ...event, isBoostedEventExpired: isExpired })

  return (
    <View style={[styles.row, showActiveLabel && styles.active, hasTimer && state === 'urgent' && styles.urgent]}>
      {isCompleted ? (
        <Icon image={checkCircle} size={20} color={colors.primaryFixedVariant} />
      ) : isExpired ? (
        <Icon image={lightningSlash} size={20} color={colors.tertiary70} />
      ) : (
        <Icon image={isBonus ? lightning : flag} size={20} color={isBonus ? colors.customYellow : undefined} />
      )}
      <View style={styles.words}>
        <TextVariants.LabelLarge
          text={isCompleted ? i18n.t('GAME_DETAILS_TASK_COMPLETED', { task: description }) : description}
          numberOfLines={2}
          style={{ color: 'on-primary-surface', opacity: isCompleted ? 0.7 : isExpired ? 0.5 : 1 }}
        />
        {showActiveLabel && (
          <TextVariants.LabelSmall text={i18n.t('GAME_DETAILS_ACTIVE_TASK')} style={{ color: 'primary' }} />
        )}
        {hasTimer && <BonusTimer state={state} seconds={seconds} onInfoPress={askForInfo} />}
      </View>
      <View style={isExpired && styles.expired}>
        <CoinsWithMoney coins={isBonus ? timedCoins : coins} currencyText={currencyText} isRight />
      </View>
    </View>
  )
}

const { colors, sizes } = appTheme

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
  expired: { opacity: 0.5 },
})
