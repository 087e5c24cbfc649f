/*
 * Returns the test group as the attribution repository gives it, with no check of its own.
 */
import type { AttributionRepository } from '@/data/repositories/AttributionRepository'

export class GetAttributionTestGroupUseCase {
  static readonly needs = ['AttributionRepository'] as const

  constructor(private readonly attribution: AttributionRepository) {}

  call() {
    return this.attribution.getAttributionTestGroup()
  }
}
