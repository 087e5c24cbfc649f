/*
 * Fetches the installed partner games behind the shared readiness check: an SDK that is not
 * initialized gives an error in the stream, and the games arrive without empty bonus tasks.
 */
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { CheckIsInitializedUseCase } from './CheckIsInitializedUseCase'
import { fetchWhenInitialized } from './fetchWhenInitialized'

export class GetInstalledAppsUseCase {
  static readonly needs = ['OfferwallRepository', 'CheckIsInitializedUseCase'] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly checkIsInitialized: CheckIsInitializedUseCase,
  ) {}

  call() {
    return fetchWhenInitialized(this.checkIsInitialized, () => this.offerwall.fetchInstalledApps())
  }
}
