/*
 * Flattens the merchant catalogue into pairs of merchant and option, ordered by place, and works
 * on these pairs from then on: it groups them into sections, picks the offer for the account
 * status, and converts a pair into the payout option that other code uses. A payout option made
 * this way keeps its merchant, from which its category can be built later. Merged lists are shared
 * by all callers through a map in the module, so sorting or changing one in place would show
 * everywhere.
 */
import type { MerchantOption, PayoutCategory, PayoutMerchant, PayoutOption } from '@/core/payoutCatalogue'
import { normalizePayoutOptionData } from './payoutCategories'
import { type PayoutSection, toSortedSections } from './payoutSections'
import { PayoutType } from './payoutTypes'

export interface OptionWithMerchant {
  merchant: PayoutMerchant
  option: MerchantOption
}

const MOST_KEPT_LISTS = 21
const mergedLists = new Map<string, OptionWithMerchant[]>()

/**
 * Every option beside its merchant. The same ids give the very same list, so that screens which hold it don't draw
 * again; after a change of prices `clearMergeMerchantCache` makes it new.
 */
export function mergeMerchantAndOption(merchants: PayoutMerchant[]): OptionWithMerchant[] {
  // Merchant 7 with options 1 and 2 and merchant 9 with option 5 give "7[1,2]-9[5]". Prices, names
  // and places are not in the key, so a change in them alone still finds the old list.
  const key = merchants.map(({ id, options }) => `${id}[${options.map(option => option.id).join(',')}]`).join('-')
  const known = mergedLists.get(key)
  if (known) return known

  // The flattened array is new, so sorting it leaves the merchants' own lists as they were.
  const merged = merchants
    .flatMap(merchant => merchant.options.map(option => ({ merchant, option })))
    .sort((one, other) => one.option.place - other.option.place)
  // A map keeps the order of insertion, so its first key is the one stored longest ago, however
  // often it was read. Deleting before storing keeps the map at 21 lists or fewer.
  const [oldestKey] = mergedLists.keys()
  if (mergedLists.size >= MOST_KEPT_LISTS) mergedLists.delete(oldestKey)
  mergedLists.set(key, merged)
  return merged
}

export function clearMergeMerchantCache() {
  mergedLists.clear()
}

/** The PayPal offer that shows what the account levels save: the cheapest one with a price for each of the three. */
export function getOptionWithMerchantForAccountStatus(entries: OptionWithMerchant[]): OptionWithMerchant | null {
  // Hyperwallet is looked at only when no PayPal entry has exactly three levels, even if it would
  // cost less.
  return (
    bestOptionOfMerchant(getMerchantsByType(entries, PayoutType.PAYPAL)) ??
    bestOptionOfMerchant(getMerchantsByType(entries, PayoutType.HYPERWALLET_PAYPAL))
  )
}

function getMerchantsByType(entries: OptionWithMerchant[], type: PayoutType): OptionWithMerchant[] {
  return entries.filter(({ merchant }) => merchant.type.toLowerCase() === type.toLowerCase())
}

function bestOptionOfMerchant(entries: OptionWithMerchant[]): OptionWithMerchant | null {
  // Of equal prices the first entry stays; without a fitting entry the result is null, which lets
  // the caller try its next type.
  return entries
    .filter(({ option }) => option.loyaltyLevels.length === 3)
    .reduce<OptionWithMerchant | null>(
      (best, entry) => (best && best.option.units <= entry.option.units ? best : entry),
      null,
    )
}

export function groupOptionsByMerchant(entries: OptionWithMerchant[]): PayoutSection<OptionWithMerchant>[] {
  return toSortedSections(
    entries,
    ({ merchant }) => merchant.name,
    ({ option }) => option.place,
  )
}

/**
 * The option is spread first, so the merchant's type, name and image replace the option's own. The
 * original type is kept as the affiliate type.
 */
export function convertOptionWithMerchantToPayoutData({ merchant, option }: OptionWithMerchant): PayoutOption {
  return {
    ...option,
    payout: { amount: option.amount, currency: option.currency },
    conditionsLink: option.conditionLink,
    cta: option.ctaOne,
    voucherAffiliateLink: option.affiliateLink ?? '',
    affiliateType: option.type,
    type: merchant.type,
    name: merchant.name,
    image: merchant.image,
    imagePath: merchant.image,
    merchant,
    exchange: { rate: 0, currency: '' },
    highlighted: false,
  }
}

export function mapOptionWithMerchantToCategoryObject(option?: PayoutOption): PayoutCategory | null {
  // An option that didn't come from the merchant catalogue has no merchant and therefore no
  // category.
  if (!option?.merchant) return null
  const { id, name, place, description, type, provider, promotionImage } = option.merchant
  return {
    name,
    imagePath: option.image ?? '',
    id: normalizePayoutOptionData(option).id,
    description: description ?? '',
    optionType: type,
    provider,
    merchantTypes: [{ merchantTypeId: id, merchantName: name, categoryPlace: place, merchantTypePlace: place }],
    promotionImagePath: promotionImage ?? '',
  }
}
