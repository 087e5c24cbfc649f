/*
 * Shows the wallet cards for comparison: one fallback card for each entry type, the voucher cards,
 * and the cashback and address cards. The builders at the top make the extras that go into the
 * entries. The pending cashback entry has its `processedAt` 5_400_000 ms ahead, so it is drawn
 * with an hour and a half to go.
 */
import { View } from 'react-native'
import type { WalletEntriesData } from '@/core/backendRecords'
import { settings } from '@/core/settings'
import { WalletEntryType } from '@/core/walletEntries'
import { makePartnerApp, makeWalletEntry } from '@/testing/records'
import { CouponAndDealWalletEntry } from './CouponAndDealWalletEntry'
import { EmailCollectorWalletCard } from './EmailCollectorWalletCard'
import { FallbackWalletCard } from './FallbackWalletCard'
import { IAPWalletEntryCard } from './IAPWalletEntryCard'

const { name, iconUrl } = makePartnerApp()
const game = { appName: name, appIcon: iconUrl }
const payout = { amount: 5, currency: 'USD' }

/**
 * `logo` serves as the category's name and as the file name of both pictures, while `type` goes
 * into the option's id.
 */
const paidBy = (logo: string, type = 'paypal') =>
  ({
    payout,
    option: {
      category: { name: logo, imagePath: `${settings.API_URL}/pictures/${logo}.webp` },
      option: { id: { id: 1, type }, imagePath: `${settings.API_URL}/pictures/${logo}.webp` },
    },
  }) as WalletEntriesData['extra']

/** What an entry of each kind needs besides its kind. */
const EXTRAS: Partial<Record<string, WalletEntriesData['extra']>> = {
  [WalletEntryType.ADJOE_PLAYTIME]: game,
  [WalletEntryType.PAYOUT]: paidBy('paypal'),
  [WalletEntryType.ZBD]: paidBy('zbd'),
  [WalletEntryType.COINBASE]: paidBy('coinbase', 'coinbase'),
  [WalletEntryType.REVOLUT]: paidBy('revolut', 'revolut'),
  [WalletEntryType.VOUCHER_SPONSORED]: paidBy('amazon', 'voucherSponsored'),
}
/**
 * Has no code of its own, so the examples can add a short one, a long one or none.
 */
const coupon = { ...paidBy('amazon', 'voucherSponsored'), affiliateLink: 'https://shop.example' }
const makeVoucher = (changes: Partial<WalletEntriesData>) =>
  makeWalletEntry({ type: WalletEntryType.VOUCHER_SPONSORED, ...changes })

/**
 * A type missing from `EXTRAS` gets null, so a type added to the enum appears here by itself, just
 * without an extra.
 */
export const examples = {
  'Each kind': () => (
    <View style={{ gap: 8 }}>
      {Object.values(WalletEntryType).map(type => (
        <FallbackWalletCard key={type} item={makeWalletEntry({ type, extra: EXTRAS[type] ?? null })} />
      ))}
    </View>
  ),
  // The long code comes with a negative five-digit amount, so both have to find room on the same
  // card.
  Vouchers: () => (
    <View style={{ gap: 8 }}>
      <CouponAndDealWalletEntry entry={makeVoucher({ extra: { ...coupon, code: 'FERN-2026' } })} />
      <CouponAndDealWalletEntry
        entry={makeVoucher({
          value: { amount: -25_000, currency: '' },
          extra: { ...coupon, code: 'A-VERY-LONG-CODE-1234-5678' },
        })}
      />
      <CouponAndDealWalletEntry entry={makeVoucher({ extra: coupon })} />
    </View>
  ),
  'Cashback and address': () => (
    <View style={{ gap: 8 }}>
      <IAPWalletEntryCard
        entry={{ ...makeWalletEntry({ extra: game }), status: 'pending', processedAt: Date.now() + 5_400_000 }}
      />
      <IAPWalletEntryCard entry={makeWalletEntry({ extra: game })} />
      <EmailCollectorWalletCard item={makeWalletEntry()} />
    </View>
  ),
}
