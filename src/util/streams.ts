import {
  catchError,
  EMPTY,
  from,
  type MonoTypeOperatorFunction,
  type Observable,
  type OperatorFunction,
  throwError,
} from 'rxjs'
import { toLogText } from '@/core/failureText'
import { getLogger } from '@/core/moduleLogger'

/** What others see of a class: fakes can stand in for it, its private fields don't count. */
export type Contract<T> = { [K in keyof T]: T[K] }

/** A stream of one answer whose operation starts now and not when somebody listens. */
export function startNow<T>(operation: () => Promise<T> | T): Observable<T> {
  const answer = (async () => operation())()
  // A failure that nobody listens to is no failure of the app.
  answer.catch(() => {})
  return from(answer)
}

/** Says in a failure's message where it happened; the failure itself stays what it is. */
export function addContextToErrors<T>(context: string): MonoTypeOperatorFunction<T> {
  return catchError(cause => {
    const error = cause instanceof Error ? cause : new Error(toLogText(cause), { cause })
    // Two listeners may share one failure.
    if (!error.message.includes(`${context}: `)) error.message = `${context}: ${error.message}`
    return throwError(() => error)
  })
}

/** Logs a failure and goes on with what stands in for it: by default the stream just ends. */
export function logErrors<T, S = never>(message: string, standIn: Observable<S> = EMPTY): OperatorFunction<T, T | S> {
  return catchError(error => {
    getLogger().error(message, error)
    return standIn
  })
}
