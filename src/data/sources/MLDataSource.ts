import { map } from 'rxjs'
import type { UsageApp } from '@/core/usage'
import type { AdjoeParams } from '@/platform/playtime'
import type { UsageEvent } from '@/platform/usageStatistics'
import type { Contract } from '@/util/streams'
import { body, type RxRemoteProvider } from '../api/RxAxiosProvider'
import type { UserProfile } from './UserDataSource'

export interface InstalledGame extends UsageApp {
  /** Milliseconds since 1970. */
  installTime?: number
}

/** What both requests tell about the user's games and phone. */
interface PlayingHabits {
  installedGames: InstalledGame[]
  /** The package names of the partner games. */
  offeredGames: string[]
  /** Empty when the phone didn't tell in time. */
  deviceInfo: object
}

export interface MLUserData extends PlayingHabits {
  userProfile: Omit<UserProfile, 'gender'> & { ageRange: string; gender: string }
  usageEvents: UsageEvent[]
  attributionParams?: AdjoeParams
  dataLogDateRange: { start: Date; end: Date }
  /** "app_install", "app_update" or "app_start". */
  appInstallEvent: string
}

export interface OfferwallRecommendationRequest {
  userUuid: string
  version: 'v1' | 'v2'
  data: PlayingHabits & {
    userProfile: { ageRange: string; gender: string; timeZone?: string }
    /** This and the time of the request belong to "v2". */
    usageEvents?: UsageEvent[]
    timestamp?: number
  }
}

export interface OfferwallRecommendations {
  /** The lowest rank is the strongest recommendation. */
  recommendations?: { packageName: string; rank: number }[]
}

export class MLDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  sendUserData = (data: MLUserData) => this.api.post('/offerwall/v1/sink/usage', data).pipe(map(() => undefined))
  getOfferwallRecommendations = (request: OfferwallRecommendationRequest) =>
    this.api.post<OfferwallRecommendations>('/offerwall/v1/recommendations', request).pipe(body())
}

export type MLDataSource = Contract<MLDataSourceImpl>
