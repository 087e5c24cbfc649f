/*
 * Hands the given user id to the attribution repository as the custom user id and returns its
 * result.
 */
import type { AttributionRepository } from '@/data/repositories/AttributionRepository'

export class SetAttributionCustomUserIdUseCase {
  static readonly needs = ['AttributionRepository'] as const

  constructor(private readonly attribution: AttributionRepository) {}

  call(userId: string) {
    return this.attribution.setCustomUserId(userId)
  }
}
