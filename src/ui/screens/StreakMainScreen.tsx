/*
 * Joins each streak with its installed app to make a card, and appends games from the offer wall
 * that the streak store recommends. StreakMainScreen waits for the streaks to load and then mounts
 * StreakList, which does the joining. Both are observers, so a change in the stores redraws the
 * cards.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { StreakScenery } from '@/ui/engagement/streaks/StreakScenery'
import { StreaksPage } from '@/ui/engagement/streaks/StreaksPage'
import { OfferwallAppCard, StreakCard, StreakCompletedCard } from '@/ui/engagement/streaks/streakCards'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { Divider, LoadingSpinner, TextVariants } from '@/ui/kit'
import { hasCompletedTodaysTask } from '@/util/engagement/streaks'
import { ScreenNames } from '@/util/navigation/ScreenNames'

/** The user's streaks, and games to begin further ones with. */
export const StreakMainScreen = observer(() => {
  // The list waits for this session's load even if the store holds streaks already, whereas the
  // details page shows a streak as soon as it finds it.
  const { streakStore } = useDependencies()
  const navigation = useNavigation()
  // Going back leads to the games tab, whatever was open before.
  const openGames = () => navigation.navigate(ScreenNames.TAB_NAVIGATION, { screen: ScreenNames.GAMES })
  return (
    <StreaksPage title={i18n.t('STREAKS_MAIN_TITLE')} onBack={openGames}>
      {streakStore.hasLoadedStreaksThisSession ? (
        <StreakList />
      ) : (
        <>
          <Divider margin={0} />
          <LoadingSpinner />
        </>
      )}
    </StreaksPage>
  )
})

/**
 * Being a component of its own, it runs its hooks only while there is a list to show.
 */
const StreakList = observer(() => {
  const { streakStore, offerWallStore, installedAppsStore } = useDependencies()
  // The scenery gets a fifth of the window, so 160 of 800 points, and follows when the window
  // changes.
  const { height } = useWindowDimensions()
  // At a new day a completed card has to become an open one again, although nothing in the store
  // need have changed.
  useMidnight()
  return (
    <>
      <StreakScenery height={height / 5} />
      <View style={styles.title}>
        <TextVariants.TitleLarge role="heading" text={i18n.t('STREAKS_MAIN_TITLE_V2')} />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {streakStore.streaks.map(streak => {
          // Chosen for each streak in turn, so open and completed ones stay mixed in the store's
          // order.
          const Card = hasCompletedTodaysTask(streak) ? StreakCompletedCard : StreakCard
          // May find nothing if the game isn't installed; the streak still gets its card.
          const app = installedAppsStore.findInstalledAppWithAppId(streak.appId)
          return <Card key={streak.appId} streak={streak} app={app} />
        })}
        {streakStore.getRecommendedAppsToShow(offerWallStore.allApps).map((app, index) => (
          <OfferwallAppCard key={app.packageName} app={app} index={index} />
        ))}
      </ScrollView>
    </>
  )
})

const { sizes } = appTheme

const styles = StyleSheet.create({
  title: { padding: sizes.spacing4 },
  list: { gap: sizes.spacing3, paddingHorizontal: sizes.spacing4, paddingBottom: sizes.spacing8 },
})
