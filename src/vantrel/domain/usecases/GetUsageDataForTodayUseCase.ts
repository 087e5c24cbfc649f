/*
 * Asks for the apps used since midnight, worked out anew at each call, so a kept instance follows
 * the date.
 */
import type { UsageRepository } from '@/data/repositories/UsageRepository'
import { startOfDay } from '@/util/dates'

export class GetUsageDataForTodayUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  call() {
    return this.usage.getAllUsedAppsSince(startOfDay(new Date()))
  }
}
