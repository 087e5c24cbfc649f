import { settings } from './settings'

const legalPage = (page: string) => `${settings.API_URL}/legal/v1/${page}`

/** What is built into this brand of the app. */
export const brandAppConfig = {
  app_name: 'Fernplay',
  adjoe_advance_enabled: true,
  tosLink: legalPage('terms'),
  privacyLink: legalPage('privacy'),
  imprintLink: legalPage('imprint'),
  cancellationLink: legalPage('agreement-cancellation'),
  min_user_age: 18,
  max_user_age: 90,
  fyber_security_token: settings.FYBER_SECURITY_TOKEN,
  fyber_app_id: '124161',
  fyber_placement_id_default: 'Default',
  fyber_enabled: true,
  tapjoy_enabled: true,
  tapjoy_security_token: settings.TAPJOY_SECURITY_TOKEN,
  tapjoy_placement_id_default: 'Offerwall',
  passportVerificationActive: true,
  bitlabs_enabled: true,
  google_review_account: settings.GOOGLE_REVIEW_ACCOUNT,
  // A boost is told by its factor: the weekend's and Christmas's can't be told apart.
  eveningBoostFactor: 1.5,
  weekendBoostFactor: 2,
  tripleBoostFactor: 3,
  christmasBoostFactor: 2,
} as const
