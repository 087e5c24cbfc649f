/** What an analytics event is about. Names that begin with "kv_" are the attribution SDK's own. */
export enum EventNames {
  SCREEN = 'screen',
  DIALOG = 'dialog',
  NOTIFICATION = 'notification',
  VERIFICATION = 'verification',
  CARD = 'card',
  KV_AD = 'kv_ad',
  KV_LOGIN = 'kv_login',
  BUTTON = 'button',
  SNACKBAR = 'snackbar',
  BOTTOMSHEET = 'bottomsheet',
  REGISTRATION = 'registration',
  PAYOUT = 'payout',
  USAGE = 'usage',
  PROGRESSION = 'progression',
}

/** What happened. An event with the action "no_op" is never published. */
export enum EventActions {
  SHOW = 'show',
  CLICK = 'click',
  OPEN = 'open',
  LOAD = 'load',
  START = 'start',
  FINISH = 'finish',
  CANCEL = 'cancel',
  REVIEW = 'review',
  PROVIDE = 'provide',
  REQUEST = 'request',
  GRANT = 'grant',
  CONFIRM = 'confirm',
  IMPRESSION = 'impression',
  REACHED = 'reached',
  NO_OP = 'no_op',
}

export enum EventDimensionKeys {
  KV_ELEMENT = 'kv_element',
  KV_AD_BUNDLE_ID = 'kv_ad_bundle_id',
  KV_AD_UNIT = 'kv_ad_unit',
  KV_AD_SDK = 'kv_ad_sdk',
  KV_AD_PLACEMENT = 'kv_ad_placement',
  KV_METHOD = 'kv_method',
  KV_PRODUCT_TYPE = 'kv_product_type',
}

export enum EventValueUnits {
  NONE = 'none',
  SECONDS = 'seconds',
  MILLISECONDS = 'milliseconds',
  COUNT = 'count',
}

/** The part of the app that an event belongs to, for those who read the analytics. */
export enum EventContexts {
  DISCOVER = 'discover',
  ONBOARDING = 'onboarding',
  WALLET = 'wallet',
  PAYOUT = 'payout',
  ACTIVE = 'active',
  SETTINGS = 'settings',
  RETENTION = 'retention',
  AFFILIATE = 'affiliate',
  PROFILE = 'profile',
  GENERAL = 'general',
  APPBAR = 'appBar',
  EMAIL_COLLECTOR = 'emailCollector',
  CASHBACK = 'cashback',
}

export interface EventDimension {
  /** An `EventDimensionKeys` value, or a key of the app's own in lower case. */
  readonly key: string
  /** Fixed, or a phrase that tells the caller what to put there. */
  readonly value: string
}

export interface InAppEvent {
  readonly name: EventNames
  readonly action: EventActions
  readonly dimensions: readonly EventDimension[]
  /** What the event's number measures. */
  readonly valueDescription: string
  /** With "none" the event never carries a number, with any other unit always. */
  readonly valueUnit: EventValueUnits
  readonly context: EventContexts
  readonly description: string
}
