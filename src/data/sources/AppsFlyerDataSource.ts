import { defer, type Observable } from 'rxjs'
import { platform } from '@/platform/platform'
import { askPhone } from '@/util/askPhone'
import type { Contract } from '@/util/streams'

export class AppsFlyerDataSourceImpl {
  /** The start waits for it, so a build without AppsFlyer has nobody to tell and goes on. */
  initAppsFlyer(uuid: string): Observable<void> {
    const setUser = async () => platform.NBNativeAppsFlyerCustomerIdSetter?.setAppsFlyerCustomerUUID(uuid)
    return defer(() => askPhone('setAppsFlyerCustomerUUID', setUser, () => {}))
  }
}

export type AppsFlyerDataSource = Contract<AppsFlyerDataSourceImpl>
