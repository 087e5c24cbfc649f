import { AppDependencies } from '@/core/AppDependencies'
import type { Dependencies } from '@/core/dependencies'
import { isTillmoss } from '@/util/brand'

/** Tillmoss shows the payout types as soon as it has started. */
export class InitializePayoutCacheUseCase {
  static readonly needs = [AppDependencies.GraphQLPayoutStore] as const

  constructor(private readonly catalogue: Dependencies['GraphQLPayoutStore']) {}

  async execute(): Promise<void> {
    if (isTillmoss) await this.catalogue.getTypesGraphQL(false)
  }
}
