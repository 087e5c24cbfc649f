import { map } from 'rxjs'
import type { ConfigurationKey, RemoteConfiguration } from '@/core/remoteConfiguration'
import type { Contract } from '@/util/streams'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class ConfigDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /** Whatever the order of the keys, the request is the same, so that its answer can serve again. */
  getConfigs(keys: readonly ConfigurationKey[]) {
    const list = [...keys].sort().map(encodeURIComponent).join(',')
    return this.api.get<RemoteConfiguration | undefined>(`/config/v1/configs?keys=${list}`).pipe(
      body(),
      map((values): RemoteConfiguration => values ?? {}),
    )
  }
}

export type ConfigDataSource = Contract<ConfigDataSourceImpl>
