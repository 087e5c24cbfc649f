import type { Clipboard, DeviceInfo, Files, Keystore, KeyValueStore, Links, Network, Notices } from './device'
import type { Kestrava } from './kestrava'
import type { AppEventsLogger, CrashReporter, Firebase, Pushwoosh, ShareDialog } from './marketing'
import type { Playtime, PlaytimeStudio } from './playtime'
import type { ShellModules } from './shell'
import type { UsageStatistics } from './usageStatistics'

/** All that lies outside the app. */
export interface Platform extends ShellModules {
  usageStatistics: UsageStatistics
  playtime: Playtime
  playtimeStudio: PlaytimeStudio
  kestrava: Kestrava
  pushwoosh: Pushwoosh
  appEventsLogger: AppEventsLogger
  shareDialog: ShareDialog
  crashReporter: CrashReporter
  firebase: Firebase
  deviceInfo: DeviceInfo
  keyValueStore: KeyValueStore
  keystore: Keystore
  network: Network
  files: Files
  notices: Notices
  links: Links
  clipboard: Clipboard
}

/** Set by the entry point before any other module of the app loads, and by tests. */
export let platform: Platform

export function installPlatform(services: Platform) {
  platform = services
}
