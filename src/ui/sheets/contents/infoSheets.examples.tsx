/*
 * Shows the sheets that inform about coins, bonuses, permissions and cashback, each with the data
 * it needs. Some get it as payload, the others from stores that a prepare function fills. The game
 * and its bonus are made once, as the module loads, and are shared from then on.
 */
import { i18n } from '@/core/i18n/i18n'
import { InSheet } from '@/testing/InSheet'
import { findPartnerGame, installedFor, receiveCashback, selectCashbackGame } from '@/testing/partnerGames'
import { makePayoutCategory, makePayoutOption } from '@/testing/records'
import { getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { AdvancePlusBonusTaskInfoBottomsheet } from './AdvancePlusBonusTaskInfoBottomsheet'
import { ClaimedCoinsInfoBottomsheet } from './ClaimedCoinsInfoBottomsheet'
import { IAPArrivedBottomSheet } from './IAPArrivedBottomSheet'
import { IAPDetailsBottomsheet } from './IAPDetailsBottomsheet'
import { InsufficientCoinsBottomSheet } from './InsufficientCoinsBottomSheet'
import { UsagePermissionBottomSheet } from './UsagePermissionBottomSheet'

const dragon = findPartnerGame('Dragon & Dough', installedFor(0))
/**
 * Takes the first bonus event of the game. There has to be one, as the next line reads its coins
 * at once and would throw while the module loads.
 */
const [event] = getDerivedAdvancePlusEvents(dragon).bonusEvents
/**
 * The time left is in seconds: 20,000 are 5 hours, 33 minutes and 20 seconds.
 */
const bonus = { event, timeLeftInS: 20_000, rewardAmount: event.timedCoins, isActiveTask: true, isAppInstalled: true }

/**
 * For the usage permission only the headline and the description are replaced; spreading the
 * present props first keeps the analytics events that the sheet also reads.
 */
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
    <InSheet prepare={selectCashbackGame}>
      <IAPDetailsBottomsheet />
    </InSheet>
  ),
  'Cashback arrived': () => (
    <InSheet prepare={receiveCashback}>
      <IAPArrivedBottomSheet />
    </InSheet>
  ),
  'Too few coins': () => (
    <InSheet
      prepare={({ corePayoutStore }) => {
        corePayoutStore.setCategory(makePayoutCategory())
        // The terms are one sentence repeated to 500 characters, which shows how the sheet copes
        // with a long text.
        corePayoutStore.setPayoutOption(
          makePayoutOption({ cta: 'Get 10 % off', voucherTos: 'Valid for new customers. '.repeat(20) }),
        )
      }}
    >
      <InsufficientCoinsBottomSheet />
    </InSheet>
  ),
}
