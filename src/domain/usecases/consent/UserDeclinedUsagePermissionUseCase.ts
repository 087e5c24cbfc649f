/*
 * Tells the offerwall that the user refused usage access. As in DeclineToSUseCase, a failure is
 * logged and undefined yielded, so whoever waits for the answer isn't held up.
 */
import { of } from 'rxjs'
import { logErrors } from '@/util/streams'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'

export class UserDeclinedUsagePermissionUseCase {
  static readonly needs = ['SendAdjoeOfferwallEventUseCase'] as const

  constructor(private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase) {}

  call() {
    return this.sendOfferwallEvent
      .call({ type: OfferwallEventType.USAGE_PERMISSION_DECLINED })
      .pipe(logErrors('failed to send adjoe usage permission declined event', of(undefined)))
  }
}
