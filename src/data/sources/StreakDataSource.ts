/*
 * Each call builds a new GET request for the daily streaks, whose answer passes through list() on
 * its way to the caller.
 */
import type { Streak } from '@/core/engagement'
import type { Contract } from '@/util/streams'
import { list, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class StreakDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  getActiveStreaks = () => this.api.get<Streak[]>('/game/v1/daily-streak').pipe(list())
}

export type StreakDataSource = Contract<StreakDataSourceImpl>
