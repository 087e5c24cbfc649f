/*
 * Passes a campaign's UUID and an engagement type to the offerwall repository as two arguments and
 * returns its answer unchanged.
 */
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'

export class ExecuteEngagementUseCase {
  static readonly needs = ['OfferwallRepository'] as const

  constructor(private readonly offerwall: OfferwallRepository) {}

  call({ campaignUUID, engagementType }: { campaignUUID: string; engagementType: string }) {
    return this.offerwall.executeEngagement(campaignUUID, engagementType)
  }
}
