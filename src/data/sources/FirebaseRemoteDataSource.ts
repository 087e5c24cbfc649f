/*
 * Reads feature flags from Firebase Remote Config. init has to run first, since is() answers false
 * until the inherited fetch has finished, with or without success; after that is() reads the
 * activated values synchronously.
 */
import type { Observable } from 'rxjs'
import { platform } from '@/platform/platform'
import { isSandbox } from '@/util/brand'
import type { Contract } from '@/util/streams'
import { RemoteValues } from './RemoteValues'

/**
 * In milliseconds: 12 * 60 * 60 * 1000 = 43,200,000, which is twelve hours. With 0 in the sandbox,
 * each init may fetch anew.
 */
const FETCH_INTERVAL = isSandbox ? 0 : 12 * 60 * 60 * 1000

/** Firebase's remote configuration. */
export class FirebaseDataSourceImpl extends RemoteValues {
  init(uuid: string, advertisingId?: string): Observable<void> {
    return this.fetch(async () => {
      // The user properties and the interval are set before the fetch, because conditions in
      // Remote Config can depend on the former and the fetch obeys the latter.
      await platform.firebase.setUserProperty('uuid', uuid)
      if (advertisingId) await platform.firebase.setUserProperty('advertisingId', advertisingId)
      await platform.firebase.setMinimumFetchInterval(FETCH_INTERVAL)
      await platform.firebase.fetchAndActivate()
    }, 'Initialization failed')
  }

  is(key: string, expected: string): boolean {
    if (!this.isInitialized()) {
      this.logger.error('Calling is(), while FirebaseDataSourceImpl is not initialized')
      return false
    }
    const { source, value } = platform.firebase.getValue(key)
    // Firebase gives the source "static" when it has neither a fetched nor a default value for the
    // key. Such a fallback must not match, whatever is expected.
    const hasValue = source !== 'static'
    if (hasValue && value) {
      this.logOnce(key, `firebase feature-flag ${key}: '${value}'`, { experiment: key, variant: value })
    } else {
      this.logOnce(key, `firebase feature-flag ${key}: no value`)
    }
    return hasValue && value === expected
  }
}

export type FirebaseRemoteDataSource = Contract<FirebaseDataSourceImpl>
