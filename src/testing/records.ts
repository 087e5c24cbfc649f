import type { ProfileData, WalletEntriesData } from '@/core/backendRecords'
import { type AdvancePlusEvent, CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import { settings } from '@/core/settings'
import { WalletEntryType } from '@/core/walletEntries'
import { coverOf, iconOf, SIMULATED_APPS } from '@/platform/simulated/games'

// Records for tests and examples: say what matters there, the rest is as usual.

const [game] = SIMULATED_APPS

/** A playtime game that isn't installed. */
export function makePartnerApp(changes: Partial<PartnerApp> = {}): PartnerApp {
  const { packageName = game.packageName } = changes
  return {
    packageName,
    campaignUUID: `campaign-${packageName}`,
    name: game.name,
    iconUrl: iconOf(game),
    campaignType: CAMPAIGN_TYPE_PLAYTIME,
    landscapeImageUrl: coverOf(game),
    videoUrl: '',
    rewardConfig: [],
    advanceTotalLimit: 0,
    inAppPurchaseEnabled: false,
    postbackDuration: 90,
    installDate: '',
    ...changes,
  }
}

/** A task that pays 200 coins and has no bonus. */
export const makeAdvancePlusEvent = (changes: Partial<AdvancePlusEvent> = {}): AdvancePlusEvent => ({
  description: 'Reach level 5',
  coins: 200,
  timedCoins: 0,
  timedCoinsDurationInMin: 0,
  isBoostedEvent: false,
  isBoostedEventExpired: false,
  ...changes,
})

/** Ten coins for playing a partner game. */
export const makeWalletEntry = (changes: Partial<WalletEntriesData> = {}): WalletEntriesData => ({
  type: WalletEntryType.ADJOE_PLAYTIME,
  createdOn: '2024-05-01T10:00:00Z',
  elementCount: 1,
  value: { amount: 10, currency: 'coins' },
  extra: null,
  ...changes,
})

/** Five dollars by PayPal for 5,000 coins. */
export const makePayoutOption = (changes: Partial<PayoutOption> = {}): PayoutOption => ({
  id: 1,
  type: 'paypal',
  name: 'PayPal',
  payout: { amount: 5, currency: 'USD' },
  units: 5000,
  ...changes,
})

/** Where `makePayoutOption` comes from. */
export const makePayoutCategory = (changes: Partial<PayoutCategory> = {}): PayoutCategory => ({
  id: 1,
  name: 'PayPal',
  imagePath: `${settings.API_URL}/pictures/paypal.webp`,
  description: '',
  optionType: 'paypal',
  provider: 'PayPal',
  merchantTypes: [],
  promotionImagePath: '',
  ...changes,
})

/** An anonymous user who has told nothing yet. */
export const makeProfile = (changes: Partial<ProfileData> = {}): ProfileData => ({
  birthDate: null,
  fraudStatus: 0,
  countryIso: 'DE',
  email: '',
  offerwalls: null,
  ...changes,
})
