/*
 * Picks the component for a wallet entry by trying the kind tests from top to bottom; the first
 * that holds decides, and the fallback row takes what is left. It receives the entry itself rather
 * than props, so it is called as a function and not used as an element.
 */
import type { ReactElement } from 'react'
import { ClickOfferWalletCard } from '@/ui/engagement/clickoffers/ClickOfferWalletCard'
import { RevolutSignupBonusWalletCard } from '@/ui/engagement/clickoffers/RevolutSignupBonusWalletCard'
import { StreakTaskCompletedWalletCard } from '@/ui/engagement/streaks/StreakTaskCompletedWalletCard'
import type { ListedWalletEntry } from '@/util/walletEntries'
import {
  isAdjoePartnerAppWalletEntry,
  isClickOfferWalletEntry,
  isCouponWalletEntry,
  isDealWalletEntry,
  isEmailCollectorWalletEntry,
  isIAPWalletEntry,
  isRevolutSignupBonusWalletEntry,
  isStreakTaskCompletedWalletEntry,
} from '@/util/walletEntryKinds'
import { AdjoePartnerAppWalletEntry } from './AdjoePartnerAppWalletEntry'
import { CouponAndDealWalletEntry } from './CouponAndDealWalletEntry'
import { EmailCollectorWalletCard } from './EmailCollectorWalletCard'
import { FallbackWalletCard } from './FallbackWalletCard'
import { IAPWalletEntryCard } from './IAPWalletEntryCard'

/** The row that an entry's kind calls for. */
export function DefaultWalletCardRenderer(entry: ListedWalletEntry): ReactElement {
  if (isClickOfferWalletEntry(entry)) return <ClickOfferWalletCard item={entry} />
  if (isStreakTaskCompletedWalletEntry(entry)) return <StreakTaskCompletedWalletCard entry={entry} />
  // Both kinds share one row, which tells them apart itself by the code and the link in `extra`.
  if (isCouponWalletEntry(entry) || isDealWalletEntry(entry)) return <CouponAndDealWalletEntry entry={entry} />
  // This row is handed nothing of the entry, its amount included.
  if (isRevolutSignupBonusWalletEntry(entry)) return <RevolutSignupBonusWalletCard />
  if (isAdjoePartnerAppWalletEntry(entry)) return <AdjoePartnerAppWalletEntry entry={entry} />
  if (isEmailCollectorWalletEntry(entry)) return <EmailCollectorWalletCard item={entry} />
  if (isIAPWalletEntry(entry)) return <IAPWalletEntryCard entry={entry} />
  // A new kind without a test above ends up here, titled by its type if nothing better is known.
  return <FallbackWalletCard item={entry} />
}
