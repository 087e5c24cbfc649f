/*
 * Logs the start and the end of an operation given as an Observable, under its name with the phase
 * added. Both wrappers go through traced, which does nothing until somebody subscribes and then
 * runs the operation, passing on its first value or its error.
 */
import { defer, map, Observable, take } from 'rxjs'
import type { LogProperties } from '@/core/ILogger'
import { getLogger } from '@/core/moduleLogger'

export interface Timed<T> {
  result: T
  /** Milliseconds, as decimal text. */
  time: string
}

export function functionCallTime<T>(operation: () => Observable<T>): Observable<Timed<T>> {
  // The clock starts at the call, not on subscription; traced calls this inside defer, so there
  // the two coincide.
  const start = performance.now()
  return operation().pipe(map(result => ({ result, time: String(performance.now() - start) })))
}

export function reportAlarm(name: string, phase: string, extraProperties: LogProperties = {}) {
  getLogger().info(`${name}_${phase}`, { ...extraProperties }, 'alarm')
}

export function reportAlarmWrapper<T>(
  operation: () => Observable<T>,
  name: string,
  extraProperties?: LogProperties,
): Observable<T> {
  return traced(operation, name, () => extraProperties)
}

export function reportAlarmWrapperWithTime<T>(
  operation: () => Observable<T>,
  name: string,
  extraProperties?: LogProperties,
): Observable<T> {
  const timed = () => functionCallTime(operation)
  return traced(timed, name, ({ time }) => ({ time, ...extraProperties })).pipe(map(({ result }) => result))
}

function traced<T>(
  operation: () => Observable<T>,
  name: string,
  propertiesOf: (value: T) => LogProperties | undefined,
): Observable<T> {
  return new Observable(subscriber => {
    reportAlarm(name, 'start')
    // Runs on when the caller stops listening, so that every start has its finish or fail.
    defer(operation)
      .pipe(take(1))
      .subscribe({
        // With take(1) a finish is told at most once, and before the caller gets the value.
        next: value => {
          reportAlarm(name, 'finish', propertiesOf(value))
          subscriber.next(value)
        },
        // Also reached when operation throws before returning a stream, since defer turns that
        // into an error.
        error: error => {
          reportAlarm(name, 'fail')
          subscriber.error(error)
        },
        complete: () => subscriber.complete(),
      })
  })
}
