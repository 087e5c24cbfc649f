import type { WalletEntriesData } from '@/core/backendRecords'
import { WalletEntryType } from '@/core/walletEntries'
import { addDays, getCalendarDaysBetween, getWeekdayKey, readInstant } from '@/util/dates'

/** Minutes played on one day. */
export interface DayUsage {
  /** 0 is six days ago, 6 is today. */
  day: number
  /** "Mon". */
  label: string
  specialGames: number
  regularGames: number
}

/** The week until today. Regular play is what was paid, special play what the phone counted, in seconds by weekday. */
export function calculateWeeklyGameUsageData(
  entries: readonly WalletEntriesData[],
  secondsByWeekday?: ReadonlyMap<string, number>,
): DayUsage[] {
  const start = addDays(new Date(), -6)
  const days = Array.from({ length: 7 }, (_, day): DayUsage => {
    const label = getWeekdayKey(addDays(start, day))
    return { day, label, specialGames: Math.floor((secondsByWeekday?.get(label) ?? 0) / 60), regularGames: 0 }
  })
  for (const { type, createdOn, extra } of entries) {
    if (type !== WalletEntryType.QUORVANE_PLAYTIME || !extra?.played) continue
    const day = days[getCalendarDaysBetween(start, readInstant(createdOn))]
    if (day) day.regularGames += Math.floor(extra.played / 60)
  }
  return days
}
