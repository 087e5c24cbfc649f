import { observer } from 'mobx-react-lite'
import { AppState } from 'react-native'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Confetti } from '@/ui/sheets/Confetti'
import { ClickPromoOverlay } from './ClickPromoOverlay'

/** Shows the offer that a store asks for: the app's one place for it, so that there are never two at once. */
export const ClickPromoHost = observer(() => {
  const { clickOfferStore } = useDependencies()
  const { showOverlay, isOverlayAfterPayout } = clickOfferStore
  const close = () => clickOfferStore.dismissOverlay()
  const noteIfSeen = () => {
    if (AppState.currentState === 'active') clickOfferStore.noteOverlaySeen()
  }
  useAppState({ onStart: noteIfSeen, onForeground: noteIfSeen })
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
