/*
 * Draws a game's tasks as two lists: timed bonuses, shown in full with a purchase tip below, and
 * main tasks, which are cut to a first few rows. Both expect events that the caller has already
 * divided between them, and both draw their rows with TaskItemV2. Bonus rows show timedCoins as
 * they are, whereas the coins of main tasks pass through boost first. The only state is whether
 * the main list is unfolded.
 */
import caretDown from '@iconify-icons/ph/caret-down-bold'
import caretUp from '@iconify-icons/ph/caret-up-bold'
import lock from '@iconify-icons/ph/lock-fill'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants, Touchable } from '@/ui/kit'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import { isNewTask } from '@/util/games/tasks'
import { PurchaseTip } from './PurchaseTip'
import { TaskItemV2 } from './TaskItemV2'

/**
 * The button appears only above this number: seven tasks show without it, eight show seven rows
 * and the button.
 */
const ROWS_WHEN_FOLDED = 7
/**
 * Before installation the list can't be unfolded; a note with a lock takes the place of the
 * button.
 */
const ROWS_BEFORE_INSTALLATION = 4

interface Props {
  events: readonly NormalizedAdvancePlusEvent[]
  isInstalled: boolean
}

/** The tasks that pay more until their time is up. */
export const BonusTasksSectionV2 = ({ events, isInstalled, isExpired }: Props & { isExpired: boolean }) => (
  <View style={styles.list}>
    {events.map((event, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two tasks may read the same
      <TaskItemV2 key={index} event={event} coins={event.timedCoins} isBonus isInstalled={isInstalled} />
    ))}
    <View style={styles.tip}>
      <PurchaseTip
        text={i18n.t('GAME_DETAILS_FOOTER_PART_ONE')}
        highlight={i18n.t('GAME_DETAILS_FOOTER_PART_TWO')}
        isExpired={isExpired}
      />
    </View>
  </View>
)

interface MainProps extends Props {
  /** What the running booster makes of a task's coins. */
  boost: (coins: number) => number
  /**
   * Takes the active label off all rows; the rows themselves stay.
   */
  isCampaignExpired: boolean
}

/** All other tasks, of which only the first show at once. */
export function MainTasksSectionV2({ events, isInstalled, boost, isCampaignExpired }: MainProps) {
  const [isExpanded, setIsExpanded] = useState(false)
  // Sorts a copy, because sort works in place and events belongs to the caller. True counts as 1,
  // so bonus events move to the front, and as the sort is stable each group keeps its order: task
  // A, bonus B, task C becomes B, A, C.
  const inOrder = [...events].sort((one, other) => Number(other.isAdjoeBonusEvent) - Number(one.isAdjoeBonusEvent))
  const limit = isInstalled ? ROWS_WHEN_FOLDED : ROWS_BEFORE_INSTALLATION
  // This is always the beginning of inOrder, so an index means the same task in both. The label
  // check below relies on that when it looks up the task before; the first row has none and passes
  // undefined.
  const shown = isInstalled && isExpanded ? inOrder : inOrder.slice(0, limit)
  return (
    <View style={styles.list}>
      {shown.map((event, index) => (
        <TaskItemV2
          // biome-ignore lint/suspicious/noArrayIndexKey: two tasks may read the same
          key={index}
          event={event}
          coins={boost(event.coins)}
          isInstalled={isInstalled}
          showActiveLabel={isInstalled && !isCampaignExpired && isNewTask(event, inOrder[index - 1])}
        />
      ))}
      {inOrder.length > limit &&
        (isInstalled ? (
          <Touchable style={styles.expand} hitSlop={8} onPress={() => setIsExpanded(!isExpanded)}>
            <TextVariants.LabelLarge text={i18n.t(isExpanded ? 'SEE_LESS' : 'SEE_MORE_TASKS')} />
            <Icon image={isExpanded ? caretUp : caretDown} size={18} />
          </Touchable>
        ) : (
          <View style={styles.note}>
            <Icon image={lock} size={20} color={colors.tertiary90} />
            <View style={styles.words}>
              <TextVariants.BodySmall text={i18n.t('GAME_DETAILS_INSTALL_NOTE')} style={{ color: 'tertiary-90' }} />
            </View>
          </View>
        ))}
    </View>
  )
}

/**
 * Stands below the components, which read it only when they render, but must stay above the
 * styles, which read it while the module loads.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  list: { gap: sizes.spacing1 },
  tip: { padding: sizes.spacing2, borderRadius: sizes.radius3, backgroundColor: colors.onPrimary },
  expand: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    paddingVertical: sizes.spacing2,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing3,
    borderRadius: sizes.radius3,
    backgroundColor: colors.primarySurface,
  },
  words: { flex: 1 },
})
