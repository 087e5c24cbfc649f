/*
 * Tells the offerwall that the user declined the terms. If that fails, the error is logged and
 * undefined is yielded instead, so a caller waiting for a value goes on.
 */
import { of } from 'rxjs'
import { logErrors } from '@/util/streams'
import { OfferwallEventType, type SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'

export class DeclineToSUseCase {
  static readonly needs = ['SendAdjoeOfferwallEventUseCase'] as const

  constructor(private readonly sendOfferwallEvent: SendAdjoeOfferwallEventUseCase) {}

  call() {
    return this.sendOfferwallEvent
      .call({ type: OfferwallEventType.AGB_DECLINED })
      .pipe(logErrors('failed to send adjoe tos declined event', of(undefined)))
  }
}
