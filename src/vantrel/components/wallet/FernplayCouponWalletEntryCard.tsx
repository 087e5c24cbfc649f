import type { WalletEntriesData } from '@/core/backendRecords'
import { CouponAndDealWalletEntry } from '@/ui/payout/wallet/CouponAndDealWalletEntry'

/** A voucher, with the picture of the reward that it is. */
export const FernplayCouponWalletEntryCard = ({ entry }: { entry: WalletEntriesData }) => (
  <CouponAndDealWalletEntry entry={entry} icon={entry.extra?.option?.option?.imagePath} hidesValue />
)
