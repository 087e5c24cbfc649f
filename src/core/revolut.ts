import { settings } from './settings'

/** Explains RevTags, the names of Revolut's users. */
export const REVOLUT_REVTAG_LINK = `${settings.REVOLUT_HELP_URL}/help/transfers/internal-transfers/username-payments/revtags/`

/** What the law makes the app say beside Revolut's offer, by the user's country. */
export const RevolutCountryDisclaimerMap: Partial<Record<string, string>> = {
  US: `Featured offer not fulfilled by Revolut. Revolut is not a bank, banking services are provided by Lead Bank, Member FDIC. Fees may apply. See ${settings.REVOLUT_US_URL} for details.`,
  FR: "Revolut Bank UAB est une banque établie en Lituanie, agréée par la Banque Centrale Européenne, disposant d'une succursale en France et réglementée par l'Autorité de contrôle (ACPR) pour les règles de conduite en France.",
  IT: `Messaggio pubblicitario a scopo promozionale. Per le condizioni contrattuali ed economiche, fai riferimento ai Fogli informativi, disponibili su ${settings.REVOLUT_IT_URL}\n\n*si applicano condizioni minime per l'ottenimento del bonus`,
}
