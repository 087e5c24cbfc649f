/*
 * Joins the phone's usage events since a given start with the installed partner games, and sends
 * the backend the activity events of those games. call waits for both sources, then send filters,
 * logs and reports. An error from either source or from the sending is logged and still reaches
 * the subscriber.
 */
import { forkJoin, type Observable, of, switchMap, take, tap } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import type { PartnerApp } from '@/core/partnerApp'
import { ACTIVITY_EVENTS } from '@/core/usage'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { UsageRepository } from '@/data/repositories/UsageRepository'
import type { UsageEvent } from '@/platform/usageStatistics'

/** Reports to the backend when the installed partner games came to the front and left it. */
export class SendUsageEventsUseCase {
  static readonly needs = ['UsageRepository', 'OfferwallRepository'] as const

  constructor(
    private readonly usage: UsageRepository,
    private readonly offerwall: OfferwallRepository,
  ) {}

  /** The reported time ends at the call. */
  call(start: Date): Observable<void> {
    // The end time is taken outside the stream, so a late subscription does not stretch the
    // period.
    const events = this.usage.getUsageEvents(start, new Date())
    // forkJoin waits for both sources to complete; take(1) ends the games after their first list.
    return forkJoin([events, this.offerwall.fetchInstalledApps().pipe(take(1))]).pipe(
      switchMap(([usageEvents, { result }]) => this.send(usageEvents, result)),
      tap({ error: error => getLogger().error('Error fetching or sending usage stats', error) }),
    )
  }

  private send(usageEvents: UsageEvent[], games: PartnerApp[]): Observable<void> {
    const packageNames = new Set(games.map(({ packageName }) => packageName))
    const events = usageEvents.filter(
      ({ packageName, eventType }) => packageNames.has(packageName) && ACTIVITY_EVENTS.includes(eventType),
    )
    const counts = { installedApps: String(games.length), usageEvents: String(usageEvents.length) }
    // No empty report is sent, yet the stream emits, so the caller sees a normal end.
    if (events.length === 0) {
      getLogger().info('no usage events for installed apps', counts)
      return of(undefined)
    }
    getLogger().info('sent usage events', { ...counts, installedAppsUsageEvents: String(events.length) })
    return this.usage.sendUsageEvents(events)
  }
}
