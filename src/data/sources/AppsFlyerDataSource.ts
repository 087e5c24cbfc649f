import { defer, type Observable } from 'rxjs'
import { platform } from '@/platform/platform'
import type { Contract } from '@/util/streams'

export class AppsFlyerDataSourceImpl {
  /** The start waits for it, so a build without AppsFlyer has nobody to tell and goes on. */
  initAppsFlyer(uuid: string): Observable<void> {
    return defer(async () => platform.NBNativeAppsFlyerCustomerIdSetter?.setAppsFlyerCustomerUUID(uuid))
  }
}

export type AppsFlyerDataSource = Contract<AppsFlyerDataSourceImpl>
