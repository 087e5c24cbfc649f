/*
 * Lists the tasks of a game under a header with their total and the number of open bonuses. The
 * events are derived from the game and the wallet entries, and the sums and counts are taken from
 * that one list, so header and rows agree. useBoostedReward supplies the function that turns plain
 * coins into what is paid now; it is applied to the rewards of the rows. Task then picks the kind
 * of row for an event, and a press on a bonus goes to the store of the details screen.
 */
import lightning from '@iconify-icons/ph/lightning-fill'
import listChecks from '@iconify-icons/ph/list-checks-fill'
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { CoinAmountVariants, Icon, TextVariants } from '@/ui/kit'
import {
  getAmountOfBonusEvents,
  getAmountOfIncompleteBonusEvents,
  getDerivedAdvancePlusEvents,
} from '@/util/games/advancePlusEvents'
import { roundedDiv } from '@/util/games/boostedReward'
import { findTotalCoinsAmount, findTotalCoinsAmountWithBonusEvents } from '@/util/games/coinAmounts'
import { isCompletedTask, isNewTask } from '@/util/games/tasks'
import { toSmallLetters } from '@/util/texts'
import { AdvancePlusEventItem } from './AdvancePlusEventItem'
import { AdvancePlusTimedEventItem } from './AdvancePlusTimedEventItem'
import { useBoostedReward } from './useBoostedReward'

interface Props {
  app: PartnerApp
  /**
   * Before the installation a promotion counts for the highlighting; after it, isPromoted is false
   * whatever the campaign says.
   */
  isInstalled: boolean
  /** The campaign pays no more. */
  isExpired: boolean
}

const { colors, sizes } = appTheme

/** All tasks of a game, with what they pay together. */
export const AdvancePlusTasks = observer(({ app, isInstalled, isExpired }: Props) => {
  // The entries are read during rendering inside an observer, so a change to them in the store
  // draws the list anew.
  const { walletStore } = useDependencies()
  const { isPromo, isQvPromo, factor, boost } = useBoostedReward(app, isInstalled)

  const events = getDerivedAdvancePlusEvents(app, walletStore.entries).normalizedEvents
  // Counts what is still to be earned, whereas hasBonuses also holds when the bonuses are
  // completed. The line with the lightning therefore stays, and can show 0.
  const openBonuses = getAmountOfIncompleteBonusEvents(events)
  const hasBonuses = getAmountOfBonusEvents(events) > 0
  const total = findTotalCoinsAmount(events)
  // For tasks of 200 and 300 coins, the second with a running bonus of 700, total is 500 and this
  // is 900. Without bonuses the two are the same.
  const totalWithBonuses = hasBonuses ? findTotalCoinsAmountWithBonusEvents(events) : total
  const isPromoted = !isInstalled && isPromo
  // Colours the total and puts the earlier amount before it, which is total divided by the factor
  // of the promotion. An open bonus also brings up the earlier amount, but not the colour.
  const isHighlighted = isPromoted || isQvPromo

  return (
    <View style={[styles.card, isExpired && styles.expired]}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <View style={styles.line}>
            <Icon image={listChecks} color={colors.primary} />
            <TextVariants.TitleMedium text={i18n.t('APP_ADVANCE_PLUS_TASKS')} />
          </View>
          {hasBonuses && (
            <View style={styles.line}>
              <Icon image={lightning} color={colors.customYellow} />
              <TextVariants.BodySmall text={`${i18n.t('BONUSES')} ${openBonuses}`} />
            </View>
          )}
        </View>
        <View style={[styles.line, styles.total]}>
          {(isHighlighted || openBonuses > 0) && <CoinAmountVariants.Previous coins={roundedDiv(total, factor)} />}
          <CoinAmountVariants.Large
            coins={isHighlighted || hasBonuses ? boost(totalWithBonuses) : totalWithBonuses}
            isIconRight={false}
            state={isHighlighted ? 'highlighted' : 'normal'}
            textColor="on-secondary-surface"
          />
          <TextVariants.BodySmall text={toSmallLetters(i18n.t('ADVANCE_PLUS_COIN_AMOUNT_DESCRIPTION_3').trim())} />
        </View>
      </View>
      <View style={styles.explanation}>
        <TextVariants.BodySmall text={i18n.t('APP_ADVANCE_PLUS_DETAILS')} style={{ color: 'white', opacity: 0.7 }} />
      </View>
      <ScrollView nestedScrollEnabled style={styles.list} contentContainerStyle={styles.rows}>
        {events.map((event, index) => (
          <Task
            // biome-ignore lint/suspicious/noArrayIndexKey: tasks have no name that is theirs alone, and keep their order
            key={index}
            eventItem={event}
            isNextTaskToDo={isNewTask(event, events[index - 1])}
            isAppInstalled={isInstalled}
            isPromo={isPromoted}
            boost={boost}
          />
        ))}
      </ScrollView>
    </View>
  )
})

/**
 * Takes the props of the plain row, except for the two that Task works out itself, and adds the
 * function for the rewards.
 */
type TaskProps = Omit<ComponentProps<typeof AdvancePlusEventItem>, 'reward' | 'onPress'> & {
  boost: (coins: number) => number
}

/** Tells more of its bonus when it is pressed. */
function Task({ boost, isPromo, ...row }: TaskProps) {
  const { appDetailsScreenStore } = useDependencies()
  // isPromo has been taken out of row, because the timed item is not given it; the plain item gets
  // it back explicitly.
  const { eventItem: event, isNextTaskToDo, isAppInstalled } = row
  // The ordinary reward and the one within the bonus time, both boosted: with factor 3, 300 and
  // 700 become 900 and 2,100.
  const [reward, boostedReward] = [boost(event.coins), boost(event.timedCoins)]
  // The store gets the time and coins as they stand at the press; the rest comes from the row.
  const tellMore = (secondsLeft: number, coins: number) =>
    appDetailsScreenStore.onClickAdvPlusBoostedTaskInfo(event, secondsLeft, coins, isNextTaskToDo, isAppInstalled)

  // A completed bonus keeps the timed row even after its time is up, and so does a bonus still
  // running. A bonus that expired without completion falls through to the plain row, where a press
  // reports 0 seconds and the ordinary reward. A task without a bonus lands there as well, but
  // cannot be pressed.
  if (event.isBoostedEvent && (isCompletedTask(event) || !event.isBoostedEventExpired)) {
    return (
      <AdvancePlusTimedEventItem
        {...row}
        reward={reward}
        boostedReward={boostedReward}
        onPress={secondsLeft => tellMore(secondsLeft, boostedReward)}
      />
    )
  }
  return (
    <AdvancePlusEventItem
      {...row}
      isPromo={isPromo}
      reward={reward}
      // The time of a missed bonus is up.
      onPress={event.isBoostedEvent ? () => tellMore(0, reward) : undefined}
    />
  )
}

/**
 * The list is limited to 300 points and scrolls within the page, for which Android needs
 * nestedScrollEnabled. An expired campaign fades the card as a whole, header included.
 */
const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing2,
    padding: sizes.spacing2,
    paddingTop: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  expired: { opacity: 0.4 },
  header: { flexDirection: 'row', flexWrap: 'wrap', gap: sizes.spacing2, paddingHorizontal: sizes.spacing2 },
  titles: { flexGrow: 1, gap: sizes.spacing1 },
  explanation: { paddingHorizontal: sizes.spacing2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  total: { marginStart: 'auto' },
  list: { maxHeight: 300 },
  rows: { gap: sizes.spacing1 },
})
