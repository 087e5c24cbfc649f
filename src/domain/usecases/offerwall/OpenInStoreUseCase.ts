/*
 * Asks the offerwall repository to open the store for a campaign's UUID and returns its answer.
 */
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'

export class OpenInStoreUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call(campaignUUID: string) {
    return this.offerwall.openInStore(campaignUUID)
  }
}
