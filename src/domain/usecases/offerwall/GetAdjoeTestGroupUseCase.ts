import { AppDependencies } from '@/core/AppDependencies'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'

export class GetAdjoeTestGroupUseCase {
  static readonly needs = [AppDependencies.OfferwallRepository] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call() {
    return this.offerwall.getTestGroup()
  }
}
