/** How long an app was in the foreground within a window. */
export interface UsageApp {
  packageName: string
  appName: string
  /** In seconds. */
  totalTimeInForeground: number
  /** Milliseconds since 1970. */
  lastTimeUsed: number
  firstTimeStamp?: number
  icon: string
  isGame: boolean
}

/** The time of one game that is to be paid. */
export interface GamePlaytime {
  packageId: string
  name: string
  /** In milliseconds. */
  playtime: number
}

/** Android's numbers for the kinds of usage events. */
export enum EventType {
  NONE = 0,
  ACTIVITY_RESUMED = 1,
  ACTIVITY_PAUSED = 2,
  CONFIGURATION_CHANGE = 5,
  USER_INTERACTION = 7,
  SHORTCUT_INVOCATION = 8,
  STANDBY_BUCKET_CHANGED = 11,
  SCREEN_INTERACTIVE = 15,
  SCREEN_NON_INTERACTIVE = 16,
  KEYGUARD_SHOWN = 17,
  KEYGUARD_HIDDEN = 18,
  FOREGROUND_SERVICE_START = 19,
  FOREGROUND_SERVICE_STOP = 20,
  ACTIVITY_STOPPED = 23,
  DEVICE_SHUTDOWN = 26,
  DEVICE_STARTUP = 27,
}

/** The kinds that tell when an app comes to the front and when it leaves. */
export const ACTIVITY_EVENTS: readonly number[] = [
  EventType.ACTIVITY_RESUMED,
  EventType.ACTIVITY_PAUSED,
  EventType.ACTIVITY_STOPPED,
]

export enum EventFrequency {
  INTERVAL_DAILY = 0,
  INTERVAL_WEEKLY = 1,
  INTERVAL_MONTHLY = 2,
  INTERVAL_YEARLY = 3,
  INTERVAL_BEST = 4,
  INTERVAL_COUNT = 4,
}
