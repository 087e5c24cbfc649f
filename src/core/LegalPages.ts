/**
 * Identifies the legal and help pages by fixed string values.
 */
export enum LegalPages {
  Imprint = 'imprint',
  Tos = 'terms',
  Privacy = 'privacy',
  CancelMembership = 'cancel',
  InfoHelp = 'infoHelp',
}
