/*
 * Tells the Facebook SDK which user its app events belong to. The SDK is called at subscription,
 * and the debug line is written only after askPhone has come back without an error. Errors that
 * get through carry the tag FacebookAnalytics.setUserId.
 */
import { defer, type Observable } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import { platform } from '@/platform/platform'
import { askPhone } from '@/util/askPhone'
import { addContextToErrors, type Contract } from '@/util/streams'

export class FacebookAnalyticsDataSourceImpl {
  setUserId(userId: string): Observable<void> {
    return defer(async () => {
      // A build without the SDK answers with a promise that fails.
      await askPhone(
        'setUserID',
        () => platform.appEventsLogger.setUserID(userId),
        () => {},
      )
      getLogger().debug(`set facebook user id to ${userId}`)
    }).pipe(addContextToErrors('FacebookAnalytics.setUserId'))
  }
}

export type FacebookAnalyticsDataSource = Contract<FacebookAnalyticsDataSourceImpl>
