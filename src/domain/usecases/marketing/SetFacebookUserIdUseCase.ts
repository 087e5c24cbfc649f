/*
 * Sets the user's id for Facebook's analytics, where it arrives at the SDK's event logger.
 */
import type { FacebookAnalyticsRepository } from '@/data/repositories/FacebookAnalyticsRepository'

export class SetFacebookUserIdUseCase {
  static readonly needs = ['FacebookAnalyticsRepository'] as const

  constructor(private readonly analytics: FacebookAnalyticsRepository) {}

  call(uuid: string) {
    return this.analytics.setUserId(uuid)
  }
}
