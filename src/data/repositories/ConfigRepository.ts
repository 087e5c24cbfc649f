/*
 * Passes the wanted configuration keys to the remote source and returns its answer, without
 * defaults or caching of its own.
 */
import type { ConfigurationKey } from '@/core/remoteConfiguration'
import type { Contract } from '@/util/streams'
import type { ConfigDataSource } from '../sources/ConfigDataSource'

export class ConfigRepositoryImpl {
  static readonly needs = ['ConfigDataSource'] as const

  constructor(private readonly remote: ConfigDataSource) {}

  getConfigs = (keys: readonly ConfigurationKey[]) => this.remote.getConfigs(keys)
}

export type ConfigRepository = Contract<ConfigRepositoryImpl>
