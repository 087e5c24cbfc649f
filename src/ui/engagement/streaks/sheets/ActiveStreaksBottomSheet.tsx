/*
 * Lists the user's running streaks, one row each, and after them the recommended games in the same
 * bordered box. StreaksFrame works out the recommended games and hands the same array to the
 * children function and to buttonText, so list and button label can't disagree. The children
 * function runs within StreaksFrame's own render, and that is an observer too, so the streaks and
 * installed games read there are tracked by the frame.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { Streak } from '@/core/engagement'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Spacer, TextVariants } from '@/ui/kit'
import { getTodaysTask } from '@/util/engagement/streaks'
import { getCoinName } from '@/util/payout/coinValue'
import { StreaksFrame } from './StreaksFrame'
import { OfferwallAppCard, StreakCompletedCard, StreakInProgressCard, StreakReadyCard } from './streakRows'

const { colors, sizes } = appTheme

/**
 * Zero progress is tested before completion, so the order decides: 0 of 300 gives the ready card,
 * 120 of 300 the one in progress, and a completed task with progress above zero the completed one.
 * A streak without a task for today also gets the card in progress.
 */
function chooseCard(streak: Streak) {
  const task = getTodaysTask(streak)
  if (task && task.progress.progress <= 0) return StreakReadyCard
  return task?.completed ? StreakCompletedCard : StreakInProgressCard
}

/** How the user's streaks stand today, and which games there are for more. */
export const ActiveStreaksBottomSheet = observer(() => {
  const { streakStore, installedAppsStore } = useDependencies()
  const coinname = getCoinName()
  return (
    <StreaksFrame
      showEvent={QVEvents.ACTIVE_STREAKS_BOTTOMSHEET_SHOW}
      closingLines={[
        i18n.t('STREAKS_ACTIVE_STREAKS_BOTTOMSHEET_DESC_2', { coinname }),
        i18n.t('STREAKS_ACTIVE_STREAKS_BOTTOMSHEET_DESC_3', { coinname }),
      ]}
      buttonText={({ length }) => i18n.t(streakStore.hasCompletedAllTasks && length === 0 ? 'GREAT' : 'KEEP_PLAYING')}
    >
      {recommended => (
        <>
          <TextVariants.TitleMedium role="heading" text={i18n.t('STREAKS_ACTIVE_STREAKS_BOTTOMSHEET_TITLE')} />
          <TextVariants.BodyMedium
            text={i18n.t('STREAKS_ACTIVE_STREAKS_BOTTOMSHEET_DESC_1', { coinname })}
            style={{ textAlign: 'center' }}
          />
          <Spacer size={sizes.spacing4} />
          <View style={styles.list}>
            {streakStore.streaks.map(streak => {
              // The capital matters: JSX takes a lower-case tag for a built-in element, not for
              // this variable.
              const Card = chooseCard(streak)
              // The rows accept an undefined app and shimmer in place of its icon, so a streak
              // keeps its place in the list without its game.
              const app = installedAppsStore.findInstalledAppWithAppId(streak.appId)
              return <Card key={streak.appId} streak={streak} app={app} />
            })}
            {recommended.map(app => (
              <OfferwallAppCard key={app.packageName} app={app} />
            ))}
          </View>
        </>
      )}
    </StreaksFrame>
  )
})

const styles = StyleSheet.create({
  list: {
    width: '100%',
    gap: sizes.spacing3,
    padding: sizes.spacing3,
    borderWidth: 1,
    borderColor: colors.secondaryContainer,
    borderRadius: sizes.radius3,
  },
})
