/*
 * Passes calls for attribution, the advertising id, the test group and experiment variants
 * straight to the attribution source. It keeps no state and enforces no order between initialize
 * and the rest, so callers see the source's own results and failures.
 */
import type { Contract } from '@/util/streams'
import type { AttributionDataSource } from '../sources/AttributionDataSource'

export class AttributionRepositoryImpl {
  static readonly needs = ['AttributionDataSource'] as const

  constructor(private readonly attribution: AttributionDataSource) {}

  initialize = (apiToken: string) => this.attribution.initialize(apiToken)
  getAdvertisingId = () => this.attribution.getAdvertisingId()
  getAttributionTestGroup = () => this.attribution.getTestGroup()
  setCustomUserId = (userId: string) => this.attribution.setCustomUserId(userId)
  setExperimentVariant = (experiment: string, variant: string) =>
    this.attribution.setExperimentVariant(experiment, variant)
}

export type AttributionRepository = Contract<AttributionRepositoryImpl>
