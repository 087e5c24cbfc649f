/*
 * Draws one task as a row with an icon, a description and its coins. Completion decides most of
 * the look: a completed task gets a check mark, a paler text and disabled coins. The row keeps no
 * state and calculates no reward; both the amount and the action on a press come from the parent.
 */
import checkCircle from '@iconify-icons/ph/check-circle-fill'
import flag from '@iconify-icons/ph/flag-fill'
import lightningSlash from '@iconify-icons/ph/lightning-slash-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, Icon, TextVariants, Touchable } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isCompletedTask } from '@/util/games/tasks'

interface Props {
  eventItem: NormalizedAdvancePlusEvent
  /**
   * Shown as it comes, so the parent has to apply boosters beforehand.
   */
  reward: number
  /**
   * Until the game is installed, neither the border of the next task nor the notice of a missed
   * bonus is drawn.
   */
  isAppInstalled: boolean
  isNextTaskToDo: boolean
  /**
   * Highlights the coins of an open task; completion takes precedence, so a completed one stays
   * grey in a promotion too.
   */
  isPromo: boolean
  onPress?: () => void
}

const { colors, sizes } = appTheme

/** A task of a game, and what it pays; its bonus, if it had one, is over. */
export function AdvancePlusEventItem({ eventItem, reward, isAppInstalled, isNextTaskToDo, isPromo, onPress }: Props) {
  const isCompleted = isCompletedTask(eventItem)
  // Takes all three conditions: a bonus that has expired on a completed task was not missed, and
  // gets no notice.
  const hasMissedBonus = eventItem.isBoostedEvent && eventItem.isBoostedEventExpired && !isCompleted
  // Without an action the row is a plain View, so it does not present itself as a button that does
  // nothing.
  const Row = onPress ? Touchable : View
  return (
    <Row onPress={onPress} style={[styles.row, isNextTaskToDo && isAppInstalled && styles.next]}>
      <Icon
        image={isCompleted ? checkCircle : flag}
        size={20}
        color={isCompleted ? colors.secondaryContainer : undefined}
      />
      <View style={styles.texts}>
        <TextVariants.TitleSmall
          text={eventItem.description}
          style={{ color: 'white', opacity: isCompleted ? 0.5 : 1, textAlign: 'left' }}
        />
        {isAppInstalled && hasMissedBonus && (
          <View style={styles.missedBonus}>
            <Icon image={lightningSlash} size={12} />
            <TextVariants.BodySmall text={i18n.t('BONUS_EVENT_EXPIRED')} />
          </View>
        )}
      </View>
      <CoinAmountVariants.Medium
        coins={reward}
        isIconRight={false}
        state={isCompleted ? 'disabled' : isPromo ? 'highlighted' : 'normal'}
      />
    </Row>
  )
}

/**
 * The transparent border takes up its 2 points in ordinary rows too, so marking the next task
 * changes a colour and does not shift the list.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    minHeight: 52,
    padding: sizes.spacing3,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: sizes.radius3,
    backgroundColor: colors.primarySurface,
  },
  next: { borderColor: colors.primary },
  texts: { flex: 1, gap: sizes.spacing1 },
  missedBonus: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1, opacity: 0.6 },
})
