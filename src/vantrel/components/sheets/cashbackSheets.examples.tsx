import { runInAction } from 'mobx'
import { InSheet } from '@/testing/InSheet'
import { makePartnerApp } from '@/testing/records'
import { VXIAPArrivedBottomSheet } from './VXIAPArrivedBottomSheet'
import { VXIAPDetailsBottomsheet } from './VXIAPDetailsBottomsheet'

const game = makePartnerApp({
  eventConfigs: { inAppPurchaseRewardConfig: { exchangeRate: 50, maxLimitPerCampaignCoins: 5000 } },
})

export const examples = {
  'What purchases pay back': () => (
    <InSheet prepare={({ appDetailsScreenStore }) => appDetailsScreenStore.onAppDetailClick(game)}>
      <VXIAPDetailsBottomsheet />
    </InSheet>
  ),
  'Cashback has come': () => (
    <InSheet
      prepare={({ iapStore }) =>
        runInAction(() => {
          iapStore.messages = [{ type: 'IAP', amount: 12_500 }]
        })
      }
    >
      <VXIAPArrivedBottomSheet />
    </InSheet>
  ),
}
