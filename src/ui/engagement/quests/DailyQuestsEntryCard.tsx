/*
 * Sums up the day's quests on one card: a tag counts those that are done, the description tells of
 * the coins, and the button opens the quests. What it shows is read from questStore at each
 * render, and as an observer it follows the store's changes. It asks for a load on its start and
 * again when the app returns to the foreground.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useQuests } from '@/ui/hooks/useQuests'
import { Pictures } from '@/ui/kit'
import { getTodaysRewardFromAllQuests } from '@/util/engagement/quests'
import { getCoinName } from '@/util/payout/coinValue'
import { CardTag } from '../extrarewards/CardTag'
import { EntryCard } from '../extrarewards/EntryCard'

/** How far the user has come with the day's quests, and what the others still pay. */
export const DailyQuestsEntryCard = observer(() => {
  const { questStore } = useDependencies()
  const { openQuests } = useQuests()
  const navigation = useNavigation()
  const load = () => questStore.loadQuest()
  useAppState({ onStart: load, onForeground: load })

  const { quests, hasShownTutorialScreen, hasCompletedAllTasks } = questStore
  // Before the tutorial has been seen both flags are false, even with all quests done: the card
  // then has the description for open quests but the button for completed ones.
  const isCompleted = hasShownTutorialScreen && hasCompletedAllTasks
  const isActive = hasShownTutorialScreen && !hasCompletedAllTasks
  // One of three done gives "1/3"; as long as there are no quests it reads "0/0".
  const progress = `${quests.filter(({ completed }) => completed).length}/${quests.length}`

  return (
    <EntryCard
      decorationColor={appTheme.colors.promo2}
      icon={Pictures.bullseye}
      header={<CardTag text={progress} backgroundColor="promo2" textColor="primary-surface" />}
      showEvent={QVEvents.EXTRA_REWARDS_QUESTS_CARD_SHOW}
      title={i18n.t('DAILY_QUESTS')}
      description={i18n.t(isCompleted ? 'DAILY_QUESTS_CARD_DESC_COMPLETED' : 'DAILY_QUESTS_CARD_DESC_UNLOCKED', {
        coins: getTodaysRewardFromAllQuests(quests),
        coinname: getCoinName(),
      })}
      button={{
        text: i18n.t(isActive ? 'DAILY_QUESTS_CARD_BUTTON_ACTIVE' : 'DAILY_QUESTS_CARD_BUTTON_COMPLETED_OR_UNLOCKED'),
        showEvent: QVEvents.EXTRA_REWARDS_QUESTS_NAVIGATE_TO_BUTTON_SHOW,
        clickEvent: QVEvents.EXTRA_REWARDS_QUESTS_NAVIGATE_TO_BUTTON_CLICK,
        onPress: () => openQuests(navigation),
      }}
    />
  )
})
