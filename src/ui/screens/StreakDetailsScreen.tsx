/*
 * Finds a streak in the streak store by the app id in the route's params and shows one of three
 * states: a spinner until streaks have loaded once, the streak itself, or an error with a way back
 * to the list. StreakContent looks up the installed app, passes it on with the streak, and picks
 * the card for today. The screen and StreakContent are both observers, so they follow the stores
 * while open.
 */
import warning from '@iconify-icons/ph/warning-circle-fill'
import { type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { StreakAppDisplay } from '@/ui/engagement/streaks/details/StreakAppDisplay'
import { StreakRewardBar } from '@/ui/engagement/streaks/details/StreakRewardBar'
import { StreakProgressCard, StreakTaskCompletedCard } from '@/ui/engagement/streaks/details/todaysTaskCards'
import { StreakCalendar } from '@/ui/engagement/streaks/StreakCalendar'
import { StreaksPage } from '@/ui/engagement/streaks/StreaksPage'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { ButtonVariants, CoinCounterVariants, Icon, LoadingSpinner, TextVariants } from '@/ui/kit'
import { hasCompletedTodaysTask } from '@/util/engagement/streaks'
import { ScreenNames } from '@/util/navigation/ScreenNames'

interface Params extends ParamListBase {
  /**
   * The params as a whole may be missing too, so the page can be opened without any.
   */
  Streak: { streakAppId?: string } | undefined
}

/** One streak: what to do today, and all of its days. */
export const StreakDetailsScreen = observer(() => {
  const { streakStore, installedAppsStore } = useDependencies()
  // Missing params and a missing id both end in the default, so the lookup gets a string in either
  // case.
  const { streakAppId = '' } = useRoute<RouteProp<Params, 'Streak'>>().params ?? {}
  const navigation = useNavigation()
  // Names the list as its target instead of going one step back, so the way out is the same
  // however the page was reached.
  const openList = () => navigation.navigate(ScreenNames.STREAKS_STACK, { screen: ScreenNames.STREAKS_MAIN })

  const streak = streakStore.getStreakForApp(streakAppId)
  // A streak that the store already holds is shown even before the first load has ended. After
  // that load a missing one counts as not found, and the error takes the spinner's place.
  const isLoading = !streak && !streakStore.hasLoadedStreaksOnce
  // Undefined without a streak, and also when its game isn't among the installed ones; once
  // loading is over, the title is then blank.
  const name = streak && installedAppsStore.findInstalledAppWithAppId(streak.appId)?.name
  return (
    <StreaksPage
      title={isLoading ? i18n.t('STREAKS_DETAILS_TITLE') : (name ?? '')}
      Counter={isLoading ? CoinCounterVariants.Outlined : undefined}
      onBack={openList}
    >
      {isLoading && <LoadingSpinner />}
      {streak && <StreakContent streak={streak} />}
      {!streak && !isLoading && <StreakNotFound onBack={openList} />}
    </StreaksPage>
  )
})

/**
 * The streak is given, but its app may not be found: the display and the card are rendered all the
 * same, with no app.
 */
const StreakContent = observer(({ streak }: { streak: Streak }) => {
  const { installedAppsStore } = useDependencies()
  const app = installedAppsStore.findInstalledAppWithAppId(streak.appId)
  // Whether today's task is done depends on the date as well as on the store, so a change of day
  // needs a render that no store change would cause.
  useMidnight()
  // This picks a component, not an element. When the task gets completed the type changes, so
  // React unmounts the one card and mounts the other with fresh state.
  const TaskCard = hasCompletedTodaysTask(streak) ? StreakTaskCompletedCard : StreakProgressCard
  return (
    <View style={styles.content}>
      <StreakAppDisplay app={app} style={styles.app} />
      <StreakRewardBar streak={streak} />
      <ScrollView contentContainerStyle={styles.days}>
        <View style={[styles.half, styles.task]}>
          <TaskCard streak={streak} app={app} />
        </View>
        <StreakCalendar streak={streak} style={styles.half} />
      </ScrollView>
    </View>
  )
})

/**
 * Stands for an id that matches no streak after loading. Its button runs the same function as the
 * arrow of the page.
 */
const StreakNotFound = ({ onBack }: { onBack: () => void }) => (
  <View style={styles.error}>
    <Icon image={warning} size={72} color={colors.error} />
    <TextVariants.TitleLarge text={i18n.t('OOOPS')} />
    <TextVariants.BodyMedium text={i18n.t('STREAKS_DETAILS_ERROR_TEXT')} style={{ textAlign: 'center' }} />
    <View style={styles.button}>
      <ButtonVariants.FilledErrorButton
        text={i18n.t('BACK')}
        textVariant="titleMedium"
        showEvent={QVEvents.STREAKS_DETAILS_ERROR_BACK_BUTTON_SHOW}
        clickEvent={QVEvents.STREAKS_DETAILS_ERROR_BACK_BUTTON_CLICK}
        onPress={onBack}
      />
    </View>
  </View>
)

const { colors, sizes } = appTheme

/**
 * Growing shares out only the height that is left over: with 100 points to spare, each half gets
 * 50 on top of what its own content needs.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  app: { height: '22%' },
  // On a small phone the two halves are higher than the screen, and scroll.
  days: { flexGrow: 1, gap: sizes.spacing4, paddingVertical: sizes.spacing4 },
  half: { flexGrow: 1, justifyContent: 'center' },
  task: { paddingHorizontal: sizes.spacing4 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: sizes.spacing3, padding: sizes.spacing8 },
  button: { width: '100%', marginTop: sizes.spacing4 },
})
