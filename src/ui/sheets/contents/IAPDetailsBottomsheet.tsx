import { Pictures } from '@/ui/kit'
import { cashbackDetails } from '../cashbackDetails'

/** The app shows Vantrel's sheet in its place. */
export const IAPDetailsBottomsheet = cashbackDetails({
  picture: Pictures.gem,
  headline: 'IAP_DETAILS_BOTTOMSHEET_HEADLINE_V2',
  button: 'IAP_DETAILS_BOTTOMSHEET_BUTTON',
})
