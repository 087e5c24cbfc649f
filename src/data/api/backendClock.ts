import { readInstant } from '@/util/dates'

/** Answers take a while, so that a smaller difference of the clocks says nothing. In milliseconds. */
const SMALLEST_DIFFERENCE = 60_000

/** An answer that took longer has waited for a phone that slept, and its time is long past. In milliseconds. */
const LONGEST_ANSWER = 10_000

/** How far the phone's clock is ahead of the backend's: users set it as they like. */
let difference = 0

/** Takes the "Date" of an answer that has just come. Both of the phone's times are by its own clock. */
export function compareClocks(date: string | null, sentAt: number) {
  const now = Date.now()
  if (now - sentAt > LONGEST_ANSWER) return
  const measured = now - Date.parse(date ?? '')
  if (Math.abs(measured - difference) > SMALLEST_DIFFERENCE) difference = measured
}

export const getBackendTime = () => Date.now() - difference

/** When something happened by the phone's clock, so that it falls on the phone's day. */
export function toPhoneTime(createdOn: string): string {
  const time = readInstant(createdOn).getTime() + difference
  return difference === 0 || Number.isNaN(time) ? createdOn : new Date(time).toISOString()
}
