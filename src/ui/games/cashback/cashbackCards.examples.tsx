import { runInAction } from 'mobx'
import { Prepared } from '@/testing/Prepared'
import { makePartnerApp } from '@/testing/records'
import { IAPCard } from './IAPCard'
import { IAPCardExpGameDetails } from './IAPCardExpGameDetails'

const game = (pending: number, completed: number) =>
  makePartnerApp({
    eventConfigs: {
      inAppPurchaseRewardConfig: {
        exchangeRate: 1000,
        maxLimitPerCampaignCoins: 50_000,
        pendingRewards: { totalCoins: pending },
        completedRewards: { totalCoins: completed },
      },
    },
  })

const cards = (pending: number, completed: number) => () => (
  <Prepared
    prepare={({ exchangeRateStore }) =>
      runInAction(() => {
        exchangeRateStore.exchangeRate = { rate: 0.0001, currency: 'USD' }
        exchangeRateStore.hasLoaded = true
      })
    }
  >
    <IAPCardExpGameDetails app={game(pending, completed)} />
    <IAPCard
      app={game(pending, completed)}
      isIAPQuestEnabled
      isPayoutLocked={false}
      onPressHowItWorks={() => undefined}
    />
  </Prepared>
)

export const examples = {
  'Nothing bought': cards(0, 0),
  'On its way': cards(5000, 0),
  'Paid, and more on its way': cards(5000, 25_000),
  Paid: cards(0, 25_000),
  'All paid': cards(0, 60_000),
}
