/*
 * Decides whether a user gets third-party offerwalls, which takes both a fraud status of at least
 * RESTRICTED and a third-party provider in the profile's list.
 */
import { FraudStatus } from '@/core/backendRecords'

/** The offerwall providers as the user's profile lists them. */
export enum OFFERWALL_TYPES {
  ADJOE_PLAYTIME = 0,
  ADJOE_ADVANCE = 1,
  FYBER = 101,
  TAPJOY = 102,
  BITLABS = 104,
}

const THIRD_PARTIES = [OFFERWALL_TYPES.FYBER, OFFERWALL_TYPES.TAPJOY, OFFERWALL_TYPES.BITLABS]

interface OfferwallUser {
  fraudStatus?: number
  offerwalls?: number[] | null
}

export function shouldReceiveThirdPartyOfferWalls(user?: OfferwallUser | null): boolean {
  // A missing status counts as NONE.
  const isRestricted = (user?.fraudStatus ?? FraudStatus.NONE) >= FraudStatus.RESTRICTED
  return isRestricted && THIRD_PARTIES.some(provider => user?.offerwalls?.includes(provider))
}
