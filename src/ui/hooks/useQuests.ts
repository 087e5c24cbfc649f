/*
 * Wraps the quest store so that loading and opening do nothing while the experiment is off. The
 * flag is read at each call, not once per drawing.
 */
import type { NavigationProp } from '@react-navigation/native'
import { QUESTS_ENABLED } from '@/core/experiments'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { useDependencies } from './useDependencies'

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>

/** The daily quests, for those users who take part in their experiment. */
export function useQuests() {
  const { questStore, featureFlagStore } = useDependencies()
  const isEnabled = () => featureFlagStore.is(QUESTS_ENABLED)

  const ensureQuestsLoaded = () => {
    // Several callers share this function, so a load that is running or done must not start again.
    if (isEnabled() && !questStore.hasLoadedQuests && !questStore.isLoading) questStore.loadQuest()
  }

  return {
    isInitialized: () => isEnabled() && questStore.hasLoadedQuests,
    ensureQuestsLoaded,
    initQuests: ensureQuestsLoaded,
    openQuests(navigation: Navigation, questId?: string) {
      if (!isEnabled()) return
      if (questId) questStore.onClosedTaskCompletionBottomSheet(questId)
      // Until the tutorial has been shown it comes first, and it gets the same questId.
      navigation.navigate(questStore.hasShownTutorialScreen ? ScreenNames.QUESTS : ScreenNames.QUESTS_TUTORIAL, {
        questId,
      })
    },
    onForeground: ensureQuestsLoaded,
    onBackground: () => questStore.resetLoadingState(),
  }
}
