import type { UsageEvent } from '../usageStatistics'

/** What a simulated phone remembers. Tests change it freely; `save` makes it last. */
export interface PhoneState {
  values: Record<string, string>
  preferences: Record<string, string>
  secrets: Record<string, string>
  androidId: string
  advertiserId: string
  isUsageAccessGranted: boolean
  isTosAccepted: boolean
  isFaceVerified: boolean
  /** Package name to the time of installation. */
  installed: Record<string, string>
  usageEvents: UsageEvent[]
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
  isUsageAccessGranted: false,
  isTosAccepted: false,
  isFaceVerified: false,
  installed: Object.fromEntries(
    ['games.sudokucorner', 'games.chessclub', 'games.marblerun', 'tools.postbox'].map(name => [
      name,
      new Date().toISOString(),
    ]),
  ),
  usageEvents: [],
  playtimeUserId: '',
  attribution: {
    channel: { name: 'social' },
    partner: { name: 'adnetwork' },
    campaign: { name: 'winter' },
    sourceBundleId: 'com.example.news',
    sourceId: 'source-1',
  },
  experiments: {},
  remoteConfig: {},
})

const NAME = 'simulated-phone'

export function loadState(storage?: Storage): PhoneState {
  return { ...newState(), ...JSON.parse(storage?.getItem(NAME) ?? '{}') }
}

export function saveState(state: PhoneState, storage?: Storage) {
  storage?.setItem(NAME, JSON.stringify(state))
}
