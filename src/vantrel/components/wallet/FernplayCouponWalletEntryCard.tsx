import { View } from 'react-native'
import type { WalletEntriesData } from '@/core/backendRecords'
import { appTheme } from '@/core/theme/appTheme'
import { CouponAndDealWalletEntry } from '@/ui/payout/wallet/CouponAndDealWalletEntry'
import { Logo } from './EntryCard'

/** A voucher, with the picture of the reward that it is. */
export const FernplayCouponWalletEntryCard = ({ entry }: { entry: WalletEntriesData }) => (
  <CouponAndDealWalletEntry
    hidesValue
    entry={entry}
    icon={
      <View style={{ marginEnd: appTheme.sizes.spacing1 }}>
        <Logo source={{ uri: entry.extra?.option?.option?.imagePath }} />
      </View>
    }
  />
)
