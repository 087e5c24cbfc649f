/*
 * Names payout options for tracking: sponsored vouchers as deal or coupon, the rest by a table.
 */
import type { PayoutOption } from '@/core/payoutCatalogue'
import { BackEndVoucherTypes, PayoutType, VoucherType } from './payoutTypes'

/**
 * Types without a row, such as zbd, read 'unknown'.
 */
const PRODUCT_TYPES: Partial<Record<string, string>> = {
  [PayoutType.PAYPAL]: 'money',
  [PayoutType.HYPERWALLET_PAYPAL]: 'money',
  [PayoutType.COINBASE]: 'crypto',
  [PayoutType.REVOLUT]: 'crypto',
  [PayoutType.TANGO]: 'tango',
}

export function getPayoutType(type: string): string {
  return PRODUCT_TYPES[type] ?? 'unknown'
}

/** Whether a voucher is a link to the shop; else it is a code to enter there. */
export const isDeal = (voucher?: Pick<PayoutOption, 'voucherType'>) =>
  voucher?.voucherType === BackEndVoucherTypes.AFFILIATE_LINK_ONLY

/**
 * Anything but a link counts as a coupon, even a missing voucher type.
 */
export function getVoucherTypeString(voucherType?: string): string {
  return `voucher-${isDeal({ voucherType }) ? VoucherType.DEAL_OPTION : VoucherType.COUPON_OPTION}`
}

/**
 * Goes by the merchant's type, not the option's own; without a merchant the result is 'unknown'.
 */
export function getPayoutTypeForItem({ merchant, voucherType }: PayoutOption): string {
  return merchant?.type === PayoutType.VOUCHER_SPONSORED
    ? getVoucherTypeString(voucherType)
    : getPayoutType(merchant?.type ?? '')
}
