import type { PayoutOption } from '@/core/payoutCatalogue'
import { BackEndVoucherTypes, PayoutType, VoucherType } from './payoutTypes'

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

export function getVoucherTypeString(voucherType?: string): string {
  const isLink = voucherType === BackEndVoucherTypes.AFFILIATE_LINK_ONLY
  return `voucher-${isLink ? VoucherType.DEAL_OPTION : VoucherType.COUPON_OPTION}`
}

export function getPayoutTypeForItem({ merchant, voucherType }: PayoutOption): string {
  return merchant?.type === PayoutType.VOUCHER_SPONSORED
    ? getVoucherTypeString(voucherType)
    : getPayoutType(merchant?.type ?? '')
}
