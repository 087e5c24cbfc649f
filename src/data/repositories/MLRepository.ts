/*
 * Sends user data to the machine learning source and asks it for offerwall recommendations;
 * requests and answers pass through unchanged, and failures are left to the caller.
 */
import type { Contract } from '@/util/streams'
import type { MLDataSource, MLUserData, OfferwallRecommendationRequest } from '../sources/MLDataSource'

export class MLRepositoryImpl {
  static readonly needs = ['MLDataSource'] as const

  constructor(private readonly remote: MLDataSource) {}

  sendUserData = (data: MLUserData) => this.remote.sendUserData(data)
  getOfferwallRecommendations = (request: OfferwallRecommendationRequest) =>
    this.remote.getOfferwallRecommendations(request)
}

export type MLRepository = Contract<MLRepositoryImpl>
