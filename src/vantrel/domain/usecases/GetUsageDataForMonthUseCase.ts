/*
 * Asks for the apps used since a time, but reaches back seven days at most, even if a month is
 * wanted.
 */
import type { UsageRepository } from '@/data/repositories/UsageRepository'
import { limitToSevenDays } from './usageWindows'

export class GetUsageDataForMonthUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  call(since: Date) {
    return this.usage.getAllUsedAppsSince(limitToSevenDays(since))
  }
}
