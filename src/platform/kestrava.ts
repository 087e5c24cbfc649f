export interface KestravaAttribution {
  channel?: { name?: string }
  partner?: { name?: string }
  campaign?: { name?: string }
  sourceBundleId?: string
  sourceId?: string
}

/**
 * The amount means nothing without its unit: 90 in "seconds" is the same time as 90000 in
 * "milliseconds".
 */
export interface KestravaValue {
  amount: number
  unit: 'seconds' | 'milliseconds' | 'count'
}

export interface KestravaAppEvent {
  kind: 'app'
  name: string
  /** In order; a key may stand twice. */
  dimensions: { key: string; value: string }[]
  value?: KestravaValue
}

export interface KestravaAdEvent {
  kind: 'ad'
  action: string
  bundleId?: string
  placement?: string
  adSdkName?: string
  adUnit?: string
  value?: KestravaValue
}

/**
 * Checking `kind` narrows the type: `dimensions` exists only on "app" events, `placement` only on
 * "ad" events.
 */
export type KestravaEvent = KestravaAppEvent | KestravaAdEvent

export type KestravaAdapter = 'Firebase' | 'Facebook' | 'Google ODM'

/** The attribution, experiment and analytics SDK. */
export interface Kestrava {
  initialize(apiToken: string): Promise<void>
  registerAdapter(name: KestravaAdapter): Promise<boolean>
  getAttribution(): Promise<KestravaAttribution | null>
  getAdvertiserIdInfo(): Promise<{ advertiserId?: string } | null>
  getTestGroupId(): Promise<number | null>
  setUserId(userId: string): Promise<void>
  setExperimentVariant(experiment: string, variant: string, data: unknown[], time: number): Promise<void>
  fetchAndActivateExperiments(): Promise<void>
  /** The user's variant, the empty text outside the experiment. */
  getExperimentVariant(experiment: string): string
  publishEvent(event: KestravaEvent): Promise<unknown>
  /** Returns the function that ends the subscription. */
  registerAttributionListener(onAttribution: (result: { campaignType?: string }) => void): () => void
  getRetargetingParameters(): Promise<{ promotion?: string } | null>
}
