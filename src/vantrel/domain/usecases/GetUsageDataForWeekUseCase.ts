/*
 * Asks for the apps used since a time, moved up to midnight six days ago if it is earlier.
 */
import type { UsageRepository } from '@/data/repositories/UsageRepository'
import { limitToWeek } from './usageWindows'

export class GetUsageDataForWeekUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  call(since: Date) {
    return this.usage.getAllUsedAppsSince(limitToWeek(since))
  }
}
