/*
 * Wraps the flag repository for the app and adds an observable loading state around its start.
 * Lookups go straight to the repository and do not wait for init.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import type { ExperimentFlag } from '@/core/experiments'
import type { FeatureFlagRepository } from '@/data/repositories/FeatureFlagRepository'

/** Says which experiments the user takes part in; until they are loaded, in none. */
export class FeatureFlagStore {
  static readonly needs = ['FeatureFlagRepository'] as const

  loading = false

  constructor(private readonly flags: FeatureFlagRepository) {
    makeAutoObservable(this)
  }

  async init(uuid: string, advertisingId?: string): Promise<void> {
    this.loading = true
    // There is no catch: a failure reaches the caller, while the finally block ends the loading
    // state in both cases.
    try {
      await firstValueFrom(this.flags.init(uuid, advertisingId))
    } finally {
      runInAction(() => {
        this.loading = false
      })
    }
  }

  is({ experiment, variant }: ExperimentFlag): boolean {
    // Both names are lowered, so "Streaks" with "ENABLED" asks for "streaks" with "enabled".
    return this.flags.is(experiment.toLowerCase(), variant.toLowerCase())
  }

  isLoading(): boolean {
    return this.loading
  }
}
