/*
 * Lays out a game's page as a column of cards that depends on the campaign type and on whether the
 * game is installed or expired. The play bar at the foot gives way to the store button inside
 * TotalRewardCard: it stays collapsed while that button is in view and slides in once the button
 * has scrolled away. For this the scroll area, the card's wrapper and the card itself each report
 * one measure to the same hook, in whatever order they come.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { cubicBezier, MovingView } from '@/platform/components/MovingView'
import { StreakGameDetailsCard } from '@/ui/engagement/streaks/gameDetails/StreakGameDetailsCard'
import { AppBarVariants } from '@/ui/kit'
import { hidden } from '@/ui/kit/hidden'
import { getAmountOfBonusEvents, getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { IAPCardExpGameDetails } from '../cashback/IAPCardExpGameDetails'
import { AppVideo } from '../media/AppVideo'
import { AppDetailsBadge } from './AppDetailsBadge'
import { DetailsPage } from './DetailsPage'
import { GameBar } from './GameBar'
import { getGameState } from './gameState'
import { PlayBar } from './PlayBar'
import { PlayTimeCard } from './PlayTimeCard'
import { PostbackWarning } from './PostbackWarning'
import { QuestRewardCard } from './QuestRewardCard'
import { StaticDetails } from './StaticDetails'
import { TasksCardExpGameDetails } from './TasksCardExpGameDetails'
import { TotalRewardCard } from './TotalRewardCard'
import { Tasks } from './unifiedPlaytime/Tasks'

interface Props {
  app: PartnerApp
  onLaunched?: () => void
}

/** The second design of a game's page: a card for each way in which the game pays. */
export function AppDetailsContentV2({ app, onLaunched }: Props) {
  const state = getGameState(app)
  const { isInstalled, isExpired } = state
  const [isStoreButtonInView, watchStoreButton] = useStoreButtonWatch()
  // An installed or expired game shows the bar whatever the scroll position. Expired games need
  // this: their TotalRewardCard gets no onButtonLayout, so the watch might never leave its
  // starting value of true and the bar would stay hidden.
  const isPlayBarShown = isInstalled || isExpired || !isStoreButtonInView
  const isPlaytime = app.campaignType === CAMPAIGN_TYPE_PLAYTIME
  // Only feeds the badge row: one bonus event is enough to show the limited bonus badge.
  const hasLimitedBonus = getAmountOfBonusEvents(getDerivedAdvancePlusEvents(app).normalizedEvents) > 0
  return (
    <DetailsPage
      headerSection={
        isPlaytime ? (
          <GameBar name={app.name} />
        ) : (
          <AppBarVariants.Secondary titleText={app.name ?? ''} backgroundColor={appTheme.colors.primarySurface} />
        )
      }
      footerSection={
        <MovingView
          style={[styles.playBar, !isInstalled && SLIDING, !isPlayBarShown && styles.hidden]}
          {...hidden(!isPlayBarShown)}
        >
          <PlayBar app={app} isInstalled={isInstalled} isV2 onLaunched={onLaunched} />
        </MovingView>
      }
      onScroll={offset => watchStoreButton({ offset })}
    >
      <AppVideo app={app} />
      <AppDetailsBadge app={app} showLimitedBonus={hasLimitedBonus} />
      {!isExpired && (
        <View onLayout={({ nativeEvent }) => watchStoreButton({ top: nativeEvent.layout.y })}>
          <TotalRewardCard
            app={app}
            isInstalled={isInstalled}
            onButtonLayout={bottom => watchStoreButton({ bottom })}
          />
        </View>
      )}
      {isPlaytime && <PlayTimeCard coin={getCoinsPerMinute(app)} isInstalled={isInstalled} />}
      <PostbackWarning {...state} />
      {isExpired && <TotalRewardCard app={app} isInstalled={isInstalled} />}
      <IAPCardExpGameDetails app={app} />
      <Tasks app={app} isInstalled={isInstalled} />
      {app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS && (
        <TasksCardExpGameDetails app={app} isInstalled={isInstalled} isExpired={isExpired} />
      )}
      <QuestRewardCard app={app} isExpired={isExpired} isInstalled={isInstalled} />
      <StreakGameDetailsCard app={app} isInstalled={isInstalled} />
      <StaticDetails {...state} />
    </DetailsPage>
  )
}

/** The rate of the first level. */
function getCoinsPerMinute({ rewardConfig: [level] }: PartnerApp): number {
  // Example: a level of 50 coins for 120 seconds gives 50 / 120 * 60 = 25 a minute, and 10 coins
  // for 90 seconds give 6.67, rounded to 7. An empty rewardConfig leaves level undefined, and
  // that, like 0 seconds, yields 0 instead of an error or a division by zero.
  return level?.seconds > 0 ? Math.round((level.value / level.seconds) * 60) : 0
}

/** Whether the store button is in view. `watch` hears the scroll offset, its card's top and its bottom in the card. */
function useStoreButtonWatch() {
  // Starts as true, so that the bar doesn't flash up before the button has been measured.
  const [isInView, setIsInView] = useState(true)
  // Kept in a ref because scrolling changes it all the time: only a flip of isInView needs a new
  // render, not each offset.
  const place = useRef({ offset: 0, top: 0, bottom: 0 })
  const watch = (change: Partial<typeof place.current>) => {
    // Object.assign writes the change into the ref and returns the merged object, so each report
    // is judged with the latest of the other two. Example: with top 300 and bottom 220 the button
    // counts as in view up to offset 519, and from 520 on it has gone past the upper edge.
    const { offset, top, bottom } = Object.assign(place.current, change)
    // It is 0 until the button has been laid out.
    if (bottom) setIsInView(offset < top + bottom)
  }
  return [isInView, watch] as const
}

/**
 * Applied only while the game isn't installed, as only then does scrolling show and hide the bar.
 */
const SLIDING = {
  transitionProperty: ['opacity', 'transform', 'maxHeight'],
  transitionDuration: 280,
  transitionTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
} as ViewStyle

/**
 * hidden must come after playBar in the style array to override it. The maxHeight of 300 is a
 * ceiling for the animation: a bar taller than that would be cut off by the hidden overflow.
 */
const styles = StyleSheet.create({
  playBar: { maxHeight: 300, opacity: 1, transform: [{ translateY: 0 }], overflow: 'hidden' },
  hidden: { maxHeight: 0, opacity: 0, transform: [{ translateY: 40 }], pointerEvents: 'none' },
})
