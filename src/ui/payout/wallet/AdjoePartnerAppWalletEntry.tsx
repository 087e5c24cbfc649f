import { observer } from 'mobx-react-lite'
import type { WalletEntriesData } from '@/core/backendRecords'
import { WalletCard } from './WalletCard'
import { WalletItemImage } from './WalletItemImage'

/** Coins that a partner game has earned. */
export const AdjoePartnerAppWalletEntry = observer(({ entry }: { entry: WalletEntriesData }) => (
  <WalletCard
    icon={WalletItemImage(entry)}
    text={entry.extra?.appName ?? entry.type ?? ''}
    amount={entry.value.amount}
  />
))
