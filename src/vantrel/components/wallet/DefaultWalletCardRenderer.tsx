/*
 * Picks the card for one wallet entry through a chain of checks in which the first match wins, so
 * their order matters. Coupons and deals come first, then bookings with a fixed title, payouts
 * with a logo, games and purchases; what matches nothing gets the general card. It is called as a
 * plain function and uses no hooks, so callers may use it in a loop.
 */
import type { WalletEntriesData } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { WalletEntryType as Type } from '@/core/walletEntries'
import { Icon, Pictures } from '@/ui/kit'
import { FallbackWalletCard } from '@/ui/payout/wallet/FallbackWalletCard'
import { ICON } from '@/ui/payout/wallet/WalletCard'
import { PayoutType } from '@/util/payout/payoutTypes'
import { isCouponWalletEntry, isDealWalletEntry, isIAPWalletEntry } from '@/util/walletEntryKinds'
import { getIconAddress } from '../../domain/rules/getIconAddress'
import { ALIGNED_ROW } from './EntryCard'
import {
  FernplayCreditWalletEntryCard,
  FernplayGameBonusWalletEntryCard,
  FernplayGameWalletEntryCardGreen,
  FernplayGameWalletEntryCardPurple,
  FernplayPayoutWalletEntryCard,
  FernplayWelcomeBonusWalletEntryCard,
} from './entryCards'
import { FernplayCouponWalletEntryCard } from './FernplayCouponWalletEntryCard'

const CREDITS: (string | undefined)[] = [Type.MANUAL, Type.DEPOSIT_CLAIM, Type.AFFILIATE_DEPOSIT_CLAIM, Type.TRANSFER]
/**
 * Typed to admit undefined, so that includes can be asked about a type that may be missing.
 */
const PAYPAL: (string | undefined)[] = [PayoutType.PAYPAL, PayoutType.HYPERWALLET_PAYPAL]

/** The card of an entry, by what it was booked for. */
export function DefaultWalletCardRenderer(entry: WalletEntriesData) {
  const { type, extra } = entry
  const { amount } = entry.value
  // Comes before any look at the type: a manual booking that carries a voucher code is drawn as a
  // voucher, not as a credit.
  if (isCouponWalletEntry(entry) || isDealWalletEntry(entry)) return <FernplayCouponWalletEntryCard entry={entry} />
  if (type === Type.WELCOME_BONUS) {
    return <FernplayWelcomeBonusWalletEntryCard title={i18n.t('WELCOME_BONUS')} amount={amount} />
  }
  if (CREDITS.includes(type)) {
    return <FernplayCreditWalletEntryCard title={i18n.t('WALLET_MANUAL_DEPOSIT')} amount={amount} />
  }

  const { category, option } = extra?.option ?? {}
  const isPaypal = type === Type.PAYOUT && PAYPAL.includes(option?.id?.type)
  // The name is compared in lower case, so "AMAZON us" matches too; without a name this is
  // undefined and counts as no.
  const isAmazon =
    (type === Type.PAYOUT || type === Type.VOUCHER_SPONSORED) && category?.name?.toLowerCase().includes('amazon')
  if (isPaypal || isAmazon) {
    // The logo card has nothing to show without a picture, so the general card steps in.
    if (!option?.imagePath) return <FallbackWalletCard item={entry} style={ALIGNED_ROW} />
    return (
      <FernplayPayoutWalletEntryCard
        title={category?.name || i18n.t('PAYOUT_PAYPAL_DIALOG_HEADER')}
        amount={amount}
        icon={{ uri: option.imagePath }}
      />
    )
  }

  // Empty strings are passed over as well as missing fields, so the title has text as long as the
  // last translation does.
  const title =
    extra?.name || extra?.appName || extra?.campaignName || category?.name || i18n.t('WALLET_MONETIZATION_COINS')
  const game = { title, amount, icon: extra?.appIcon && getIconAddress(extra.appIcon) }
  // Stands before the playtime checks, which would otherwise take such entries and drop the
  // subtitle.
  if (extra?.payoutBonus) {
    return <FernplayGameBonusWalletEntryCard {...game} subtitle={i18n.t('BONUS_EVENT_AVAILABLE')} />
  }
  if (type === Type.ADJOE_ADVANCED || type === Type.ADJOE_PLAYTIME) {
    // Turns the order of the title round: the game's name goes before the entry's own.
    return <FernplayGameWalletEntryCardGreen {...game} title={extra?.appName || title} />
  }
  if (type === Type.QUORVANE_PLAYTIME) return <FernplayGameWalletEntryCardPurple {...game} />
  if (isIAPWalletEntry(entry)) {
    return <FernplayGameWalletEntryCardGreen {...PURCHASE} title={i18n.t('IAP_WALLET_TITLE')} amount={amount} />
  }
  return <FallbackWalletCard item={entry} style={ALIGNED_ROW} />
}

/**
 * Declared below its use, which works because it is read only when a card is drawn, after the
 * module has loaded.
 */
const PURCHASE = {
  icon: <Icon image={Pictures.gem} size={ICON} />,
  iconContainerStyle: { backgroundColor: appTheme.colors.secondary10 },
}
