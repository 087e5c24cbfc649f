import { catchError, type Observable, of } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import type { OfferwallEventType, SendAdjoeOfferwallEventUseCase } from '../offerwall/SendAdjoeOfferwallEventUseCase'

/** Tells the offerwall what the user answered. Never fails, so that the user's next step always follows. */
export function reportAnswer(
  sendOfferwallEvent: SendAdjoeOfferwallEventUseCase,
  type: OfferwallEventType,
  name: string,
): Observable<void> {
  return sendOfferwallEvent.call({ type }).pipe(
    catchError(error => {
      getLogger().error(`failed to send adjoe ${name} event`, error)
      return of(undefined)
    }),
  )
}
