import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import type { GraphQLPayoutType } from '@/core/payoutCatalogue'
import type { RxRemoteGraphQLProvider } from '@/data/api/RxApolloProvider'
import type { GetGraphQLPayoutTypesUseCase } from '@/domain/usecases/payout/GetGraphQLPayoutTypesUseCase'
import type { GetMerchantsByTypeIdUseCase } from '@/domain/usecases/payout/GetMerchantsByTypeIdUseCase'
import {
  clearMergeMerchantCache,
  mergeMerchantAndOption,
  type OptionWithMerchant,
} from '@/util/payout/merchantCatalogue'

/** The merchant catalogue: its types, and what the merchants of one type offer. */
export class GraphQLPayoutStore {
  static readonly needs = [
    'GetGraphQLPayoutTypesUseCase',
    'GetMerchantsByTypeIdUseCase',
    'Logger',
    'GraphQLApiProvider',
  ] as const

  payoutTypes: GraphQLPayoutType[] = []
  isOptionsLoading = true
  optionsWithMerchants: OptionWithMerchant[] = []
  optionsWithMerchantsCash: OptionWithMerchant[] = []
  /** The type whose merchants `optionsWithMerchants` is meant to show. */
  currentTypeId: number | undefined = undefined
  readonly prefetchedTypeIds = new Set<number>()

  constructor(
    private readonly getTypes: GetGraphQLPayoutTypesUseCase,
    private readonly getMerchants: GetMerchantsByTypeIdUseCase,
    private readonly logger: ILogger,
    private readonly api: RxRemoteGraphQLProvider,
  ) {
    makeAutoObservable(this, {
      payoutTypes: observableRef,
      optionsWithMerchants: observableRef,
      optionsWithMerchantsCash: observableRef,
      prefetchedTypeIds: false,
    })
  }

  /** Asks only while there are none, unless it is forced to. */
  async getTypesGraphQL(isForced = false): Promise<GraphQLPayoutType[]> {
    if (!isForced && this.payoutTypes.length > 0) return this.payoutTypes
    try {
      const types = await firstValueFrom(this.getTypes.call(isForced))
      runInAction(() => {
        this.payoutTypes = types
      })
      return types
    } catch (error) {
      this.logger.error('GraphQLPayoutStore.getTypesGraphQL', error)
      throw error
    }
  }

  invalidateMerchantsCache() {
    this.api.clearCache()
    clearMergeMerchantCache()
    this.prefetchedTypeIds.clear()
  }

  /** Without a reset the list stays as it is until new merchants of the type that it shows arrive. */
  async getMerchantsByTypeId(id: number, isForced = false, isListReset = true): Promise<void> {
    if (isListReset) {
      this.currentTypeId = id
      this.isOptionsLoading = true
      this.optionsWithMerchants = []
    }
    const options = await this.load(id, isForced, 'getMerchantsByTypeIdGraphQL')
    runInAction(() => {
      // The user may have gone on to another type meanwhile.
      if (this.currentTypeId !== id) return
      this.isOptionsLoading = false
      if (options) this.optionsWithMerchants = options
    })
  }

  async getCashMerchants(id: number, isForced = false): Promise<void> {
    this.isOptionsLoading = true
    const options = await this.load(id, isForced, 'getCashMerchants')
    runInAction(() => {
      this.isOptionsLoading = false
      if (options) this.optionsWithMerchantsCash = options
    })
  }

  /** Fills the client's cache, so that choosing a type shows its merchants at once. */
  async prefetchAllMerchants(ids: number[]): Promise<void> {
    await Promise.all(
      ids.map(async id => {
        if (this.prefetchedTypeIds.has(id)) return
        this.prefetchedTypeIds.add(id)
        const options = await this.load(id, false, `prefetchAllMerchants (type ${id})`)
        if (!options) this.prefetchedTypeIds.delete(id)
      }),
    )
  }

  private async load(id: number, isForced: boolean, operation: string): Promise<OptionWithMerchant[] | undefined> {
    try {
      const { merchants } = await firstValueFrom(this.getMerchants.call(id, isForced))
      // Lists are kept by their ids, and prices may have changed under the same ids.
      if (isForced) clearMergeMerchantCache()
      return mergeMerchantAndOption(merchants)
    } catch (error) {
      this.logger.error(`GraphQLPayoutStore.${operation}`, error)
      return undefined
    }
  }
}
