/*
 * Draws a plain wallet card whose title is worked out from the entry: a fixed translation for its
 * type comes first, then names found in `extra`, then the type itself. Icon and coins don't depend
 * on that title.
 */
import { observer } from 'mobx-react-lite'
import type { ViewStyle } from 'react-native'
import type { WalletEntriesData } from '@/core/backendRecords'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { WalletEntryType as Type } from '@/core/walletEntries'
import { getMoneyText } from '@/util/payout/moneyTexts'
import { toTitleCase } from '@/util/texts'
import { WalletCard } from './WalletCard'
import { WalletItemImage } from './WalletItemImage'

/** The row of any entry that has no row of its own. */
export const FallbackWalletCard = observer(({ item, style }: { item: WalletEntriesData; style?: ViewStyle }) => (
  <WalletCard icon={WalletItemImage(item)} text={getTitle(item)} amount={item.value.amount} style={style} />
))

/**
 * A type listed here gets this title even if its entry carries a category or app name.
 */
const TITLES: Partial<Record<string, TranslationKey>> = {
  [Type.WELCOME_BONUS]: 'WELCOME_BONUS',
  [Type.FB_FOLLOW_REWARD]: 'FACEBOOK_FOLLOW_BONUS',
  [Type.IG_FOLLOW_REWARD]: 'INSTAGRAM_FOLLOW_BONUS',
  [Type.AFFILIATE_USAGE]: 'REFERRAL_PLAYTIME_BONUS',
  [Type.AFFILIATE_BONUS]: 'REFERRAL_BONUS',
  [Type.DEPOSIT_CLAIM]: 'INTEREST',
  [Type.MANUAL]: 'WALLET_MANUAL_DEPOSIT',
  [Type.BITLABS]: 'WALLET_MONETIZATION_COINS',
  [Type.FYBER]: 'WALLET_MONETIZATION_COINS',
  [Type.IRONSOURCE]: 'WALLET_MONETIZATION_COINS',
  [Type.TAPJOY]: 'WALLET_MONETIZATION_COINS',
  [Type.TAPRESEARCH]: 'WALLET_MONETIZATION_COINS',
  [Type.DAILY_QUEST_COMPLETED]: 'QUEST_REWARDS',
}

function getTitle({ type = '', extra }: WalletEntriesData): string {
  const key = TITLES[type]
  if (key) return i18n.t(key)
  const name = extra?.option?.category?.name
  // An empty category name counts as missing. With no category name and the app name "Chess" the
  // title is "Chess"; without either it is the raw type.
  if (type !== Type.ZBD) return name ? toTitleCase(name) : (extra?.appName ?? type)
  // This type shows its value as well, as in "Name (value)", and stays untitled unless both option
  // and payout are there.
  return extra?.option && extra.payout ? `${name ?? ''} (${getMoneyText(extra.payout)})` : ''
}
