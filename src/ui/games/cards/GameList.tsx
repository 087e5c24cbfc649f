/*
 * Draws the offerwall store's games as a scrolling list and ties it to the stores around it. Each
 * game goes to a list item together with two handlers, one that starts the game and one that opens
 * its details. Pulling down asks for a refresh, and the store's loading state then drives both the
 * refresh control and the choice of what an empty list shows. What comes into view is reported
 * back to the offerwall store.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactElement, useEffect, useRef, useState } from 'react'
import { FlatList, RefreshControl, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { OfferwallEventType } from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useDiscoverAppDetailDeepLink } from '@/ui/hooks/useDiscoverAppDetailDeepLink'
import { useLatest } from '@/ui/hooks/useLatest'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { Icon, Pictures, TextVariants } from '@/ui/kit'
import { type GameImpression, GameListViewabilityConfig } from '@/util/gameListImpressions'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { GameListItem } from './GameListItem'
import { useGameListRefresh } from './useGameListRefresh'

interface Props {
  /** Shows while the first games load. */
  loadingComponent?: ReactElement
  /**
   * Takes the place of the telescope and its text, once loading is over.
   */
  emptyListComponent?: ReactElement
  /**
   * Called as a plain function while the list renders, not mounted as a component. Hooks inside it
   * would therefore count as the list's own, and a condition around them would break their order.
   */
  headerComponent?: () => ReactElement
  footerComponent?: () => ReactElement
  /**
   * The list's own row styles come after it, so their flexGrow, gap and paddingBottom win over the
   * same keys given here.
   */
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Each time it becomes true, the list scrolls to its top. */
  shouldScrollToTop?: boolean
  /** Runs when the user has pulled the list down. */
  onRefreshCalled?: () => void
}

/** All partner games, in the offerwall's order. */
export const GameList = observer((props: Props) => {
  const { shouldScrollToTop = false } = props
  const navigation = useNavigation()
  const { params } = useRoute()
  const { appDetailsScreenStore, boosterRewardStore, loggingStore, offerWallStore, userStore } = useDependencies()
  const list = useRef<FlatList<PartnerApp>>(null)
  const refresh = useGameListRefresh()
  // The store's field isn't a plain yes or no: whatever isn't null counts as loading.
  const isLoading = offerWallStore.isLoadingApps !== null
  useDiscoverAppDetailDeepLink((params as { packageName?: string } | undefined)?.packageName)

  // Runs on mounting too, if the value is true by then. To scroll a second time, it has to become
  // false in between.
  useEffect(() => {
    if (shouldScrollToTop) list.current?.scrollToOffset({ offset: 0, animated: true })
  }, [shouldScrollToTop])

  // React Native's lists don't accept other viewability callbacks after mounting. The state's
  // initializer runs once, so the same object is passed at each render.
  const [viewability] = useState(() =>
    GameListViewabilityConfig({
      onGameImpression: ({ viewableItems }) =>
        offerWallStore.handleOfferwallImpression(viewableItems as GameImpression[]),
    }),
  )
  // Both events belong to the layout of the list, not to the arrival of games, and go out in this
  // order. Users who shouldn't get the offerwall send neither.
  const logOfferwall = useOnLayout(() => {
    if (!userStore.shouldReceiveAdjoeOfferWall) return
    offerWallStore.sendAdjoeOfferwallEvent({ type: OfferwallEventType.FIRST_IMPRESSION })
    offerWallStore.sendAdjoeOfferwallEvent({ type: OfferwallEventType.CAMPAIGNS_SHOWN })
  })

  // A tap doesn't count as an interaction for the list by itself, so it is told, which lets it
  // work out what is visible even before any scrolling. The clicks are logged before the launch,
  // as that can take the user out of the app.
  const play = useLatest((app: PartnerApp, index: number) => {
    list.current?.recordInteraction()
    loggingStore.logAdjoeAdClick(app, index, boosterRewardStore.promotionDetails, 'discover')
    loggingStore.logGameClicked(app)
    loggingStore.logInstallClicked(app)
    offerWallStore.launchApp(app)
  })
  // The game is put into the details store before navigating, so that the new screen finds it
  // there when it first renders.
  const showDetails = useLatest((app: PartnerApp) => {
    list.current?.recordInteraction()
    loggingStore.logInAppEvent(QVEvents.GAME_DETAILS_NAVIGATE_TO_BUTTON_CLICK)
    appDetailsScreenStore.onAppDetailClick(app)
    navigation.navigate(ScreenNames.APP_DETAILS)
  })

  return (
    <FlatList
      ref={list}
      data={offerWallStore.allApps}
      keyExtractor={({ packageName }) => packageName}
      renderItem={({ item, index }) => (
        <GameListItem item={item} index={index} onPressCard={play} onPressDetails={showDetails} />
      )}
      ListHeaderComponent={props.headerComponent?.()}
      ListFooterComponent={props.footerComponent?.()}
      ListEmptyComponent={isLoading ? props.loadingComponent : (props.emptyListComponent ?? <NoGames />)}
      contentContainerStyle={[props.contentContainerStyle, styles.rows]}
      refreshControl={
        // Invisible, as the cards themselves show that they load.
        <RefreshControl
          refreshing={isLoading}
          tintColor="transparent"
          colors={['transparent']}
          progressBackgroundColor="transparent"
          onRefresh={() => {
            // The callback follows at once and doesn't wait for the refresh to end. When the
            // control stops depends on the store's loading state alone.
            refresh(true)
            props.onRefreshCalled?.()
          }}
        />
      }
      viewabilityConfigCallbackPairs={viewability}
      onLayout={logOfferwall}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={5}
      removeClippedSubviews
    />
  )
})

/**
 * Fills the height that the rows' flexGrow gives it, which is what centres it on the screen.
 * Without that growth it would stick to the top.
 */
const NoGames = () => (
  <View style={styles.empty}>
    <Icon image={Pictures.telescope} size={96} />
    <TextVariants.BodyLarge text={i18n.t('GAME_LIST_NO_APPS')} style={{ textAlign: 'center' }} />
  </View>
)

const { sizes } = appTheme

const styles = StyleSheet.create({
  rows: { flexGrow: 1, gap: sizes.spacing5, paddingBottom: sizes.spacing5 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: sizes.spacing4, margin: sizes.spacing8 },
})
