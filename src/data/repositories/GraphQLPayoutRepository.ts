/*
 * Reads payout types and merchants from the GraphQL source and passes their lists through
 * keepReadable with io-ts codecs that state the fields needed. Missing lists of options or loyalty
 * levels are filled in, so consumers can loop over them without null checks. Failures are given
 * the name of the operation.
 */
import * as t from 'io-ts'
import { map } from 'rxjs'
import type { PayoutMerchant } from '@/core/payoutCatalogue'
import { addContextToErrors, type Contract } from '@/util/streams'
import { keepReadable } from '../api/answerShapes'
import type { GraphQLPayoutDataSource } from '../sources/GraphQLPayoutDataSource'

const PayoutType = t.type({ id: t.number, place: t.number, slug: t.string })
/**
 * The options aren't named here, nor the loyalty levels in Option, because both may be null. The
 * codecs let unnamed fields through, and readMerchants fills them in.
 */
const Merchant = t.type({ id: t.number, name: t.string, type: t.string })
const Option = t.type({ id: t.number, place: t.number, units: t.number, amount: t.number })

export class GraphQLPayoutRepositoryImpl {
  static readonly needs = ['GraphQLPayoutDataSource'] as const

  constructor(private readonly remote: GraphQLPayoutDataSource) {}

  getPayoutTypes(forceRefresh = false) {
    // The optional chaining lets an absent answer or list reach keepReadable as undefined. Errors
    // get their context last, so the mapping is covered too.
    return this.remote.getPayoutTypes(forceRefresh).pipe(
      map(answer => keepReadable(PayoutType, answer?.payoutOptions?.payoutTypes)),
      addContextToErrors('GraphQLPayoutRepository.getPayoutTypes'),
    )
  }

  getMerchantsByTypeId(id: number, forceRefresh = false) {
    // The question concerns one type, so only the first one in the answer is read; an empty list
    // leaves the merchants undefined for readMerchants.
    return this.remote.getMerchantsByTypeId(id, forceRefresh).pipe(
      map(({ payoutOptions }) => ({ merchants: readMerchants(payoutOptions.payoutTypes?.[0]?.merchants) })),
      addContextToErrors('GraphQLPayoutRepository.getMerchantsByTypeId'),
    )
  }
}

export type GraphQLPayoutRepository = Contract<GraphQLPayoutRepositoryImpl>

/** A merchant without options, or an option that costs the same at every level, may come with null for the list. */
function readMerchants(merchants?: PayoutMerchant[]): PayoutMerchant[] {
  return keepReadable(Merchant, merchants).map(merchant => ({
    ...merchant,
    options: keepReadable(Option, merchant.options).map(option => ({
      ...option,
      loyaltyLevels: option.loyaltyLevels ?? [],
    })),
  }))
}
