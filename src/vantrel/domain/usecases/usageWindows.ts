import { addDays, startOfDay } from '@/util/dates'

const getLater = (one: Date, other: Date) => (one > other ? one : other)

/** Not before the seven calendar days that end with today. */
export const limitToWeek = (since: Date) => getLater(since, startOfDay(addDays(new Date(), -6)))

/** Not before this time of day a week ago: further back, Android has forgotten its events. */
export const limitToSevenDays = (since: Date) => getLater(since, addDays(new Date(), -7))
