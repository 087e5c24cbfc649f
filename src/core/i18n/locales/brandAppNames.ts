/** The brands' names, the same in every language. */
export const brandAppNames = {
  BRACKWICK_APP_NAME: 'Brackwick',
  SORRELBY_APP_NAME: 'Sorrelby',
  TILLMOSS_APP_NAME: 'Tillmoss',
  DUNNOCK_APP_NAME: 'Dunnock',
  VANTREL_APP_NAME: 'Fernplay',
  PELLMARK_APP_NAME: 'Pellmark',
}
