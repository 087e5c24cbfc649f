import { defer, EMPTY, type Observable, of, retry, TimeoutError, take, throwError, timeout } from 'rxjs'
import type { ILogger } from '@/core/ILogger'

export const FETCH_TIMEOUT_MS = 5000
const FETCH_MAX_RETRIES = 3

/** For the offerwall SDK, which may never answer: after the last attempt the stream ends empty. Failures are final. */
export function askWithinTime<T>(what: string, ask: () => Observable<T>, logger: ILogger): Observable<T> {
  return defer(ask).pipe(
    take(1),
    timeout({ first: FETCH_TIMEOUT_MS }),
    retry({
      delay: (error, attempt) => {
        if (!(error instanceof TimeoutError)) return throwError(() => error)
        logger.error(
          `Fetching ${what} timed out after ${FETCH_TIMEOUT_MS}ms (attempt ${attempt}/${FETCH_MAX_RETRIES}), cancelling and retrying`,
        )
        if (attempt < FETCH_MAX_RETRIES) return of(attempt)
        logger.error(`Fetching ${what} failed after ${FETCH_MAX_RETRIES} retries due to repeated timeouts`)
        return EMPTY
      },
    }),
  )
}
