import { reportError } from '@/core/reportError'
import { getAttribution } from '../api/attribution'

export interface SubIds {
  channelName?: string
  networkName?: string
  sourceBundleId?: string
  sourceId?: string
}

/** The attribution as the SDK has it; a user without one has no sub-ids. */
export async function getSubIds(): Promise<SubIds> {
  const attribution = await getAttribution()
  if (!attribution) {
    reportError('User attribution is null')
    return {}
  }
  const { channel, partner, sourceBundleId, sourceId } = attribution
  if (!channel || !partner) throw new Error('The attribution names no channel or partner')
  return { channelName: channel.name, networkName: partner.name, sourceBundleId, sourceId }
}
