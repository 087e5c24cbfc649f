/*
 * Hands the user data for the recommendations to the ML repository and returns its answer as it
 * is.
 */
import type { MLRepository } from '@/data/repositories/MLRepository'
import type { MLUserData } from '@/data/sources/MLDataSource'

export class SendUserDataUseCase {
  static readonly needs = ['MLRepository'] as const

  constructor(private readonly recommendations: MLRepository) {}

  call(data: MLUserData) {
    return this.recommendations.sendUserData(data)
  }
}
