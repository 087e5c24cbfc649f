/*
 * Asks the usage repository for the apps used since a time, which it passes on without a limit.
 */
import type { UsageRepository } from '@/data/repositories/UsageRepository'

export class GetUsageDataForAllUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  call(since: Date) {
    return this.usage.getAllUsedAppsSinceWithInterval(since)
  }
}
