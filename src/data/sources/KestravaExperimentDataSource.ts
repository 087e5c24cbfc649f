/*
 * Tells whether the user is in a given variant of an experiment. init has to come first; it counts
 * as done even when its fetch fails, so that variants from an earlier start can still be read.
 * After that is() asks the SDK synchronously and logs each key once until the next fetch.
 */
import type { Observable } from 'rxjs'
import { KestravaExperimentResponse } from '@/core/experiments'
import { platform } from '@/platform/platform'
import type { Contract } from '@/util/streams'
import { RemoteValues } from './RemoteValues'

/** The experiments of the attribution SDK. */
export class KestravaExperimentDataSourceImpl extends RemoteValues {
  init(): Observable<void> {
    return this.fetch(
      () => platform.kestrava.fetchAndActivateExperiments(),
      'Kestrava experiment initialization failed',
    )
  }

  is(key: string, expected: string): KestravaExperimentResponse {
    if (!this.isInitialized()) {
      this.logger.error('Calling is(), while KestravaExperimentDataSourceImpl is not initialized')
      // Kept apart from NOT_IN_EXPERIMENT, so that callers can tell "not known yet" from "not
      // taking part".
      return KestravaExperimentResponse.NOT_INITIALIZED
    }
    const variant = platform.kestrava.getExperimentVariant(key)
    if (!variant) {
      this.logOnce(key, `user not in kestrava-experiment ${key}`)
      return KestravaExperimentResponse.NOT_IN_EXPERIMENT
    }
    this.logOnce(key, `user is in kestrava-experiment ${key}: '${variant}'`)
    // With the variant "b", is(key, "b") gives ENABLED and is(key, "a") gives DISABLED.
    return variant === expected ? KestravaExperimentResponse.ENABLED : KestravaExperimentResponse.DISABLED
  }
}

export type KestravaExperimentDataSource = Contract<KestravaExperimentDataSourceImpl>
