/*
 * Gathers the keys, given as separate arguments, into one array and asks the repository for them
 * in a single call.
 */
import type { ConfigurationKey } from '@/core/remoteConfiguration'
import type { ConfigRepository } from '@/data/repositories/ConfigRepository'

export class GetConfigsUseCase {
  static readonly needs = ['ConfigRepository'] as const

  constructor(private readonly configuration: ConfigRepository) {}

  call(...keys: ConfigurationKey[]) {
    return this.configuration.getConfigs(keys)
  }
}
