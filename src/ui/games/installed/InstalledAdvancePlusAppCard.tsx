/*
 * Draws the card of a game that pays by the task, from the game's record and the wallet's entries.
 * Both together give the list of tasks, and from it come the completed count and the running
 * bonus. The install date and the postback duration decide whether the card warns, or offers
 * removal. The card removes nothing itself: its cross notes the game in the store and opens a
 * bottom sheet, which asks the user and then has the store remove it.
 */
import checkSquare from '@iconify-icons/ph/check-square-fill'
import timer from '@iconify-icons/ph/timer-fill'
import x from '@iconify-icons/ph/x-bold'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { APP_DETAILS_V2_ENABLED } from '@/core/experiments'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useCountdown } from '@/ui/hooks/useCountdown'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, CoinAmountVariants, Divider, Icon, Spacer, TextVariants, Touchable } from '@/ui/kit'
import {
  getDerivedAdvancePlusEvents,
  getRemainingBoostedEventSeconds,
  type NormalizedAdvancePlusEvent,
} from '@/util/games/advancePlusEvents'
import { findTotalCoinsAmountWithBonusEvents } from '@/util/games/coinAmounts'
import { getPostbackDaysLeft, isInPostbackWarningWindow, isPostbackExpired } from '@/util/games/postback'
import { isCompletedTask } from '@/util/games/tasks'
import { secondsToTime } from '@/util/timeTexts'
import { getEarnedCoinsForApp } from '@/util/walletEntryKinds'
import { Fact, GameTitle } from './cardParts'
import { PostbackInfo } from './PostbackInfo'

interface Props {
  partnerApp: PartnerApp
  /** Runs when the details button is pressed. */
  onInformationClick: () => void
}

/** An installed game that pays by the task. Once it pays no more, the user can take it out of the list. */
export const InstalledAdvancePlusAppCard = observer(({ partnerApp: app, onInformationClick }: Props) => {
  // Entries and the flag are read inside the observer, so a new wallet entry redraws the card with
  // its new totals.
  const { featureFlagStore, walletStore } = useDependencies()
  const { entries } = walletStore
  const events = getDerivedAdvancePlusEvents(app, entries).normalizedEvents
  const completed = events.filter(isCompletedTask)
  // The first open task with boost time left, in list order, which need not be the one that ends
  // soonest. A completed task doesn't count, even if its boost is still running. The time is
  // judged at the render; from then on `BonusTime` counts by itself.
  const bonus = events.find(
    event => !isCompletedTask(event) && getRemainingBoostedEventSeconds(event.boostedEventExpiresAt) > 0,
  )
  // The duration is in days and its last day still counts: with 30 days, a game installed 30 days
  // ago still pays, and one installed 31 days ago is expired.
  const isExpired = isPostbackExpired(app.installDate, app.postbackDuration)
  const daysLeft = getPostbackDaysLeft(app.installDate, app.postbackDuration)

  // An expired game gets both the cross and the notice, a game in the warning window only the
  // notice. With the feature flag on, the coins are what the wallet holds for this package; with
  // it off, they are the sum of the completed tasks and their bonuses.
  return (
    <View style={[styles.frame, bonus && styles.wideFrame]}>
      {bonus && <BonusTime bonus={bonus} />}
      <View style={styles.card}>
        <GameTitle app={app} iconSize={48}>
          {isExpired && <RemoveButton app={app} />}
        </GameTitle>
        <Divider margin={sizes.spacing4} color={colors.onSecondarySurface} style={styles.line} />
        <Fact label={i18n.t('TOTAL_EARNED')}>
          <CoinAmountVariants.Medium
            coins={
              featureFlagStore.is(APP_DETAILS_V2_ENABLED)
                ? getEarnedCoinsForApp(entries, app.packageName)
                : findTotalCoinsAmountWithBonusEvents(completed)
            }
            isIconRight={false}
          />
        </Fact>
        <Fact label={i18n.t('LEVELS_COMPLETED')}>
          <Icon image={checkSquare} size={18} color={colors.primary} />
          <TextVariants.TitleMedium text={`${completed.length}`} />
        </Fact>
        <Spacer size={sizes.spacing4} />
        <ButtonVariants.FilledButton
          text={i18n.t('INSTALLED_ADVANCE_PLUS_CARD_BUTTON')}
          style={styles.button}
          showEvent={QVEvents.ADVANCE_PLUS_BONUS_DETAILS_NAVIGATE_TO_BUTTON_SHOW}
          clickEvent={QVEvents.ADVANCE_PLUS_BONUS_DETAILS_NAVIGATE_TO_BUTTON_CLICK}
          onPress={onInformationClick}
        />
        {(isExpired || isInPostbackWarningWindow(daysLeft)) && (
          <>
            <Spacer size={sizes.spacing4} />
            <PostbackInfo isExpired={isExpired} leftDays={daysLeft} />
          </>
        )}
      </View>
    </View>
  )
})

/** Counts down to the end of a bonus, and leaves with it. */
function BonusTime({ bonus }: { bonus: NormalizedAdvancePlusEvent }) {
  // The countdown lives in this small component, so that its ticks redraw only this row and not
  // the whole card.
  const seconds = useCountdown(getRemainingBoostedEventSeconds(bonus.boostedEventExpiresAt))
  if (!seconds) return null
  return (
    <View style={styles.bonus}>
      <TextVariants.BodySmall text={i18n.t('INSTALLED_ADVANCE_PLUS_CARD_TIMER_LABEL')} />
      <Icon image={timer} size={16} color={colors.customYellow} />
      <TextVariants.LabelMedium text={secondsToTime(seconds)} style={{ color: 'custom-yellow' }} />
    </View>
  )
}

/**
 * Shown by the card only for expired games. The larger hit area makes up for the small icon.
 */
function RemoveButton({ app }: { app: PartnerApp }) {
  const { bottomSheetStore, installedAppsStore } = useDependencies()
  // Renamed to the keys under which the sheet reads its payload.
  const { name: appName, iconUrl: appIconUrl, packageName } = app
  const ask = () => {
    // Both calls are needed. The sheet takes its texts, icon and package name from the payload,
    // but its confirm button removes whatever game is selected in the store. Without this line it
    // would have no game to remove, or an earlier one. Selecting comes first, so that the game is
    // in place when the sheet opens.
    installedAppsStore.setSelectedExpiredApp(app)
    bottomSheetStore.setBottomSheetContentWithPayLoad(BottomSheetContentState.REMOVE_EXPIRED_GAME, {
      appName,
      appIconUrl,
      packageName,
    })
  }
  return (
    <Touchable
      aria-label={i18n.t('EXPIRED_GAME_BS_TITLE', { app: appName })}
      hitSlop={12}
      style={styles.remove}
      onPress={ask}
    >
      <Icon image={x} size={24} />
    </Touchable>
  )
}

const { colors, sizes } = appTheme

/**
 * The frame shows only when `wideFrame` pads it: without a bonus the card covers it fully, with
 * the same radius. `remove` moves the cross to the top of a title row that otherwise centres its
 * items.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: sizes.radius3, backgroundColor: colors.secondaryContainer },
  wideFrame: { padding: sizes.spacing1 },
  bonus: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing1,
    paddingTop: sizes.spacing1,
    paddingBottom: sizes.spacing2,
  },
  card: { padding: sizes.spacing3, borderRadius: sizes.radius3, backgroundColor: colors.secondarySurface },
  line: { opacity: 0.1 },
  button: { height: 44 },
  remove: { alignSelf: 'flex-start' },
})
