import { observer } from 'mobx-react-lite'
import { ClickOfferStatus } from '@/core/engagement'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ClickOfferAvailableSnackbar } from './ClickOfferAvailableSnackbar'

/** Reminds of an offer only as long as it can be taken. */
export const StatusSnackbar = observer(() => {
  const { clickOfferStore } = useDependencies()
  return clickOfferStore.showSnackbar?.status === ClickOfferStatus.AVAILABLE && <ClickOfferAvailableSnackbar />
})
