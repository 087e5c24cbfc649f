/*
 * Fetches the user's active streaks and turns the days of their tasks into dates.
 */
import { type Observable, tap } from 'rxjs'
import type { Streak } from '@/core/engagement'
import type { StreakRepository } from '@/data/repositories/StreakRepository'
import { sanitizeTask } from '@/util/engagement/streaks'

export class GetActiveStreaksUseCase {
  static readonly needs = ['StreakRepository'] as const

  constructor(private readonly streaks: StreakRepository) {}

  call(): Observable<Streak[]> {
    return this.streaks.getActiveStreaks().pipe(
      tap(streaks => {
        // sanitizeTask changes the task in place, as its result is dropped. Streaks may come
        // without tasks.
        for (const { tasks } of streaks) if (Array.isArray(tasks)) tasks.forEach(sanitizeTask)
      }),
    )
  }
}
