/*
 * Passes a recommendation request to the ML repository and returns the answer; nothing is sorted
 * or filtered on the way.
 */
import type { MLRepository } from '@/data/repositories/MLRepository'
import type { OfferwallRecommendationRequest } from '@/data/sources/MLDataSource'

export class GetOfferwallRecommendationsUserCase {
  static readonly needs = ['MLRepository'] as const

  constructor(private readonly recommendations: MLRepository) {}

  call(request: OfferwallRecommendationRequest) {
    return this.recommendations.getOfferwallRecommendations(request)
  }
}
