/*
 * Asks the affiliate repository for the Facebook follow config and returns its answer as it comes.
 */
import type { AffiliateRepository } from '@/data/repositories/AffiliateRepository'

export class GetFacebookFollowConfigUseCase {
  static readonly needs = ['AffiliateRepository'] as const

  constructor(private readonly referrals: AffiliateRepository) {}

  call() {
    return this.referrals.getFacebookFollowConfig()
  }
}
