/*
 * Shows the selected game as soon as it is known, without waiting for the requests that the
 * callback starts. The function returned by useGamePage goes to the content as onLaunched. While
 * the offer wall store is launching, a layer with a spinner is added after the content, which
 * stays mounted and keeps its state.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppDetailsContentV2 } from '@/ui/games/details/AppDetailsContentV2'
import { GameBoosterStarted } from '@/ui/games/details/GameBoosterStarted'
import { useGamePage } from '@/ui/games/details/useGamePage'
import { useSelectedGame } from '@/ui/games/details/useSelectedGame'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { LoadingSpinner } from '@/ui/kit'
import { getAppDetailsScreenShowEventV2 } from '@/util/analytics/campaignEvents'
import { withOpacity } from '@/util/colors'

/** A partner game in the second design, with all that can be earned around it. It is left when the game opens. */
export const AppDetailsScreenV2 = observer(() => {
  const { installedAppsStore, offerWallStore, walletStore } = useDependencies()
  const game = useSelectedGame(isReturn => {
    // The wallet is loaded again only on a return; the other two requests go out either way.
    if (isReturn) walletStore.loadWallet()
    installedAppsStore.fetchInstalledApps(isReturn)
    offerWallStore.fetchOfferwallApps()
  })
  const leave = useGamePage(game, getAppDetailsScreenShowEventV2)
  return (
    <View style={styles.screen}>
      {game ? <AppDetailsContentV2 key={game.packageName} app={game} onLaunched={leave} /> : <LoadingSpinner />}
      <GameBoosterStarted />
      {offerWallStore.isLaunching && (
        <View style={styles.launching}>
          <LoadingSpinner />
        </View>
      )}
    </View>
  )
})

/**
 * The launching layer is out of the flow, so it covers the page without moving it, and its opacity
 * of 0.25 leaves the content visible.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appTheme.colors.primarySurface },
  launching: { ...StyleSheet.absoluteFill, backgroundColor: withOpacity('#000000', 0.25) },
})
