/*
 * Lays out the Discover tab as one two-column list, with the wallet and the cards for earning in
 * its head and the partner games as its rows. Recommended games come from a hook, with
 * placeholders in their place while it loads; touching one selects it in a store and opens its
 * details. The scroll position flows through a shared value to the collapsed header, outside
 * React's rendering. The offerwall store can ask for the games to be shown, which the screen
 * answers by scrolling to them and setting the flag back.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useDeferredValue, useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { useAdjoeCampaignLogging } from '@/ui/hooks/useAdjoeCampaignLogging'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { useInAppReview } from '@/ui/hooks/useInAppReview'
import { useLatest } from '@/ui/hooks/useLatest'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { useSessionLogging } from '@/ui/hooks/useSessionLogging'
import { CardShimmerView, Later } from '@/ui/kit'
import { LongList, type LongListHandle } from '@/ui/kit/LongList'
import { RetryCard } from '@/ui/kit/RetryCard'
import {
  filterOutPlaytimePlaceholderItems,
  type GameImpression,
  GameListViewabilityConfig,
} from '@/util/gameListImpressions'
import { ROUTES } from '@/util/navigation/routes'
import { ClaimSnackbar } from '../components/discover/ClaimSnackbar'
import { CollapsedHeader, HEADER_HEIGHT } from '../components/discover/CollapsedHeader'
import { ExternalAppsUsageCard } from '../components/discover/ExternalAppsUsageCard'
import { GameCard } from '../components/discover/GameCard'
import { SpecialGames } from '../components/discover/SpecialGames'
import { WalletCard } from '../components/discover/WalletCard'
import { WelcomeGift } from '../components/discover/WelcomeGift'
import { FailedWallet } from '../components/FailedWallet'
import { DiscoverPlaceholderItem } from '../components/gridItems'
import { useDiscoverTasks } from './useDiscoverTasks'
import { useOfferwallRecommendation } from './useOfferwallRecommendation'

/**
 * All that a placeholder and a game have in common, so that both fit into one list; `isGame` tells
 * them apart.
 */
type Row = Pick<PartnerApp, 'packageName'>

/** Stand for the games until they are picked. */
const PLACEHOLDERS: Row[] = Array.from({ length: 6 }, () => ({ packageName: '' }))

/**
 * Given to `useDeferredValue` as its first value: the first render has no rows, and a second one
 * in the background brings them.
 */
const NOTHING_YET: Row[] = []

