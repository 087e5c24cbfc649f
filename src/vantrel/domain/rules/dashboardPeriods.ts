import { addDays, startOfDay } from '@/util/dates'

/** The periods of which the dashboard tells, in the order in which they are offered. */
export enum FilterValue {
  ALL_TIME = 'All Time',
  TODAY = 'Today',
  LAST_7_DAYS = 'Last 7 Days',
  LAST_30_DAYS = 'Last 30 Days',
}

/** From when on coins count. It moves on with the clock. */
export function getPeriodStart(period: FilterValue): Date {
  const now = new Date()
  switch (period) {
    case FilterValue.TODAY:
      return startOfDay(now)
    case FilterValue.LAST_7_DAYS:
      return startOfDay(addDays(now, -6))
    case FilterValue.LAST_30_DAYS:
      return addDays(now, -30)
    case FilterValue.ALL_TIME:
      // The phone's statistics reach hardly further back.
      return new Date(new Date(now).setMonth(now.getMonth() - 3))
  }
}
