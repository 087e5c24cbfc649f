import { forkJoin, map, type Observable } from 'rxjs'
import { KestravaExperimentResponse } from '@/core/experiments'
import type { Contract } from '@/util/streams'
import type { FirebaseRemoteDataSource } from '../sources/FirebaseRemoteDataSource'
import type { KestravaExperimentDataSource } from '../sources/KestravaExperimentDataSource'

/** The attribution SDK's experiments decide; Firebase is asked about those that the user is not in. */
export class FeatureFlagRepositoryImpl {
  static readonly needs = ['FirebaseRemoteDataSource', 'KestravaExperimentDataSource'] as const

  constructor(
    private readonly firebase: FirebaseRemoteDataSource,
    private readonly kestrava: KestravaExperimentDataSource,
  ) {}

  init(uuid: string, advertisingId?: string): Observable<void> {
    return forkJoin([this.firebase.init(uuid, advertisingId), this.kestrava.init()]).pipe(map(() => {}))
  }

  is(experiment: string, variant: string): boolean {
    const answer = this.kestrava.is(experiment, variant)
    if (answer === KestravaExperimentResponse.NOT_IN_EXPERIMENT) return this.firebase.is(experiment, variant)
    return answer === KestravaExperimentResponse.ENABLED
  }

  isInitialized(): boolean {
    return this.firebase.isInitialized() && this.kestrava.isInitialized()
  }
}

export type FeatureFlagRepository = Contract<FeatureFlagRepositoryImpl>