/** The first tab: the user's coins, the ways to earn more of them, and the partner games. */
export const DiscoverScreen = observer(() => {
  const navigation = useNavigation()
  const { appDetailsScreenStore, offerWallStore } = useDependencies()
  const { recommendedApps, isLoading } = useOfferwallRecommendation()
  const { exchangeRate } = useExchangeRate()
  const { width } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const list = useRef<LongListHandle>(null)
  // A ref, because the height is needed only when scrolling and a new one shouldn't cause a
  // render.
  const headHeight = useRef(0)
  const offset = useSharedValue(0)
  const follow = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // In browsers a list that another page covers says that it is at its top, and not when it is back at its place.
    if (layoutMeasurement.height > 0) offset.value = contentOffset.y
  })
  const openWallet = useLatest(() => navigation.navigate(ROUTES.WALLET))
  // The game is selected before navigating, so that the details find it. The touch also counts as
  // an interaction for the list, which may then report the games in view even if nobody has
  // scrolled.
  const openGame = useLatest((game: PartnerApp) => {
    appDetailsScreenStore.onAppDetailClick(game)
    list.current?.recordInteraction()
    navigation.navigate(ROUTES.GAME_DETAILS)
  })

  // Touching the tab again while it is open takes the list back to its top.
  useScrollToTop(list)
  useScreenLogging(QVEvents.DISCOVER_SCREEN_SHOW)
  useSessionLogging()
  useAdjoeCampaignLogging()
  useInAppReview()
  useDiscoverTasks()

  // While there are no games the wish stays open, and it is met as soon as some arrive.
  const isGameWanted = !offerWallStore.isExpanded && recommendedApps.length > 0
  // Setting the flag makes `isGameWanted` false, so the effect soon runs again and stops at its
  // first line. For that reason the timer has no cleanup: one would cancel the scroll before it
  // starts. The target puts the first row just below the collapsed header: a head of 700, an inset
  // of 40 and a header of 60 would give 600.
  useEffect(() => {
    if (!isGameWanted) return
    offerWallStore.setExpanded(true)
    // The special games come back above the list first.
    setTimeout(() => list.current?.scrollToOffset({ offset: headHeight.current - top - HEADER_HEIGHT }), 100)
  }, [isGameWanted, offerWallStore, top])

  // Built once and kept in state, since React Native's lists don't accept other viewability
  // callbacks after the first render.
  const [viewability] = useState(() =>
    GameListViewabilityConfig({
      // Placeholders can be in view as well, and must not reach the store as games that were seen.
      onGameImpression: ({ viewableItems }) =>
        offerWallStore.handleOfferwallImpression(filterOutPlaytimePlaceholderItems(viewableItems as GameImpression[])),
    }),
  )
  // The wallet shows first, then all that lies below it, in place at once.
  const rows = useDeferredValue(isLoading ? PLACEHOLDERS : recommendedApps, NOTHING_YET)
  // What two margins and one gap leave, halved. It has to match the spacing in `styles.row`: with
  // a width of 400, margins of 16 and a gap of 12, a card gets (400 - 32 - 12) / 2 = 178.
  const cardWidth = (width - 2 * sizes.spacing4 - sizes.spacing3) / 2

  // The collapsed header comes after the list so that it is drawn on top of it. Until the exchange
  // rate is known, the cards get a rate of 0 in USD.
  return (
    <View style={styles.screen}>
      <LongList
        ref={list}
        data={rows}
        numColumns={2}
        keyExtractor={({ packageName }, index) => `${packageName} - ${index}`}
        renderItem={({ item }) =>
          isGame(item) ? (
            <GameCard
              game={item}
              rate={exchangeRate?.rate ?? 0}
              currency={exchangeRate?.currency ?? 'USD'}
              width={cardWidth}
              onPress={openGame}
            />
          ) : (
            <CardShimmerView isLoading style={[styles.placeholder, { width: cardWidth }]} />
          )
        }
        onScroll={follow}
        scrollEventThrottle={16}
        viewabilityConfigCallbackPairs={viewability}
        contentContainerStyle={styles.content}
        columnWrapperStyle={styles.row}
        ListHeaderComponent={
          <View
            onLayout={({ nativeEvent }) => {
              // Reported again whenever cards in the head come or go, so the scroll target stays
              // right.
              headHeight.current = nativeEvent.layout.height
            }}
          >
            <WalletCard onPress={openWallet} />
            <View style={styles.panel}>
              <Later>
                <FailedWallet />
                <ExternalAppsUsageCard />
                <WelcomeGift />
                <SpecialGames />
              </Later>
            </View>
          </View>
        }
        ListEmptyComponent={isLoading ? null : <NoGames />}
      />
      <CollapsedHeader offset={offset} onPress={openWallet} />
      <Later>
        <ClaimSnackbar />
      </Later>
    </View>
  )
})

/**
 * Lets `renderItem` pass a row on as a full game. The compiler takes this on trust, so a row that
 * isn't a placeholder must carry all of a game's fields.
 */
const isGame = (row: Row): row is PartnerApp => row.packageName !== ''

/**
 * An observer of its own, so that changes in the loading state needn't render the whole screen. It
 * shows nothing while games are loading or known, a placeholder card if loading ended without any,
 * and otherwise a card to try again.
 */
const NoGames = observer(() => {
  const { offerWallStore, installedAppsStore } = useDependencies()
  const { isLoadingApps, loadedApps, allPartnerApps } = offerWallStore
  // Games that are there are on their way to the list.
  if (isLoadingApps !== null || allPartnerApps.length > 0) return null
  return (
    <View style={styles.row}>
      {loadedApps ? (
        <DiscoverPlaceholderItem />
      ) : (
        <RetryCard
          onPress={() => {
            // Both are started without waiting for either; the result shows once the stores
            // change.
            offerWallStore.refreshOfferwallApps(true)
            installedAppsStore.fetchInstalledApps()
          }}
        />
      )}
    </View>
  )
})

/**
 * Declared below the components, which is fine because they read it only when they render. Code
 * that runs while the module loads, as `styles` does, has to stand below this line.
 */
const { colors, sizes } = appTheme

/**
 * The panel's negative margin equals its minimum height, so at that height it overlaps the wallet
 * without making the head any longer. `row` serves the rows of games as well as the card that
 * stands in for them.
 */
const styles = StyleSheet.create({
  // Shows where the list is pulled down beyond its head.
  screen: { flex: 1, backgroundColor: colors.secondary },
  content: { flexGrow: 1, paddingBottom: sizes.spacing1, backgroundColor: colors.primarySurface },
  panel: {
    gap: sizes.spacing3,
    // Covers the lower edge of the wallet, also while it is empty.
    minHeight: sizes.spacing8,
    marginTop: -sizes.spacing8,
    paddingTop: sizes.spacing4,
    paddingHorizontal: sizes.spacing4,
    paddingBottom: sizes.spacing3,
    borderTopLeftRadius: sizes.radius8,
    borderTopRightRadius: sizes.radius8,
    backgroundColor: colors.primarySurface,
  },
  row: { gap: sizes.spacing3, paddingHorizontal: sizes.spacing4, paddingBottom: sizes.spacing3 },
  placeholder: { height: 204 },
})
