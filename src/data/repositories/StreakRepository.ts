/*
 * Passes the question for active streaks on to the streak source, adding neither state nor error
 * handling of its own.
 */
import type { Contract } from '@/util/streams'
import type { StreakDataSource } from '../sources/StreakDataSource'

export class StreakRepositoryImpl {
  static readonly needs = ['StreakDataSource'] as const

  constructor(private readonly remote: StreakDataSource) {}

  getActiveStreaks = () => this.remote.getActiveStreaks()
}

export type StreakRepository = Contract<StreakRepositoryImpl>
