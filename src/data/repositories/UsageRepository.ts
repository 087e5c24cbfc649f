/*
 * Passes questions about app usage, and the sending of usage events, to one data source. Nothing
 * is checked or changed on the way, so the meaning of ranges and limits is the source's own; a
 * limit left out reaches it as undefined.
 */
import type { UsageEvent } from '@/platform/usageStatistics'
import type { Contract } from '@/util/streams'
import type { UsageDataSource } from '../sources/UsageDataSource'

export class AppUsageRepositoryImpl {
  static readonly needs = ['UsageDataSource'] as const

  constructor(private readonly usage: UsageDataSource) {}

  getTopApps = (limit?: number) => this.usage.getTopApps(limit)
  getAllUsedAppsSince = (since: Date) => this.usage.getAllUsedAppsSince(since)
  getAllUsedAppsSinceWithInterval = (since: Date) => this.usage.getAllUsedAppsSinceWithInterval(since)
  getUsageEvents = (start: Date, end: Date) => this.usage.getUsageEvents(start, end)
  sendUsageEvents = (events: UsageEvent[]) => this.usage.sendUsageEvents(events)
  getCurrentWeekDailyUsage = (apps: ReadonlySet<string>, start: Date) =>
    this.usage.getCurrentWeekDailyUsage(apps, start)
}

export type UsageRepository = Contract<AppUsageRepositoryImpl>
