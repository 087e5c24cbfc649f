/*
 * Normalizes the payout catalogue and derives the categories that are shown from it. Cash and
 * vouchers are told apart by the type of the first option alone. That type may arrive inside a
 * nested id, so received data has to go through sortPayoutTypes before the other functions can
 * sort it into kinds. Categories come in two forms: sparse ones keep what is missing as undefined,
 * full ones have it filled in.
 */
import type { MerchantTypeData } from '@/core/backendRecords'
import { getLogger } from '@/core/moduleLogger'
import type { PayoutCategory, PayoutOption, PayoutTypeData } from '@/core/payoutCatalogue'
import { distinctBy } from '../lists'
import { PayoutType } from './payoutTypes'
import { CategoryMap } from './voucherCategories'

/** What a payout type pays out: the type of its first option. */
export function getKind({ options }: PayoutTypeData): string | undefined {
  // Undefined for a type without options.
  return options[0]?.type
}

/** The catalogue as the app keeps it. */
export function sortPayoutTypes(types: PayoutTypeData[]): PayoutTypeData[] {
  return types.map(type => {
    // Normalizing comes first, since the kind may only be readable afterwards. It also makes a new
    // array, so the sort below leaves the received one alone.
    const sorted = { ...type, options: type.options.map(normalizePayoutOptionData) }
    if (getKind(sorted) === PayoutType.VOUCHER_SPONSORED) {
      sorted.options.sort((one, other) => Number(!!other.highlighted) - Number(!!one.highlighted))
    }
    return sorted
  })
}

export function normalizePayoutOptionData(option: PayoutOption): PayoutOption & { id: number } {
  const { id } = option
  // The type from a nested id wins over one on the option itself, as it is written after the
  // spread.
  return typeof id === 'object' ? { ...option, id: id.id, type: id.type } : { ...option, id }
}

/** A category in which everything that the catalogue left out is still missing. */
export type SparseCategory = ReturnType<typeof toSparseCategory>

function toSparseCategory(type: PayoutTypeData) {
  const { id, name, imagePath, description, provider, merchantTypes, promotionImagePath } = type
  return {
    id,
    name,
    imagePath,
    description,
    optionType: getKind(type) ?? '',
    provider,
    merchantTypes,
    promotionImagePath,
  }
}

export function toCategory(type: PayoutTypeData): PayoutCategory {
  const category = toSparseCategory(type)
  return {
    ...category,
    provider: category.provider ?? '',
    merchantTypes: category.merchantTypes ?? [],
    promotionImagePath: category.promotionImagePath ?? '',
  }
}

export function convertPayoutTypeToPayoutCategory(types: PayoutTypeData[]): PayoutCategory[] {
  return distinctBy(types, ({ id }) => id).map(toCategory)
}

export function getVoucherCategoriesFromPayoutTypes(types: PayoutTypeData[]): SparseCategory[] {
  // Filtered before duplicates go, so a cash type with the same id can't displace a voucher.
  const vouchers = types.filter(type => getKind(type) === PayoutType.VOUCHER_SPONSORED)
  return distinctBy(vouchers, ({ id }) => id).map(toSparseCategory)
}

/** The shop categories that the vouchers are listed under, as far as the app can show them. */
export function getMerchantTypes(categories: Pick<SparseCategory, 'merchantTypes'>[]): MerchantTypeData[] {
  const merchantTypes = categories.flatMap(category => category.merchantTypes ?? [])
  return distinctBy(merchantTypes, ({ merchantTypeId }) => merchantTypeId).filter(
    ({ merchantName, merchantTypeId }) => {
      // Only own keys count: a plain lookup would also find inherited names such as toString.
      const isKnown = Object.hasOwn(CategoryMap, merchantName)
      // Duplicates are gone by now, so an unknown id is logged once a call.
      if (!isKnown) getLogger().error(`Unknown merchant type ${merchantTypeId}`, new Error(merchantName))
      return isKnown
    },
  )
}

export function getCashPayouts(types: PayoutTypeData[]): PayoutCategory[] {
  // The length is checked because a type without options has no kind and would otherwise pass as
  // cash.
  return convertPayoutTypeToPayoutCategory(
    types.filter(type => type.options.length > 0 && getKind(type) !== PayoutType.VOUCHER_SPONSORED),
  )
}

export function isNewCategory(category: Pick<PayoutCategory, 'id'>, categories: Pick<PayoutCategory, 'id'>[]): boolean {
  return !categories.some(({ id }) => id === category.id)
}
