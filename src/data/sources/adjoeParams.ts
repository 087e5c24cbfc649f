import type { AdjoeParams } from '@/platform/playtime'

interface Origin {
  channelName?: string
  networkName?: string
  sourceBundleId?: string
}

/** Where the user came from, for the offerwall SDK: what isn't known is left out. */
export function toAdjoeParams(origin: Origin, encryptedPublisher?: string): AdjoeParams {
  const params: AdjoeParams = {
    uaChannel: origin.channelName,
    uaNetwork: origin.networkName,
    uaSubPublisherCleartext: origin.sourceBundleId,
    uaSubPublisherEncrypted: encryptedPublisher,
  }
  return Object.fromEntries(Object.entries(params).filter(([, text]) => text))
}
