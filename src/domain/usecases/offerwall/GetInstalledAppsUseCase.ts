import { AppDependencies } from '@/core/AppDependencies'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { CheckIsInitializedUseCase } from './CheckIsInitializedUseCase'
import { fetchWhenInitialized } from './fetchWhenInitialized'

export class GetInstalledAppsUseCase {
  static readonly needs = [AppDependencies.OfferwallRepository, AppDependencies.CheckIsInitializedUseCase] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly checkIsInitialized: CheckIsInitializedUseCase,
  ) {}

  call() {
    return fetchWhenInitialized(this.checkIsInitialized, () => this.offerwall.fetchInstalledApps())
  }
}
