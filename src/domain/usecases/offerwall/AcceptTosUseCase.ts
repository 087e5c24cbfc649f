/*
 * Records that the user accepted the terms: first with the offerwall's SDK, which the caller waits
 * for, then with the push service, the offerwall's events and the local storage, which run on
 * their own.
 */
import { merge, tap, timeout } from 'rxjs'
import { CrmEvents } from '@/core/analytics/CrmEvents'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'
import type { OfferwallRepository } from '@/data/repositories/OfferwallRepository'
import { logErrors } from '@/util/streams'
import type { PostEventPushWooshUseCase } from '../marketing/PostEventPushWooshUseCase'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from './SendAdjoeOfferwallEventUseCase'

/** For an SDK that never answers, in milliseconds: the user can then try again. */
const PATIENCE = 10_000

export class AcceptTosUseCase {
  static readonly needs = [
    'OfferwallRepository',
    'SendAdjoeOfferwallEventUseCase',
    'LocalStorageRepository',
    'PostEventPushWooshUseCase',
  ] as const

  constructor(
    private readonly offerwall: OfferwallRepository,
    private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase,
    private readonly storage: LocalStorageRepository,
    private readonly postPushEvent: PostEventPushWooshUseCase,
  ) {}

  /** Once the SDK knows, the others are told; nobody waits for them. */
  call() {
    // Without an answer within 10 seconds the stream fails, and tap is passed over: nobody is told
    // and nothing is stored.
    return this.offerwall.setTosAccepted().pipe(
      timeout(PATIENCE),
      tap(() => {
        // All three start at once. Each has its own logErrors, since an error that reached merge
        // would end the other two. The caller may get its value before TOS_ACCEPTED is stored, and
        // unsubscribing doesn't stop them.
        merge(
          this.postPushEvent
            .call({ event: CrmEvents.TOS_ACCEPT })
            .pipe(logErrors('failed to send pushwoosh event tos accepted')),
          this.sendOfferwallEvent
            .call({ type: OfferwallEventType.AGB_ACCEPTED })
            .pipe(logErrors('failed to send adjoe event tos accepted')),
          this.storage
            .saveValue(AsyncStorageKeys.TOS_ACCEPTED, true)
            .pipe(logErrors('failed to save tos accepted to local storage')),
        ).subscribe()
      }),
    )
  }
}
