export interface UsageEvent {
  packageName: string
  /** Milliseconds since 1970. */
  timeStamp: number
  /** Android's number of the event's kind. */
  eventType: number
}

/** Android's own aggregated record of one package; its times are milliseconds. */
export interface UsageStatsRecord {
  packageName: string
  appName?: string
  totalTimeInForeground: number
  firstTimeStamp: number
  lastTimeUsed: number
}

export interface PackageFacts {
  name?: string
  /** The bare Base64 text of a PNG picture. */
  icon: string
  /** Whether Android puts it into its category "game". */
  isGame: boolean
}

/** The usage-statistics module of the shell over Android's usage-statistics service; times in milliseconds. */
export interface UsageStatistics {
  /** In the order of time. */
  queryEvents(start: number, end: number): Promise<UsageEvent[]>
  queryUsageStats(interval: number, start: number, end: number): Promise<UsageStatsRecord[]>
  /** Null for a package that isn't installed; fails when the phone can't tell. */
  getPackageInfo(packageName: string): Promise<PackageFacts | null>

  // Never called so far: a shell needn't have them.
  checkForPermission(): Promise<boolean>
  getAppDataUsage(packageName: string, networkType: number, start: number, end: number): Promise<number>
  queryAndAggregateUsageStats(start: number, end: number): Promise<Record<string, UsageStatsRecord>>
  queryEventsStats(interval: number, start: number, end: number): Promise<unknown[]>
  showUsageAccessSettings(packageName: string): Promise<void>
}
