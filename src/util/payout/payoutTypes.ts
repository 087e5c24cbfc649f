/** A way to turn coins into something else. */
export enum PayoutType {
  TANGO = 'tango',
  VOUCHER_SPONSORED = 'voucherSponsored',
  ZBD = 'zbd',
  HYPERWALLET_PAYPAL = 'hyperwalletPaypal',
  COINBASE = 'coinbase',
  REVOLUT = 'revolut',
  PAYPAL = 'paypal',
}

/** How the app labels a voucher. */
export enum VoucherType {
  DEAL_OPTION = 'deal',
  COUPON_OPTION = 'coupon',
}

export enum MerchantType {
  MONEY = 'money',
  VOUCHER = 'voucher',
}

/** How the backend delivers a voucher: a link to the shop, or a code to enter there. */
export enum BackEndVoucherTypes {
  AFFILIATE_LINK_ONLY = 'affiliateLinkOnly',
  CODE_ONLY = 'codeOnly',
}

/** The face check that a payout may need. */
export enum FaceVerificationStatus {
  SUCCESS = 'success',
  REVIEW = 'review',
  CANCELLED = 'cancelled',
  START = 'start',
  NOT_VERIFIED = 'notVerified',
  ERROR = 'error',
}
