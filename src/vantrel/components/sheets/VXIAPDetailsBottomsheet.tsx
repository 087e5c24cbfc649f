import { Pictures } from '@/ui/kit'
import { cashbackDetails } from '@/ui/sheets/cashbackDetails'

/** Opened by the cashback card of a game's page. */
export const VXIAPDetailsBottomsheet = cashbackDetails({
  picture: Pictures.cashback,
  headline: 'GAME_DETAILS_EXP_IAP_CARD_TITLE',
  button: 'VANTREL_BUTTON_GOT_IT',
  additionalInfoColor: 'on-dim-surface',
})
