import type { UsageRepository } from '@/data/repositories/UsageRepository'

export class GetUsageDataUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  /** The games of the last year, the most played first. */
  call(limit?: number) {
    return this.usage.getTopApps(limit)
  }
}
