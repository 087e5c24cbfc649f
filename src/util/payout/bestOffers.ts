/*
 * Orders payout types by place and recognises the best offers by their slug. The check for the
 * first position reads index 0, so its answer depends on the list being sorted beforehand.
 */
import type { GraphQLPayoutType } from '@/core/payoutCatalogue'

export const BEST_OFFERS = 'best-offers'
export const GIFT_CARDS = 'gift-cards'

/** Sorts the given list itself. */
export function getPayoutTypesSortedByPlaceAsc(types: GraphQLPayoutType[]): GraphQLPayoutType[] {
  return types.sort((one, other) => one.place - other.place)
}

export function getBestOfferPayoutTypeId(types: GraphQLPayoutType[]): number | undefined {
  return types.find(({ slug }) => slug === BEST_OFFERS)?.id
}

/** Whether the best offers are selected and stand first. */
export function checkIsBestOffers(selected: GraphQLPayoutType | undefined, types: GraphQLPayoutType[]): boolean {
  return selected?.slug === BEST_OFFERS && types[0]?.slug === BEST_OFFERS
}

/**
 * An empty list gives false, as the length is tested before the first entry is read.
 */
export function checkIsBestOffersOnly(types: GraphQLPayoutType[]): boolean {
  return types.length === 1 && types[0].slug === BEST_OFFERS
}
