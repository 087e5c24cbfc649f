/*
 * Shows the wallet's cards side by side. The first group sends made-up entries through the same
 * renderer as the history, so it shows which card each kind really gets. The second draws cards
 * directly, among them the title and highlighted cards, which that renderer does not choose.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import type { WalletEntriesData } from '@/core/backendRecords'
import { settings } from '@/core/settings'
import { WalletEntryType as Type } from '@/core/walletEntries'
import { iconOf, SIMULATED_APPS } from '@/platform/simulated/games'
import { makePartnerApp, makeWalletEntry } from '@/testing/records'
import { DefaultWalletCardRenderer } from './DefaultWalletCardRenderer'
import {
  FernplayAmazonWalletEntryCard,
  FernplayPaypalWalletEntryCard,
  FernplayTitleWalletEntryCard,
} from './entryCards'
import { FernplayHighlightedWalletEntryCard } from './FernplayHighlightedWalletEntryCard'

const { name: appName = '', iconUrl: appIcon } = makePartnerApp()
/**
 * An app without a campaign stands for a game of the user's own; should there be none, the first
 * app of the list is taken.
 */
const ownGame = SIMULATED_APPS.find(({ campaign }) => !campaign) ?? SIMULATED_APPS[0]
const picture = (name: string) => `${settings.API_URL}/pictures/${name}.webp`

/**
 * Holds just the fields that the cards read, hence the cast.
 */
const shop = {
  option: { category: { name: 'amazon' }, option: { imagePath: picture('amazon-card') } },
} as WalletEntriesData['extra']
/**
 * The given fields are laid over the shop's, so a call names only its code or link. The amount is
 * negative because a voucher takes coins out of the wallet.
 */
const voucher = (extra: WalletEntriesData['extra']) =>
  makeWalletEntry({
    type: Type.VOUCHER_SPONSORED,
    value: { amount: -10_000, currency: 'coins' },
    extra: { ...shop, ...extra },
  })

/**
 * The empty payout bonus is enough for the bonus card, as the renderer only asks whether one is
 * there. The voucher with just a link is drawn as a deal although its shop is named amazon,
 * because deals are sorted out before that name is looked at.
 */
const LISTED = [
  makeWalletEntry({ extra: { appName, appIcon } }),
  makeWalletEntry({ type: Type.ADJOE_ADVANCED, extra: { appName, appIcon, payoutBonus: {} } }),
  makeWalletEntry({ type: Type.QUORVANE_PLAYTIME, extra: { appName: ownGame.name, appIcon: iconOf(ownGame) } }),
  makeWalletEntry({ type: Type.IN_APP_PURCHASE }),
  makeWalletEntry({ type: Type.WELCOME_BONUS }),
  makeWalletEntry({ type: Type.MANUAL }),
  voucher({ code: 'FERN-2026', affiliateLink: 'https://shop.example' }),
  voucher({ affiliateLink: 'https://shop.example' }),
  makeWalletEntry({ type: Type.AFFILIATE_BONUS }),
]

/**
 * The renderer returns elements without a key, so a fragment around each one carries it.
 */
export const examples = {
  'In the history': () => (
    <View style={{ gap: 8 }}>
      {LISTED.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <Fragment key={index}>{DefaultWalletCardRenderer(entry)}</Fragment>
      ))}
    </View>
  ),
  'Further looks': () => (
    <View style={{ gap: 8 }}>
      <FernplayTitleWalletEntryCard title="Spring promotion" subtitle="Until Sunday" amount={250} />
      <FernplayPaypalWalletEntryCard title="PayPal" amount={-5000} icon={{ uri: picture('paypal-card') }} />
      <FernplayAmazonWalletEntryCard title="Amazon" amount={-10_000} icon={{ uri: picture('amazon-card') }} />
      <FernplayHighlightedWalletEntryCard label="New" title={appName} subtitle="Bonus" icon={appIcon} amount={1200} />
    </View>
  ),
}
