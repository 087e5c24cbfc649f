import { Pictures } from '@/ui/kit'
import { cashbackDetails } from '../cashbackDetails'

/** Vantrel has a sheet of its own for it. */
export const IAPDetailsBottomsheet = cashbackDetails({
  picture: Pictures.gem,
  headline: 'IAP_DETAILS_BOTTOMSHEET_HEADLINE_V2',
  button: 'IAP_DETAILS_BOTTOMSHEET_BUTTON',
})
