import { catchError, defer, type Observable, retry, throwError, timeout } from 'rxjs'
import { LocalException } from '@/core/LocalException'

/** How long to wait for the storage of a busy phone, in milliseconds. */
const PATIENCE = 10_000

/** Asks the phone's storage, and once more if that fails: a store that was busy answers the second time. */
export function localStream<T>(operation: () => Promise<T>): Observable<T> {
  return defer(operation).pipe(
    timeout(PATIENCE),
    retry(1),
    catchError(error => throwError(() => new LocalException(error))),
  )
}
