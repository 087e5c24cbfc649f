import { readInstant } from '@/util/dates'

/** Answers take a while, so that a smaller difference of the clocks says nothing. In milliseconds. */
const SMALLEST_DIFFERENCE = 60_000

/** A request takes no longer by itself: the phone has slept over its answer, whose time is long past. In milliseconds. */
const LONGEST_REQUEST = 10_000

/** With all that comes before it, such as a new token. In milliseconds. */
const LONGEST_WAIT = 60_000

/** How far the phone's clock is ahead of the backend's: users set it as they like. */
let difference = 0

/** Takes the "Date" of an answer that has just come. Both of the phone's times are by its own clock. */
export function compareClocks(date: string | null, sentAt: number) {
  const now = Date.now()
  if (now - sentAt > LONGEST_REQUEST) return
  const measured = now - Date.parse(date ?? '')
  if (Math.abs(measured - difference) > SMALLEST_DIFFERENCE) difference = measured
}

export const getBackendTime = () => Date.now() - difference

/** Whether what began then may go on. Else the phone has slept since, or a clock was set. Both times are by one clock. */
export function isStillFresh(time: number, now = getBackendTime()): boolean {
  return time <= now && now - time <= LONGEST_WAIT
}

/** When something happened by the phone's clock, so that it falls on the phone's day. */
export function toPhoneTime(createdOn: string): string {
  const time = readInstant(createdOn).getTime() + difference
  return difference === 0 || Number.isNaN(time) ? createdOn : new Date(time).toISOString()
}
