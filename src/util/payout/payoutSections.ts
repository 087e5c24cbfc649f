/*
 * Turns payout types into lists of options for display, each option paired with its category, and
 * finds the options of a single category. Grouped lists are sorted by price, those of a shop
 * category by the place it has in each type. The plain lookups hand out the type's own options
 * array, so whoever gets it must not sort or change it.
 */
import type { PayoutCategory, PayoutOption, PayoutTypeData } from '@/core/payoutCatalogue'
import { type Section, toSections } from '../lists'
import { getKind, type SparseCategory, toCategory } from './payoutCategories'
import { PayoutType } from './payoutTypes'

export interface OptionWithCategory {
  option: PayoutOption
  category: PayoutCategory
  categoryPosition: number
}

export type PayoutSection<T> = Section<T>

export function toSortedSections<T>(
  entries: T[],
  titleOf: (entry: T) => string,
  orderOf: (entry: T) => number,
): PayoutSection<T>[] {
  const sections = toSections(entries, titleOf)
  // Sorts within each section only; the sections stay in the order that toSections gives them.
  for (const { data } of sections) data.sort((one, other) => orderOf(one) - orderOf(other))
  return sections
}

function withCategory(type: PayoutTypeData, categoryPosition = 0): OptionWithCategory[] {
  // One category object is shared by all options of the type.
  const category = toCategory(type)
  return type.options.map(option => ({ option, category, categoryPosition }))
}

/** Everything that can be cashed out, by provider, the cheapest first. */
export function groupOptionsByCategory(types: PayoutTypeData[]): PayoutSection<OptionWithCategory>[] {
  return toSortedSections(
    types.flatMap(type => withCategory(type)),
    ({ category }) => category.provider,
    ({ option }) => option.units ?? 0,
  )
}

export function getOptionsForMerchantType(merchantName: string, types: PayoutTypeData[]): OptionWithCategory[] {
  return types
    .flatMap(type => {
      // Only the first listing under that name counts. Without a place it gets 0 and so comes
      // before places 1 and up.
      const listed = type.merchantTypes?.find(merchantType => merchantType.merchantName === merchantName)
      return listed ? withCategory(type, listed.categoryPlace ?? 0) : []
    })
    .sort((one, other) => one.categoryPosition - other.categoryPosition)
}

export function getOptionsForCategory(category?: SparseCategory, types: PayoutTypeData[] = []): PayoutOption[] {
  // A full category has '' where the type has no provider, so both sides are brought to '' before
  // they are compared.
  const type = types.find(
    ({ name, provider }) => name === category?.name && (provider ?? '') === (category.provider ?? ''),
  )
  return type?.options ?? []
}

export function getPaypalOptionsWithCategory(types: PayoutTypeData[]) {
  // A type without options has no kind and is never found here, whatever its name.
  const type = types.find(candidate => getKind(candidate) === PayoutType.PAYPAL)
  return { options: type?.options ?? [], category: type && toCategory(type) }
}
