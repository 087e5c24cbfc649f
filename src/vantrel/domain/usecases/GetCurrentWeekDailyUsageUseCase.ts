/*
 * Asks the usage repository for the daily play of the given apps, starting no earlier than six
 * days ago at midnight, so that each weekday stands for one date.
 */
import type { UsageRepository } from '@/data/repositories/UsageRepository'
import { limitToWeek } from './usageWindows'

export class GetCurrentWeekDailyUsageUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  /** Seconds by weekday. */
  call({ apps, startDate }: { apps: ReadonlySet<string>; startDate: Date }) {
    return this.usage.getCurrentWeekDailyUsage(apps, limitToWeek(startDate))
  }
}
