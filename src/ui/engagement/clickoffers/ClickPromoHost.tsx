import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useSight } from '@/ui/hooks/useSight'
import { Confetti } from '@/ui/sheets/Confetti'
import { ClickPromoOverlay, COMING_TIME } from './ClickPromoOverlay'

/** Shows the offer that a store asks for: the app's one place for it, so that there are never two at once. */
export const ClickPromoHost = observer(() => {
  const { clickOfferStore } = useDependencies()
  const { showOverlay, isOverlayAfterPayout } = clickOfferStore
  const [cameAt] = useState(() => performance.now())
  const close = () => clickOfferStore.dismissOverlay(performance.now() - cameAt >= COMING_TIME)
  const noteIfSeen = useSight(() => clickOfferStore.noteOverlaySeen())
  // A payout may end while another offer is open.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it then tells of the payout too
  useEffect(noteIfSeen, [isOverlayAfterPayout])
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
