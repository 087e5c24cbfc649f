/*
 * Turns the calls of the Pushwoosh SDK into observables. Each method wraps its call in defer, so
 * calling the method alone does nothing: the SDK is reached at subscription, and an exception
 * thrown by the call arrives as an error of the observable.
 */
import { catchError, defer, type Observable, of, throwError } from 'rxjs'
import type { PushTags } from '@/platform/marketing'
import { platform } from '@/platform/platform'
import { type Contract, startNow } from '@/util/streams'

/** The push and CRM service, asked anew by everyone who listens. */
export class CRMDataSourceImpl {
  initialize(appId: string, projectNumber: string): Observable<void> {
    return defer(() => platform.pushwoosh.init({ pw_appid: appId, project_number: projectNumber })).pipe(
      catchError(cause => throwError(() => new Error('Failed to initialize Pushwoosh', { cause }))),
    )
  }

  /** Yields the push token. */
  register = () => defer(() => platform.pushwoosh.register())
  unregister = () => defer(() => platform.pushwoosh.unregister())
  setTags = (tags: PushTags) => defer(() => platform.pushwoosh.setTags(tags))

  /** Doesn't wait for the service and never fails. */
  postEvent(event: string, attributes: Record<string, string> = {}): Observable<void> {
    return defer(() => {
      // The result of startNow is dropped on purpose of the contract above: the subscriber gets
      // its value at once, whatever becomes of the event.
      startNow(() => platform.pushwoosh.postEvent(event, attributes))
      return of(undefined)
    })
  }

  /**
   * The SDK hands the token to a callback, so the promise settles when that callback is called.
   */
  getPushToken = () => defer(() => new Promise<string>(resolve => platform.pushwoosh.getPushToken(resolve)))
  setUserId = (userId: string) => defer(() => platform.pushwoosh.setUserId(userId))
  setEmailAddress = (email: string) => defer(() => platform.pushwoosh.setEmails(email))
}

export type CRMDataSource = Contract<CRMDataSourceImpl>
