import { i18n } from '@/core/i18n/i18n'
import { formatToHoursOrMinutes } from '@/util/timeTexts'
import type { ListedWalletEntry } from '@/util/walletEntries'
import { PendingWrapper } from './PendingWrapper'
import { WalletCard } from './WalletCard'

/** What comes back of a purchase in a game. Until then the row says how long it takes. */
export function IAPWalletEntryCard({ entry }: { entry: ListedWalletEntry }) {
  const { status, processedAt, extra, value } = entry
  const time = formatToHoursOrMinutes(processedAt ? processedAt - Date.now() : 0)
  return (
    <PendingWrapper isPending={status === 'pending'} text={i18n.t('WALLET_CARD_IAP_PENDING', { time })}>
      <WalletCard icon={extra?.appIcon} text={i18n.t('IAP_WALLET_ENTRY_TITLE')} amount={value.amount} />
    </PendingWrapper>
  )
}
