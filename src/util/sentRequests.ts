/**
 * What the app asks the backend to pay is noted on the phone before it is sent: answers get lost, the wallet shows
 * payments late, and the backend pays whatever it is asked for.
 */
export interface SentRequest {
  /** By the backend's clock, in milliseconds: users set the phone's. */
  sentAt: number
  /** How much of the kind the wallet showed then. */
  shownBefore: number
  /** How much more it shows once this is booked. */
  amount: number
}

/** In milliseconds. What isn't booked by then has failed or was cancelled. */
export const LONGEST_BOOKING = 10 * 60_000

/** After a clock was set back, the time that is left must not grow. */
export const mayStillBeBooked = ({ sentAt }: Pick<SentRequest, 'sentAt'>, now: number) =>
  Math.abs(now - sentAt) < LONGEST_BOOKING

/** What the wallet shows once all of these are booked. Each comes on top of those that were sent before it. */
export const sumWhenBooked = (requests: Omit<SentRequest, 'sentAt'>[]) =>
  requests.reduce((sum, { shownBefore, amount }) => Math.max(sum, shownBefore) + amount, 0)
