/*
 * Draws one task of a game that pays a boosted reward while its time runs. The event's own flags
 * pick the look: a completed or failed task becomes a dimmed row with the plain reward, a normal
 * one gets a coloured frame with the plain reward struck through above the boosted one. The
 * seconds left come from useBonusTimer and feed both the time badge and the press callback, so the
 * caller hears the number the badge is drawn from.
 */
import info from '@iconify-icons/ph/info-fill'
import lightning from '@iconify-icons/ph/lightning-fill'
import lightningSlash from '@iconify-icons/ph/lightning-slash-fill'
import timer from '@iconify-icons/ph/timer-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, Icon, TextVariants, Touchable } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isBonusTimeRunning } from '@/util/games/bonusTime'
import { isCompletedTask } from '@/util/games/tasks'
import { toSmallLetters } from '@/util/texts'
import { secondsToTime } from '@/util/timeTexts'
import { useBonusTimer } from './useBonusTimer'

interface Props {
  eventItem: NormalizedAdvancePlusEvent
  /** Without the bonus. */
  reward: number
  boostedReward: number
  isAppInstalled: boolean
  isNextTaskToDo: boolean
  /** Hears how many seconds are left. */
  onPress?: (secondsLeft: number) => void
}

const { colors, sizes } = appTheme

/**
 * Completion is tested first, so a task that was done and whose boost has run out since still
 * counts as completed. Expiry matters only together with isBoostedEvent: an event without a boost
 * stays normal even if its expired flag is set.
 */
function getStatus(event: NormalizedAdvancePlusEvent) {
  if (isCompletedTask(event)) return 'completed'
  return event.isBoostedEvent && event.isBoostedEventExpired ? 'failed' : 'normal'
}

/** A task that pays more until its time is up. The time runs once the game is installed. */
export function AdvancePlusTimedEventItem({
  eventItem,
  reward,
  boostedReward,
  isAppInstalled,
  isNextTaskToDo,
  onPress,
}: Props) {
  // Has to stay above the early return for finished tasks, since React needs the same hooks in the
  // same order on each render.
  const { seconds: secondsLeft } = useBonusTimer(eventItem, isAppInstalled)
  const status = getStatus(eventItem)
  const { description } = eventItem
  // Made anew on each render, so a press passes on the seconds of the latest one. Finished rows
  // use it too and stay pressable.
  const press = () => onPress?.(secondsLeft)

  // Completed and failed tasks share this row, and boostedReward isn't shown in either. Only the
  // sign after the description tells them apart: a yellow lightning for completed, a faded info
  // icon for failed.
  if (status !== 'normal') {
    const isCompleted = status === 'completed'
    return (
      <Touchable onPress={press} style={styles.row}>
        <Icon image={lightningSlash} size={20} color={colors.secondaryContainer} />
        <View style={styles.sentence}>
          <TextVariants.TitleSmall text={description} style={{ color: 'white', opacity: 0.5, textAlign: 'left' }} />
          {isCompleted ? (
            <Icon image={lightning} size={24} color={colors.customYellow} />
          ) : (
            <View style={styles.dim}>
              <Icon image={info} size={20} />
            </View>
          )}
        </View>
        <CoinAmountVariants.Small coins={reward} isIconRight={false} state="disabled" />
      </Touchable>
    )
  }

  // The second test keeps the badge when the counter stands at 0 but isBonusTimeRunning still
  // holds: the badge then reads 00:00:00. With 0 seconds and no running bonus, both the badge and
  // the "in:" after the description go away.
  const hasTime = secondsLeft > 0 || isBonusTimeRunning(eventItem, isAppInstalled)
  // Not being installed wins over being next: a next task of a game that isn't installed gets
  // secondaryContainer, not primary. The frame and the time badge share this colour.
  const color = !isAppInstalled ? colors.secondaryContainer : isNextTaskToDo ? colors.primary : colors.customYellow
  // The same choice is made twice, because the texts take the name of a theme colour and the icons
  // take the colour itself. Change both together, or text and icon will differ on the same
  // background.
  const onColor = isAppInstalled ? 'on-primary' : 'on-primary-container'
  const iconColor = isAppInstalled ? colors.onPrimary : colors.onPrimaryContainer
  return (
    <Touchable onPress={press} style={[styles.frame, { backgroundColor: color }]}>
      <View style={styles.header}>
        <Icon image={lightning} size={20} color={iconColor} />
        <TextVariants.LabelMedium text={i18n.t('BONUS_EVENT_AVAILABLE')} style={{ color: onColor }} />
        <View style={styles.info}>
          <Icon image={info} size={20} color="#0D0D0E" />
        </View>
      </View>
      <View style={styles.row}>
        <Icon image={lightning} size={20} color={colors.customYellow} />
        <View style={styles.texts}>
          <TextVariants.TitleSmall
            text={hasTime ? `${description} ${toSmallLetters(i18n.t('IN'))}:` : description}
            style={{ color: 'on-primary-container', textAlign: 'left' }}
          />
          {hasTime && (
            <View style={[styles.badge, { backgroundColor: color }]}>
              <Icon image={timer} size={14} color={iconColor} />
              <TextVariants.LabelMedium
                text={secondsLeft > 0 ? secondsToTime(secondsLeft) : '00:00:00'}
                style={{ color: onColor }}
              />
            </View>
          )}
        </View>
        <View style={styles.amounts}>
          <CoinAmountVariants.Small coins={reward} isIconRight={false} state="strikethrough" />
          <CoinAmountVariants.Medium coins={boostedReward} isIconRight={false} />
        </View>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  frame: { padding: sizes.spacing1, borderRadius: sizes.radius4 },
  header: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1, padding: sizes.spacing1 },
  info: { marginStart: 'auto', opacity: 0.6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    minHeight: 52,
    padding: sizes.spacing3,
    borderRadius: sizes.radius3,
    backgroundColor: colors.primarySurface,
  },
  sentence: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  dim: { opacity: 0.5 },
  texts: { flex: 1, gap: sizes.spacing1 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: sizes.spacing1,
    paddingVertical: 2,
    paddingHorizontal: sizes.spacing2,
    borderRadius: sizes.radius5,
  },
  amounts: { alignItems: 'flex-end', gap: 2 },
})
