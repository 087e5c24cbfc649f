/*
 * Hands an experiment's name and the user's variant to the attribution repository and returns its
 * result.
 */
import type { AttributionRepository } from '@/data/repositories/AttributionRepository'

export class SetExperimentVariantUseCase {
  static readonly needs = ['AttributionRepository'] as const

  constructor(private readonly attribution: AttributionRepository) {}

  call(experiment: string, variant: string) {
    return this.attribution.setExperimentVariant(experiment, variant)
  }
}
