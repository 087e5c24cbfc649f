import type { PayoutId, WalletEntriesData } from '@/core/backendRecords'
import type { PayoutCategory } from '@/core/payoutCatalogue'
import { mayStillBeBooked, type SentRequest, sumWhenBooked } from '../sentRequests'

/** A payout as it is noted. The wallet counts one booking more for each. */
export interface SentPayout extends PayoutId, SentRequest {
  /** The price in coins. */
  units: number
  /** What the news calls it. */
  category?: Pick<PayoutCategory, 'name' | 'provider' | 'optionType'>
  /** The backend or the wallet says so. Notes of older builds lack it. */
  isMade?: boolean
  /** The user has been told that it was made. */
  isKnown: boolean
}

/** Nobody can tell whether it was made, until the wallet does. */
export const isInDoubt = ({ isMade, isKnown }: SentPayout) => !isMade && !isKnown

export const isSameReward = (one: PayoutId, other: PayoutId) => one.id === other.id && one.type === other.type

/**
 * How often the wallet shows that this reward was paid: an entry may stand for several payouts. One that doesn't name its
 * reward is known by the price.
 */
export function countBookings(reward: PayoutId & { units: number }, entries: readonly WalletEntriesData[]): number {
  return entries.reduce((count, { value, extra, elementCount }) => {
    const payouts = elementCount || 1
    const booked = extra?.option?.option?.id
    const isOfReward = booked?.type ? isSameReward(booked, reward) : value.amount / payouts === -reward.units
    return isOfReward && value.amount <= 0 ? count + payouts : count
  }, 0)
}

/** Bookings count for the earlier payouts of the reward first, if they could still come when this one was sent. */
export function isBooked(
  payout: SentPayout,
  sent: readonly SentPayout[],
  entries: readonly WalletEntriesData[],
): boolean {
  const earlier = sent.filter(
    other =>
      other !== payout && !isInDoubt(other) && isSameReward(other, payout) && mayStillBeBooked(other, payout.sentAt),
  )
  return countBookings(payout, entries) >= sumWhenBooked([...earlier, payout])
}
