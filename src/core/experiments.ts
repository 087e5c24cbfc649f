/** The answer of an experiment look-up in the attribution SDK. */
export enum KestravaExperimentResponse {
  ENABLED = 0,
  DISABLED = 1,
  NOT_IN_EXPERIMENT = 2,
  NOT_INITIALIZED = 3,
}
