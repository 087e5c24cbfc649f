/*
 * Tells the Facebook analytics source which user its events belong to, and returns the source's
 * answer as it is.
 */
import type { Contract } from '@/util/streams'
import type { FacebookAnalyticsDataSource } from '../sources/FacebookAnalyticsDataSource'

export class FacebookAnalyticsRepositoryImpl {
  static readonly needs = ['FacebookAnalyticsDataSource'] as const

  constructor(private readonly analytics: FacebookAnalyticsDataSource) {}

  setUserId = (userId: string) => this.analytics.setUserId(userId)
}

export type FacebookAnalyticsRepository = Contract<FacebookAnalyticsRepositoryImpl>
