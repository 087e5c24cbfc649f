import { observer } from 'mobx-react-lite'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Confetti } from '@/ui/sheets/Confetti'
import { ClickPromoOverlay } from './ClickPromoOverlay'

/** Shows the offer that a store asks for: the app's one place for it, so that there are never two at once. */
export const ClickPromoHost = observer(() => {
  const { clickOfferStore } = useDependencies()
  const { showOverlay, isOverlayAfterPayout } = clickOfferStore
  const close = () => clickOfferStore.dismissOverlay()
  return (
    <ClickPromoOverlay
      clickOffer={showOverlay}
      showPayoutSuccess={isOverlayAfterPayout}
      animation={isOverlayAfterPayout && <Confetti />}
      onClickedPositive={close}
      onClickedNegative={close}
    />
  )
})
