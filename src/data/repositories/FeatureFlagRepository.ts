import { forkJoin, map, type Observable } from 'rxjs'
import { KestravaExperimentResponse } from '@/core/experiments'
import { getLogger } from '@/core/moduleLogger'
import type { Contract } from '@/util/streams'
import type { FirebaseRemoteDataSource } from '../sources/FirebaseRemoteDataSource'
import type { KestravaExperimentDataSource } from '../sources/KestravaExperimentDataSource'

/** The attribution SDK's experiments decide; Firebase is asked about those that the user is not in. */
export class FeatureFlagRepositoryImpl {
  static readonly needs = ['FirebaseRemoteDataSource', 'KestravaExperimentDataSource'] as const

  private readonly unreadable = new Set<string>()

  constructor(
    private readonly firebase: FirebaseRemoteDataSource,
    private readonly kestrava: KestravaExperimentDataSource,
  ) {}

  init(uuid: string, advertisingId?: string): Observable<void> {
    return forkJoin([this.firebase.init(uuid, advertisingId), this.kestrava.init()]).pipe(map(() => {}))
  }

  /** One that can't be read is off: whoever asks has more to do than what hangs on it. */
  is(experiment: string, variant: string): boolean {
    try {
      return this.read(experiment, variant)
    } catch (error) {
      // Components ask at every drawing.
      if (!this.unreadable.has(experiment)) getLogger().error(`Could not read the feature flag ${experiment}`, error)
      this.unreadable.add(experiment)
      return false
    }
  }

  isInitialized(): boolean {
    return this.firebase.isInitialized() && this.kestrava.isInitialized()
  }

  private read(experiment: string, variant: string): boolean {
    const answer = this.kestrava.is(experiment, variant)
    if (answer === KestravaExperimentResponse.NOT_IN_EXPERIMENT) return this.firebase.is(experiment, variant)
    return answer === KestravaExperimentResponse.ENABLED
  }
}

export type FeatureFlagRepository = Contract<FeatureFlagRepositoryImpl>
