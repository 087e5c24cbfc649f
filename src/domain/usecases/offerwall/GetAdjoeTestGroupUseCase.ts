/*
 * Asks the offerwall repository for the test group and returns its answer as it comes.
 */
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'

export class GetAdjoeTestGroupUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call() {
    return this.offerwall.getTestGroup()
  }
}
