import type { UsageEvent } from '../usageStatistics'

/** What a simulated phone remembers. Tests change it freely; `save` makes it last. */
export interface PhoneState {
  values: Record<string, string>
  preferences: Record<string, string>
  secrets: Record<string, string>
  androidId: string
  advertiserId: string
  /** Chosen in the phone's settings. */
  language?: string
  /** How far the phone's time has run ahead of the real one, in milliseconds. */
  clockAhead: number
  isUsageAccessGranted: boolean
  isTosAccepted: boolean
  isFaceVerified: boolean
  hasPushNotices: boolean
  /** When people will have looked at the user's picture. */
  faceReviewEndsAt?: number
  /** Package name to the time of installation. */
  installed: Record<string, string>
  usageEvents: UsageEvent[]
  /** By package name and task: when it was finished. */
  finishedTasks: Record<string, Record<string, string>>
  /** By package name: when something was bought, and the coins that it brings back. */
  purchases: Record<string, { at: number; coins: number }[]>
  playtimeUserId: string
  attribution: {
    channel: { name: string }
    partner: { name: string }
    campaign: { name: string }
    sourceBundleId: string
    sourceId: string
  }
  /** Experiment name to the user's variant. */
  experiments: Record<string, string>
  remoteConfig: Record<string, string>
}

const newState = (): PhoneState => ({
  values: {},
  preferences: {},
  secrets: {},
  androidId: 'a1b2c3d4e5f60718',
  advertiserId: '11111111-2222-4333-8444-555555555555',
  clockAhead: 0,
  isUsageAccessGranted: false,
  isTosAccepted: false,
  isFaceVerified: false,
  hasPushNotices: false,
  installed: Object.fromEntries(
    ['games.wordorchard', 'games.pocketputt', 'games.puzzleparcel', 'games.dicedistrict', 'tools.postbox'].map(name => [
      name,
      new Date().toISOString(),
    ]),
  ),
  usageEvents: [],
  finishedTasks: {},
  purchases: {},
  playtimeUserId: '',
  attribution: {
    channel: { name: 'social' },
    partner: { name: 'adnetwork' },
    campaign: { name: 'winter' },
    sourceBundleId: 'com.example.news',
    sourceId: 'source-1',
  },
  experiments: { streaks: 'enabled', quests: 'enabled' },
  remoteConfig: {},
})

const NAME = 'simulated-phone'

/** A phone whose memory can't be read starts afresh. */
export function loadState(storage?: Storage): PhoneState {
  try {
    return { ...newState(), ...JSON.parse(storage?.getItem(NAME) ?? '{}') }
  } catch {
    return newState()
  }
}

export function saveState(state: PhoneState, storage?: Storage) {
  storage?.setItem(NAME, JSON.stringify(state))
}

/** Two tabs show the same phone: what one of them changes, the other one knows. */
export function shareState(state: PhoneState) {
  addEventListener('storage', ({ key, newValue }) => {
    if (key === NAME && newValue) Object.assign(state, JSON.parse(newValue))
  })
}
