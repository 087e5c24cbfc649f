/*
 * Shows the three entry cards side by side, on stores that are filled beforehand with streaks,
 * quests and coins.
 */
import { runInAction } from 'mobx'
import { fillStreaks } from '@/testing/fillStreaks'
import { Prepared } from '@/testing/Prepared'
import type { Dependencies } from '@/ui/hooks/useDependencies'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { DailyQuestsEntryCard } from '../quests/DailyQuestsEntryCard'
import { AffiliateExtraRewardCard } from '../referral/AffiliateExtraRewardCard'
import { DailyStreaksEntryCard } from '../streaks/DailyStreaksEntryCard'
import { ExtraRewardList } from './ExtraRewardList'

function showQuests({ questStore, installedAppsStore }: Dependencies) {
  const [done, open] = dummyQuests()
  questStore.setStateAtOnce(true, [{ ...done, completed: true }, open], [])
  // DailyQuestsEntryCard asks for a load by itself when it starts. These fields describe one that
  // has just taken place: cached now, with the present number of installed apps.
  runInAction(() => {
    questStore.shownTutorialScreen = true
    questStore.questsCachedAt = Date.now()
    questStore.lastInstalledAppsCount = installedAppsStore.installedApps.length
    // Reaches questLoad by a string, past TypeScript's check of access, so the compiler won't
    // notice if that member is renamed.
    Reflect.get(questStore, 'questLoad').setHasLoaded(true)
  })
}

export const examples = {
  'All in a row': () => (
    <Prepared
      prepare={stores => {
        fillStreaks()
        showQuests(stores)
        runInAction(() => {
          stores.affiliateStore.coins = '500'
        })
      }}
    >
      <ExtraRewardList>
        <DailyStreaksEntryCard />
        <DailyQuestsEntryCard />
        <AffiliateExtraRewardCard />
      </ExtraRewardList>
    </Prepared>
  ),
}
