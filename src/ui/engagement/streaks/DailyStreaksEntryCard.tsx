import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { Pictures } from '@/ui/kit'
import { getMidnight } from '@/util/dates'
import { getTodaysRewardFromAllStreaks } from '@/util/engagement/streaks'
import { getCoinName } from '@/util/payout/coinValue'
import { Countdown } from '../extrarewards/Countdown'
import { EntryCard } from '../extrarewards/EntryCard'

/** What today's open streak tasks pay, and how long they can be done. */
export const DailyStreaksEntryCard = observer(() => {
  const { streakStore, loggingStore } = useDependencies()
  const { initStreaks, openStreaks } = useStreaks()
  const navigation = useNavigation()
  const { streaks, hasLoadedStreaksThisSession: hasLoaded, isStreaksUnlocked } = streakStore
  useAppState({ onStart: initStreaks })
  useEffect(() => {
    if (isStreaksUnlocked) loggingStore.logPushwooshEvent('streaks_unlocked')
  }, [isStreaksUnlocked, loggingStore])

  const coins = String(getTodaysRewardFromAllStreaks(streaks))
  const isCompleted = hasLoaded && streakStore.hasCompletedAllTasks
  return (
    <EntryCard
      decorationColor={appTheme.colors.customYellow}
      icon={Pictures.streaks}
      header={<Countdown target={getMidnight} backgroundColor="custom-yellow" textColor="on-custom-yellow" />}
      showEvent={QVEvents.EXTRA_REWARDS_STREAKS_CARD_SHOW}
      title={i18n.t('DAILY_STREAKS')}
      description={i18n.t(
        isCompleted ? 'STREAKS_ENTRY_DESC_COMPLETED' : 'STREAKS_ENTRY_DESC_DEFAULT',
        hasLoaded ? { coins, coinname: getCoinName() } : { coins: '', coinname: '...' },
      )}
      isAboutCoins
      button={{
        text: i18n.t(isCompleted ? 'KEEP_PLAYING' : 'STREAKS_ENTRY_BUTTON_DEFAULT', { coins }),
        showEvent: QVEvents.EXTRA_REWARDS_STREAKS_NAVIGATE_TO_BUTTON_ENABLED_SHOW,
        clickEvent: QVEvents.EXTRA_REWARDS_STREAKS_NAVIGATE_TO_BUTTON_CLICK,
        onPress: () => openStreaks(navigation),
      }}
    />
  )
})
