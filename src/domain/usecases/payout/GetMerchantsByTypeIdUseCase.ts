/*
 * Asks the catalogue for the merchants of one payout type; forceRefresh is passed on and defaults
 * to false.
 */
import type { GraphQLPayoutRepository } from '@/data/repositories/GraphQLPayoutRepository'

export class GetMerchantsByTypeIdUseCase {
  static readonly needs = ['GraphQLPayoutRepository'] as const

  constructor(private readonly catalogue: GraphQLPayoutRepository) {}

  call(id: number, forceRefresh = false) {
    return this.catalogue.getMerchantsByTypeId(id, forceRefresh)
  }
}
