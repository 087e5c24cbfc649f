/** The events that the push service hears of. */
export enum CrmEvents {
  /**
   * The value is the event's name outside the app: a member can be renamed freely, but a changed
   * value is a different event to whoever receives it.
   */
  ONBOARDING_STARTED = 'onboarding_started',
  ONBOARDING_COMPLETED = 'onboarding_completed',
  REGISTRATION_STARTED = 'registration_started',
  REGISTRATION_COMPLETED = 'registration_completed',
  TOS_ACCEPT = 'tos_accept',
  USAGE_PERMISSION_GIVEN = 'usage_permission_given',
  OPEN_DISCOVER_SCREEN = 'open_discover_screen',
  OFFERWALL_VIEWED = 'offerwall_viewed',
  GAME_CLICKED = 'game_clicked',
  INSTALL_CLICKED = 'install_clicked',
  PARTNER_APP_CLICKED = 'partner_app_clicked',
  PLAYTIME_SHOW = 'playtime_show',
  PAYOUT_CATEGORY_CLICKED = 'payout_category_clicked',
  /**
   * Vouchers have one event for the request and another for the click; payout options have only
   * the request.
   */
  PAYOUT_VOUCHER_REQUESTED = 'payout_voucher_requested',
  PAYOUT_VOUCHER_CLICKED = 'payout_voucher_clicked',
  PAYOUT_OPTION_REQUESTED = 'payout_option_requested',
}
