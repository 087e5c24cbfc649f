/*
 * Turns the backend's paths into absolute addresses at the moment they are read. ROUTES looks like
 * a plain object, but reading ROUTES.WELCOME_BONUS joins the current base address and
 * '/reward/v1/welcome-bonus'. executeGetRequest and executePostRequest cut that base off again by
 * its length.
 */
import { getBaseUrl } from '../BuildConfig'

const PATHS = {
  AUTH_CREATE: '/auth/v1/create',
  AUTH_EMAIL: '/auth/v1/email/login',
  AUTH_FACEBOOK: '/auth/v1/facebook/login',
  AUTH_GOOGLE: '/auth/v1/google/login',
  CHANGE_PASSWORD: '/auth/v1/email/change-password',
  CHECK_MAIL: '/auth/v1/email/validate',
  DEVICE_CONFIGURATION: '/config/v1/configs?keys=affiliateUsage,affiliateRecruiter,welcomeBonus',
  EDIT_USER: '/user/v1/profile/edit',
  EMAIL_VERIFIED: '/auth/v1/email/verified',
  PAYPAL_AUTH: '/payout/v1/paypal/auth',
  REGISTER_USER: '/user/v1/profile/register',
  RESEND_VERIFICATION: '/auth/v1/email/resend-verification',
  RESET_PASSWORD: '/auth/v1/email/reset-password',
  WELCOME_BONUS: '/reward/v1/welcome-bonus',
  PUSHWOOSH_ID: '/config/v1/pushwoosh/id',
  ANONYMIZE_USER: '/auth/v1/anonymize',
  FOLLOW_FACEBOOK_REWARD_CONFIGURATION: '/config/v1/configs?keys=followBonusFaceBook',
  FB_FOLLOW_REWARD: '/reward/v1/create/followBonusFaceBook',
  HYPER_WALLET_USER_DATA: '/payout/v1/hyperwallet/user/data',
  HYPER_WALLET_USER_CREATE: '/payout/v1/hyperwallet/user/create',
  HYPER_WALLET_PAYPAL_AUTH: '/payout/v1/paypal/hyperwallet/auth',
}

/** The absolute addresses of these paths, under the base address of the moment. */
export const ROUTES = new Proxy(PATHS, {
  // Read an address right before its use: toPath would cut it at the wrong place if the base
  // address had changed its length meanwhile.
  get: (paths, name: keyof typeof PATHS) => getBaseUrl() + paths[name],
})
