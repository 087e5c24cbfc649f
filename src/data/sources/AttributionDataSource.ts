import { defer, type Observable, tap } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import type { KestravaAdapter } from '@/platform/kestrava'
import { platform } from '@/platform/platform'
import { askPhone } from '@/util/askPhone'
import { addContextToErrors, type Contract, startNow } from '@/util/streams'
import { getAdvertiserId, getAttribution, getTestGroupId } from '../api/attribution'

const ADAPTERS: KestravaAdapter[] = ['Firebase', 'Facebook', 'Google ODM']

/** The attribution SDK: what it is asked for starts at the call, what it is told when somebody listens. */
export class AttributionDataSourceImpl {
  initialize(apiToken: string): Observable<void> {
    return startNow(async () => {
      await tell('initialize', () => platform.kestrava.initialize(apiToken))
      await this.registerAdapters()
    }).pipe(addContextToErrors('Kestrava.initialize'))
  }

  /** Where the user came from; fails when the SDK can't say. */
  getSubIds() {
    return startNow(async () => {
      const { channel, partner, campaign, sourceBundleId } = (await getAttribution()) ?? {}
      if (!channel || !partner || !campaign) throw new Error('The attribution lacks its channel, partner or campaign')
      return {
        channelName: channel.name,
        networkName: partner.name,
        sourceBundleId,
        campaignName: campaign.name,
      }
    }).pipe(addContextToErrors('Kestrava.getAttribution'))
  }

  getAttribution() {
    return startNow(getAttribution).pipe(addContextToErrors('Kestrava.getAttribution'))
  }

  getAdvertisingId = () => startNow(getAdvertiserId)
  /** 0 for a user without one. */
  getTestGroup = () => startNow(getTestGroupId)
  setCustomUserId = (userId: string) => defer(() => tell('setUserId', () => platform.kestrava.setUserId(userId)))

  setExperimentVariant(experiment: string, variant: string): Observable<void> {
    return defer(() =>
      tell('setExperimentVariant', () => platform.kestrava.setExperimentVariant(experiment, variant, [], Date.now())),
    ).pipe(tap({ error: error => getLogger().error('Failed to set experiment variant', error) }))
  }

  async registerAdapters(): Promise<void> {
    await Promise.all(ADAPTERS.map(name => this.registerAdapter(name)))
  }

  /** Never fails: the SDK works without its adapters. */
  async registerAdapter(name: KestravaAdapter): Promise<void> {
    try {
      const isRegistered = await askPhone(`registerAdapter ${name}`, () => platform.kestrava.registerAdapter(name))
      if (isRegistered) return
      getLogger().error(`${name} adapter registration returned false (module missing or native registration failed)`)
    } catch (error) {
      getLogger().error(`Failed to register ${name} adapter`, error)
    }
  }
}

/** The SDK goes on with what it was told, also when the app no longer waits for it. */
const tell = (operation: string, call: () => Promise<void>) => askPhone(operation, call, () => {})

export type AttributionDataSource = Contract<AttributionDataSourceImpl>
