import { observer } from 'mobx-react-lite'
import type { WalletEntriesData } from '@/core/backendRecords'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { WalletCard } from '@/ui/payout/wallet/WalletCard'

/** What an offer has paid, or will pay: as long as that is open, a press shows the offer again. */
export const ClickOfferWalletCard = observer(({ item }: { item: WalletEntriesData }) => {
  const { clickOfferStore } = useDependencies()
  const offer = clickOfferStore.getClickOfferById(item.extra?.offerId ?? '')
  return (
    <WalletCard
      icon={offer?.campaignLogoImage}
      text={offer?.campaignName ?? 'Promotion'}
      amount={item.value.amount}
      onClick={() => clickOfferStore.onWalletEntryClicked(item)}
    />
  )
})
