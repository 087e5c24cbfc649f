import { defer, type Observable, tap } from 'rxjs'
import { AppDependencies } from '@/core/AppDependencies'
import { CrmEvents } from '@/core/analytics/CrmEvents'
import { getLogger } from '@/core/moduleLogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import type { PostEventPushWooshUseCase } from '../marketing/PostEventPushWooshUseCase'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from './SendAdjoeOfferwallEventUseCase'

export class AcceptTosUseCase {
  static readonly needs = [
    AppDependencies.OfferwallRepository,
    AppDependencies.SendAdjoeOfferwallEventUseCase,
    AppDependencies.LocalStorageRepository,
    AppDependencies.PostEventPushWooshUseCase,
  ] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase,
    private readonly storage: LocalStorageRepository,
    private readonly postPushEvent: PostEventPushWooshUseCase,
  ) {}

  /** Once the SDK knows, the others are told; nobody waits for them. */
  call() {
    return this.offerwall.setTosAccepted().pipe(
      tap(() => {
        start('failed to send pushwoosh event tos accepted', () =>
          this.postPushEvent.call({ event: CrmEvents.TOS_ACCEPT }),
        )
        start('failed to send adjoe event tos accepted', () =>
          this.sendOfferwallEvent.call({ type: OfferwallEventType.AGB_ACCEPTED }),
        )
        start('failed to save tos accepted to local storage', () =>
          this.storage.saveValue(AsyncStorageKeys.TOS_ACCEPTED, true),
        )
      }),
    )
  }
}

function start(failure: string, effect: () => Observable<unknown>) {
  defer(effect).subscribe({ error: error => getLogger().error(failure, error) })
}
