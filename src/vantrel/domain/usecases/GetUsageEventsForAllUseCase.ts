/*
 * Asks the usage repository for the events between two times, passing both on without limiting or
 * checking them.
 */
import type { UsageRepository } from '@/data/repositories/UsageRepository'

export class GetUsageEventsForAllUseCase {
  static readonly needs = ['UsageRepository'] as const

  constructor(private readonly usage: UsageRepository) {}

  call({ start, end }: { start: Date; end: Date }) {
    return this.usage.getUsageEvents(start, end)
  }
}
