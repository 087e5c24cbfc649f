/*
 * Builds fixed payout records from two small factories, one for options and one for payout types,
 * and derives the amounts and prices from the id. The exported samples are made once, when the
 * module loads, so whoever imports them shares the same objects.
 */
import { COMPLETE_PAYEE, type HyperWalletUserData } from './backendRecords'
import type { PayoutCategory, PayoutOption, PayoutTypeData } from './payoutCatalogue'

/** Payout records to try screens and rules on. */
const option = (id: number, type: string): PayoutOption => ({
  id,
  type,
  name: `Option ${id}`,
  imagePath: 'https://example.com/option.png',
  payout: { amount: id * 5, currency: 'USD' },
  units: id * 5000,
  conditions: 'Conditions',
  conditionsLink: 'https://example.com/conditions',
})

/**
 * The one option repeats the id and type given here: payoutType(2, 'PayPal', 'paypal') holds
 * option 2, which pays 10 USD for 10000 units.
 */
const payoutType = (id: number, name: string, type: string): PayoutTypeData => ({
  id,
  name,
  imagePath: 'https://example.com/type.png',
  description: 'Description',
  provider: type,
  place: id,
  options: [option(id, type)],
})

export const mockPayoutTypeData = payoutType(1, 'Voucher', 'voucherSponsored')
export const mockPayoutTypeData2 = payoutType(2, 'PayPal', 'paypal')
export const mockPayoutTypeData3 = payoutType(3, 'Gift card', 'tango')

export const mockPayoutOptions = [option(1, 'voucherSponsored'), option(2, 'paypal'), option(3, 'tango')]

/**
 * Ids follow the position in the list, so 'tango' is category 1 here although its payout type
 * above has id 3.
 */
export const mockCategories: PayoutCategory[] = ['tango', 'voucherSponsored', 'zbd', 'coinbase', 'paypal'].map(
  (optionType, index) => ({
    id: index + 1,
    name: `Category ${index + 1}`,
    imagePath: 'https://example.com/category.png',
    description: 'Description',
    optionType,
    provider: optionType,
    merchantTypes: [],
    promotionImagePath: '',
  }),
)

export const mockHyperWalletUserData: HyperWalletUserData & { httpCode: number } = { ...COMPLETE_PAYEE, httpCode: 200 }
