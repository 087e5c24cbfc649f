/*
 * Shows the selected partner game, or a spinner until that game is there. The outer component
 * finds the game, asks for fresh lists and logs the visit. The inner one draws the figures and
 * sections and turns a press on a bonus into a sheet or a snackbar. The button at the bottom
 * reports the click and launches the game through the offer wall store. Whoever opens this screen
 * has to set the selection in the details store first.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EventDimensionKeys } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { ScrollArea } from '@/ui/games/details/ScrollArea'
import { useSelectedGame } from '@/ui/games/details/useSelectedGame'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, ButtonVariants, CoinCounterVariants, LoadingSpinner, TextVariants } from '@/ui/kit'
import { getAdUnitFromAdjoeCampaignType } from '@/util/analytics/campaignEvents'
import { setValueOfDimension } from '@/util/analytics/setValueOfDimension'
import { ROUTES } from '@/util/navigation/routes'
import { ExpiredBonusSnackbar } from '../components/gameDetails/ExpiredBonusSnackbar'
import { GameHead } from '../components/gameDetails/GameHead'
import { GameStats } from '../components/gameDetails/GameStats'
import { IAPCard } from '../components/gameDetails/IAPCard'
import { Sections } from '../components/gameDetails/Sections'
import { useBonusInfo } from './useBonusInfo'
import { useGameFigures } from './useGameFigures'

/** A partner game: what it pays and for what, and the button that opens it or its store page. */
export const GameDetailsScreen = observer(() => {
  const navigation = useNavigation()
  const { appDetailsScreenStore, installedAppsStore, offerWallStore } = useDependencies()
  // The hook gets the loading as a callback and gives back the game, which may still be missing.
  // Both lists are asked for, since one tells what is on offer and the other what is installed.
  const game = useSelectedGame(() => {
    offerWallStore.fetchOfferwallApps()
    // The user may have played since the last answer.
    installedAppsStore.fetchInstalledApps(true)
  })
  // Taken from the store and not from the game, because the name can be known before the game is
  // loaded. With nothing selected the event carries an empty string.
  const bundle = { key: EventDimensionKeys.KV_AD_BUNDLE_ID, value: appDetailsScreenStore.selectedAppPackageName ?? '' }
  useScreenLogging(setValueOfDimension(QVEvents.GAME_DETAILS_SCREEN_SHOW, [bundle]))

  // The wallet counter gets its handler only once there is a game. The package name as key gives
  // another game a new component, so the state of its hooks, such as an open snackbar, doesn't
  // pass from one game to the next.
  return (
    <View style={styles.screen}>
      <AppBarVariants.SecondaryWithWallet
        titleText=""
        backgroundColor={colors.primarySurface}
        coinCounterComponent={
          <CoinCounterVariants.Filled onPress={game && (() => navigation.navigate(ROUTES.WALLET))} />
        }
      />
      {game ? <Game key={game.packageName} game={game} /> : <LoadingSpinner />}
    </View>
  )
})

/**
 * Kept apart from the screen so that its hooks can rely on a game: they run only when one was
 * found.
 */
const Game = observer(({ game }: { game: PartnerApp }) => {
  const { bottomSheetStore } = useDependencies()
  const figures = useGameFigures(game)
  // The sections get showBonusInfo as their handler. For a bonus that is over it makes
  // isSnackbarVisible true, and the snackbar calls hideSnackbar when it closes.
  const { showBonusInfo, isSnackbarVisible, hideSnackbar } = useBonusInfo(game)
  return (
    <>
      <ScrollArea>
        <GameHead game={game} />
        <GameStats figures={figures} />
        <View style={styles.sections}>
          <IAPCard
            inAppPurchaseRewardConfig={game.eventConfigs?.inAppPurchaseRewardConfig}
            onPressHowItWorks={() => bottomSheetStore.setBottomSheetContent(BottomSheetContentState.IAP_DETAILS)}
          />
          <Sections game={game} figures={figures} onInfoPress={showBonusInfo} />
          <View style={styles.description}>
            <TextVariants.TitleMedium
              role="heading"
              text={i18n.t('VANTREL_REWARD_DESCRIPTION')}
              style={{ textAlign: 'left' }}
            />
            <TextVariants.BodyMedium text={game.description} numberOfLines={4} />
          </View>
        </View>
      </ScrollArea>
      <PlayButton game={game} />
      {isSnackbarVisible && <ExpiredBonusSnackbar onClose={hideSnackbar} />}
    </>
  )
})

/**
 * Needs no observer: the one thing it asks of a store for its behaviour, whether the game is
 * installed, is read at the moment of the press.
 */
const PlayButton = ({ game }: { game: PartnerApp }) => {
  const { bottom } = useSafeAreaInsets()
  const { installedAppsStore, loggingStore, offerWallStore } = useDependencies()
  // The same two dimensions go with the event for showing the button and the one for pressing it,
  // so the two can be compared for one game and kind of campaign.
  const campaign = [
    { key: EventDimensionKeys.KV_AD_BUNDLE_ID, value: game.packageName },
    { key: EventDimensionKeys.KV_AD_UNIT, value: getAdUnitFromAdjoeCampaignType(game.campaignType) },
  ]
  // The installation is checked and logged before the launch. A game that isn't installed yields
  // install_clicked and then game_clicked, an installed one just game_clicked.
  const play = () => {
    if (!installedAppsStore.isInstalled(game)) {
      loggingStore.logInstallClicked(game)
      loggingStore.logAdjoeAdClick(game, 0, undefined, 'gameDetails')
    }
    loggingStore.logGameClicked(game)
    offerWallStore.launchApp(game)
    // Runs for installed games too, and without waiting for the launch. This is how the last game
    // that the user wanted is remembered.
    offerWallStore.setClickedAppForPotentialInstall(game.packageName)
  }
  return (
    <View style={[styles.button, { paddingBottom: bottom + sizes.spacing2 }]}>
      <ButtonVariants.FilledButton
        text={i18n.t('PLAY_NOW_TEXT')}
        textVariant="titleMedium"
        showEvent={setValueOfDimension(QVEvents.GAME_DETAILS_INSTALL_CONFIRM_BUTTON_SHOW, campaign)}
        clickEvent={setValueOfDimension(QVEvents.GAME_DETAILS_INSTALL_CONFIRM_BUTTON_CLICK, campaign)}
        onPress={play}
      />
    </View>
  )
}

/**
 * The components above may use these because they run after the whole module is evaluated. The
 * style sheet below is built at once, so this line has to stay before it.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sections: { gap: sizes.spacing3, padding: sizes.spacing4 },
  description: {
    gap: sizes.spacing1,
    paddingVertical: 14,
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  button: { paddingTop: sizes.spacing3, paddingHorizontal: sizes.spacing4 },
})
