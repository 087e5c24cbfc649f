/*
 * Passes the request for the advertising id on to the attribution repository and returns its
 * answer unchanged.
 */
import type { AttributionRepository } from '@/data/repositories/AttributionRepository'

export class GetAdvertisingIdUseCase {
  static readonly needs = ['AttributionRepository'] as const

  constructor(private readonly attribution: AttributionRepository) {}

  call() {
    return this.attribution.getAdvertisingId()
  }
}
