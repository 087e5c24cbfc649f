/** The answer of an experiment look-up in the attribution SDK. */
export enum KestravaExperimentResponse {
  ENABLED = 0,
  DISABLED = 1,
  NOT_IN_EXPERIMENT = 2,
  NOT_INITIALIZED = 3,
}

/** An experiment of the attribution SDK or of the remote configuration, with one of its variants. */
export interface ExperimentFlag {
  experiment: string
  variant: string
}

export const STREAKS_ENABLED: ExperimentFlag = { experiment: 'streaks', variant: 'enabled' }
export const STREAKS_DISABLED: ExperimentFlag = { experiment: 'streaks', variant: 'disabled' }
export const QUESTS_ENABLED: ExperimentFlag = { experiment: 'quests', variant: 'enabled' }
export const QUESTS_DISABLED: ExperimentFlag = { experiment: 'quests', variant: 'disabled' }
export const STREAKS_APPBAR_ENTRYPOINT_ENABLED: ExperimentFlag = {
  experiment: 'streaks_appbar_entrypoint',
  variant: 'enabled',
}
export const STREAKS_APPBAR_ENTRYPOINT_DISABLED: ExperimentFlag = {
  experiment: 'streaks_appbar_entrypoint',
  variant: 'disabled',
}
export const IAP_BADGE_COPY_V1: ExperimentFlag = { experiment: 'iap_badge_copy', variant: 'v1' }
export const IAP_BADGE_COPY_V2: ExperimentFlag = { experiment: 'iap_badge_copy', variant: 'v2' }
export const IAP_BADGE_COPY_V3: ExperimentFlag = { experiment: 'iap_badge_copy', variant: 'v3' }
export const IAP_BADGE_COPY_V4: ExperimentFlag = { experiment: 'iap_badge_copy', variant: 'v4' }
export const TEST_EXPERIMENT: ExperimentFlag = { experiment: 'exp_test', variant: 'enabled' }
export const APP_DETAILS_V2_ENABLED: ExperimentFlag = { experiment: 'game_details', variant: 'enabled' }

/** What the names of the attribution SDK's own experiments begin with. */
export const KESTRAVA_EXPERIMENT_PREFIX = 'exp_'

export const isKestravaExperimentName = (name: string) => name.toLowerCase().startsWith(KESTRAVA_EXPERIMENT_PREFIX)
