import { defer, type Observable } from 'rxjs'
import { platform } from '@/platform/platform'
import type { Contract } from '@/util/streams'

export class AppsFlyerDataSourceImpl {
  initAppsFlyer(uuid: string): Observable<void> {
    return defer(async () => {
      const setter = platform.NBNativeAppsFlyerCustomerIdSetter
      if (!setter) throw new Error('This build has no NBNativeAppsFlyerCustomerIdSetter')
      setter.setAppsFlyerCustomerUUID(uuid)
    })
  }
}

export type AppsFlyerDataSource = Contract<AppsFlyerDataSourceImpl>
