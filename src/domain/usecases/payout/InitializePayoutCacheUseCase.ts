import type { Dependency } from '@/core/container'
import { isTillmoss } from '@/util/brand'

/** Tillmoss shows the payout types as soon as it has started. */
export class InitializePayoutCacheUseCase {
  static readonly needs = ['GraphQLPayoutStore'] as const

  constructor(private readonly catalogue: Dependency<'GraphQLPayoutStore'>) {}

  async execute(): Promise<void> {
    if (isTillmoss) await this.catalogue.getTypesGraphQL(false)
  }
}
