/*
 * Shows the selected game once the installed apps and the offerwall apps have both finished
 * loading. The callback given to useSelectedGame starts the two requests, and the game that the
 * hook returns goes on to useGamePage and to the content. As an observer, the component renders
 * again when a loading field of either store changes.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppDetailsContent } from '@/ui/games/details/AppDetailsContent'
import { GameBoosterStarted } from '@/ui/games/details/GameBoosterStarted'
import { useGamePage } from '@/ui/games/details/useGamePage'
import { useSelectedGame } from '@/ui/games/details/useSelectedGame'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { LoadingSpinner } from '@/ui/kit'
import { getAppDetailsScreenShowEvent } from '@/util/analytics/campaignEvents'

/** A partner game: what it pays, and the button that opens it or its store page. */
export const AppDetailsScreen = observer(() => {
  const { installedAppsStore, offerWallStore } = useDependencies()
  const game = useSelectedGame(isReturn => {
    installedAppsStore.fetchInstalledApps(isReturn)
    offerWallStore.fetchOfferwallApps()
  })
  useGamePage(game, getAppDetailsScreenShowEvent)
  // Both fields must be null before the content shows. A request that starts later brings the
  // spinner back, which unmounts the content and drops its local state.
  const isLoading = offerWallStore.isLoadingApps !== null || installedAppsStore.isLoadingInstalledApps !== null
  return (
    <View style={styles.screen}>
      {game && !isLoading ? <AppDetailsContent key={game.packageName} app={game} /> : <LoadingSpinner />}
      <GameBoosterStarted />
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appTheme.colors.primarySurface },
})
