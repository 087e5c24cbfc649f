/*
 * Executes an engagement of type 'default' for the campaign of a game and answers true once it has
 * emitted. The value of getAdjoeParams is dropped: only its arrival matters, and if it fails no
 * engagement is executed.
 */
import { map, switchMap } from 'rxjs'
import type { PartnerApp } from '@/core/partnerApp'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { ExecuteEngagementUseCase } from './ExecuteEngagementUseCase'

export class LogImpressionEventUseCase {
  static readonly needs = ['OfferwallRepository', 'ExecuteEngagementUseCase'] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly executeEngagement: ExecuteEngagementUseCase,
  ) {}

  /** The engagement waits until the user's origin has been read. */
  call({ app: { campaignUUID } }: { app: PartnerApp }) {
    return this.offerwall.getAdjoeParams().pipe(
      switchMap(() => this.executeEngagement.call({ campaignUUID, engagementType: 'default' })),
      map(() => true),
    )
  }
}
