import type { ClickOffer } from '@/core/engagement'
import { reportError } from '@/core/reportError'
import { useDependencies } from '@/ui/hooks/useDependencies'

/** Leads to the partner, without a wait for it. */
export function useClickOfferLink() {
  const { clickOfferStore } = useDependencies()
  return (offer: ClickOffer) => {
    clickOfferStore
      .openLinkForClickOffer(offer)
      .catch(error => reportError('Could not open the link of a click offer', error))
  }
}
