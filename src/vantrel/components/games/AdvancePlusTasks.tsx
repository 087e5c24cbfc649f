/*
 * Shows the sequential tasks of a game in a scrolling list under a header with their total. The
 * events are normalized and sorted first, since the total, the rows and the choice of the next
 * task all work on that one list. useAppDetails supplies the promotion and booster factors that
 * turn the coins into the amounts shown. The row component comes from the shared details folder
 * and takes a finished reward, unlike the one of the same name beside this component.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { reportError } from '@/core/reportError'
import { appTheme } from '@/core/theme/appTheme'
import { AdvancePlusEventItem } from '@/ui/games/details/AdvancePlusEventItem'
import { useAppDetails } from '@/ui/hooks/useAppDetails'
import { CardShimmerView, CoinAmountVariants, TextVariants } from '@/ui/kit'
import { readInstant } from '@/util/dates'
import { getNormalizedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { calculateBoostedReward, roundedDiv } from '@/util/games/boostedReward'
import { findTotalCoinsAmount } from '@/util/games/coinAmounts'
import { isNewTask } from '@/util/games/tasks'
import { groupDigits } from '@/util/numbers'

interface Props {
  app: PartnerApp
  isInstalled: boolean
  /**
   * Lays shimmer placeholders over the header, the text and the rows. The tasks must be there even
   * so, because the number of placeholder rows comes from them.
   */
  isLoading?: boolean
}

/** A game's tasks, the smallest reward first, and what they pay together. */
export const AdvancePlusTasks = observer(({ app, isInstalled, isLoading = false }: Props) => {
  const { isPromo, factor, isQvPromo, qvFactor, qvBoosterStartTime } = useAppDetails(app)
  const events = app.advancePlusConfig?.sequentialEvents
  // Stands before the early return because hooks must run in the same order on every render. It
  // has no dependency list, so it runs after each render and reports for as long as the events are
  // missing.
  useEffect(() => {
    if (!events) reportError('Cant show AdvancePlusTasks because events is undefined')
  })
  if (!events) return <View />

  // The sort puts 200 before 600, and isNewTask below relies on this order, as it compares each
  // task with the one before it.
  const tasks = getNormalizedAdvancePlusEvents(events, app.packageName, []).sort(
    (one, other) => one.coins - other.coins,
  )
  // Becomes 0 when the game isn't installed, and also when the date gives NaN, since NaN is falsy.
  // calculateBoostedReward thus gets a plain number next to the start time of the booster.
  const installTime = (isInstalled && readInstant(app.installDate ?? '').getTime()) || 0
  // Once the game is installed, the header no longer sets the amount without promotion beside the
  // total.
  const isPromoted = !isInstalled && isPromo
  // The sum of coins that already contain the promotion. With a total of 800, a factor of 2 and a
  // booster of 3, a promoted game shows 800 * 3 / 2 = 1,200, and in grey 800 / 2 = 400.
  // Multiplying first leaves a single rounding at the end.
  const total = findTotalCoinsAmount(tasks)
  // As in the rows, the game's own promotion is in the coins until our booster replaces it.
  const reward = isQvPromo ? roundedDiv(total * (isPromoted ? qvFactor : 1), factor) : total
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <CardShimmerView isLoading={isLoading} style={styles.titlePlaceholder}>
          <TextVariants.TitleMedium text={i18n.t('APP_ADVANCE_PLUS_TASKS')} />
        </CardShimmerView>
        <CardShimmerView isLoading={isLoading} style={styles.titlePlaceholder}>
          <View style={styles.total}>
            {isPromoted && (
              <TextVariants.TitleMedium text={groupDigits(roundedDiv(total, factor))} style={{ color: 'grey' }} />
            )}
            <CoinAmountVariants.Medium coins={reward} isIconRight />
            <TextVariants.BodySmall text={i18n.t('APP_ADVANCE_PLUS_COIN_AMOUNT_3')} />
          </View>
        </CardShimmerView>
      </View>
      <CardShimmerView isLoading={isLoading} style={styles.textPlaceholder}>
        <TextVariants.BodyMedium text={i18n.t('APP_ADVANCE_PLUS_DETAILS')} style={{ color: 'on-secondary-surface' }} />
      </CardShimmerView>
      <ScrollView nestedScrollEnabled style={styles.list} contentContainerStyle={styles.rows}>
        {tasks.map((task, index) => (
          <CardShimmerView
            // biome-ignore lint/suspicious/noArrayIndexKey: several tasks may have the same name
            key={`${task.name} ${index}`}
            isLoading={isLoading}
            style={styles.taskPlaceholder}
          >
            <AdvancePlusEventItem
              eventItem={task}
              isAppInstalled={isInstalled}
              isNextTaskToDo={isNewTask(task, tasks[index - 1])}
              isPromo={isPromoted}
              reward={calculateBoostedReward(task.coins, isQvPromo, qvFactor, factor, qvBoosterStartTime, installTime)}
            />
          </CardShimmerView>
        ))}
      </ScrollView>
    </View>
  )
})

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    gap: sizes.spacing2,
    padding: sizes.spacing3,
    borderRadius: sizes.radius2,
    backgroundColor: colors.secondarySurface,
  },
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: sizes.spacing2 },
  total: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  list: { maxHeight: 300 },
  rows: { gap: sizes.spacing1 },
  titlePlaceholder: { width: 60, height: 20, borderRadius: sizes.radius1 },
  textPlaceholder: { height: 20, borderRadius: sizes.radius1 },
  taskPlaceholder: { height: 60, borderRadius: sizes.radius2 },
})
