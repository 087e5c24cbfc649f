import type { ConfigurationKey, RemoteConfiguration } from '@/core/remoteConfiguration'
import type { Contract } from '@/util/streams'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class ConfigDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  /** In whatever order the keys come, they make the same request, so that its answer can serve again. */
  getConfigs(keys: readonly ConfigurationKey[]) {
    const list = [...keys].sort().map(encodeURIComponent).join(',')
    return this.api.get<RemoteConfiguration>(`/config/v1/configs?keys=${list}`).pipe(body())
  }
}

export type ConfigDataSource = Contract<ConfigDataSourceImpl>
