import type { PayoutId, WalletEntriesData } from '@/core/backendRecords'
import type { PayoutCategory } from '@/core/payoutCatalogue'
import { mayStillBeBooked, type SentRequest, sumWhenBooked } from '../sentRequests'

/**
 * The life of a payout as the phone notes it, from before it is sent: the app may be left or ended at any step. It only
 * moves forward. Until its user knows how it ended, the same reward isn't paid again. One that was refused, or that the
 * wallet should have shown by now, was never made: its note goes.
 */
export enum PayoutState {
  /** Nobody can tell whether it was made, until the wallet does. */
  IN_DOUBT = 'inDoubt',
  /** The backend has said yes, or the wallet shows it. */
  MADE = 'made',
  /** The user has been told. The note stays until the wallet must have shown the payout. */
  KNOWN = 'known',
}

/** A payout as it is noted. The wallet counts one booking more for each. */
export interface SentPayout extends PayoutId, SentRequest {
  /** The price in coins. */
  units: number
  /** What the news calls it. */
  category?: Pick<PayoutCategory, 'name' | 'provider' | 'optionType'>
  state: PayoutState
}

export const isInDoubt = ({ state }: SentPayout) => state === PayoutState.IN_DOUBT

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
