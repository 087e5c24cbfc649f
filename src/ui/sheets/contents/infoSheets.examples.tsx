import { runInAction } from 'mobx'
import { i18n } from '@/core/i18n/i18n'
import type { AdvancePlusEvent } from '@/core/partnerApp'
import { InSheet } from '@/testing/InSheet'
import { makePartnerApp, makePayoutOption } from '@/testing/records'
import { AdvancePlusBonusTaskInfoBottomsheet } from './AdvancePlusBonusTaskInfoBottomsheet'
import { ClaimedCoinsInfoBottomsheet } from './ClaimedCoinsInfoBottomsheet'
import { IAPArrivedBottomSheet } from './IAPArrivedBottomSheet'
import { IAPDetailsBottomsheet } from './IAPDetailsBottomsheet'
import { InsufficientCoinsBottomSheet } from './InsufficientCoinsBottomSheet'
import { UsagePermissionBottomSheet } from './UsagePermissionBottomSheet'

const task = { description: 'reach level 20', coins: 500, isBoostedEventExpired: false } as AdvancePlusEvent
const bonus = { event: task, timeLeftInS: 90_061, rewardAmount: 12_000, isActiveTask: true, isAppInstalled: true }
const game = makePartnerApp({
  eventConfigs: { inAppPurchaseRewardConfig: { exchangeRate: 1200, maxLimitPerCampaignCoins: 50_000 } },
})

export const examples = {
  'Claimed coins': () => (
    <InSheet payload={{ coins: 1500 }}>
      <ClaimedCoinsInfoBottomsheet />
    </InSheet>
  ),
  'Bonus of a task': () => (
    <InSheet payload={{ boostedTask: bonus }}>
      <AdvancePlusBonusTaskInfoBottomsheet />
    </InSheet>
  ),
  'Usage permission': () => (
    <InSheet
      prepare={({ usageStore }) =>
        usageStore.setUsagePermissionBottomSheetProps({
          ...usageStore.usagePermissionBottomSheetProps,
          headline: i18n.t('USAGE_PERMISSION_BS_TITLE'),
          description: i18n.t('USAGE_PERMISSION_BS_DESC', { currency: 'Coins', appName: 'Fernplay' }),
        })
      }
    >
      <UsagePermissionBottomSheet />
    </InSheet>
  ),
  'Cashback of a game': () => (
    <InSheet prepare={({ appDetailsScreenStore }) => appDetailsScreenStore.onAppDetailClick(game)}>
      <IAPDetailsBottomsheet />
    </InSheet>
  ),
  'Cashback arrived': () => (
    <InSheet
      prepare={({ iapStore }) =>
        runInAction(() => {
          iapStore.messages = [{ type: 'IAP', amount: 12_500 }]
        })
      }
    >
      <IAPArrivedBottomSheet />
    </InSheet>
  ),
  'Too few coins': () => (
    <InSheet
      prepare={({ corePayoutStore }) =>
        corePayoutStore.setPayoutOption(
          makePayoutOption({ cta: 'Get 10 % off', voucherTos: 'Valid for new customers. '.repeat(20) }),
        )
      }
    >
      <InsufficientCoinsBottomSheet />
    </InSheet>
  ),
}
