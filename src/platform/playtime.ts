/** The offerwall SDK's codes of the events that the app reports to it. */
export enum PlaytimeEvent {
  EVENT_AGB_SHOWN = 1,
  EVENT_AGB_ACCEPTED = 2,
  EVENT_AGB_DECLINED = 3,
  EVENT_CAMPAIGNS_SHOWN = 4,
  EVENT_USAGE_PERMISSION_ACCEPTED = 5,
  EVENT_USAGE_PERMISSION_DENIED = 6,
  EVENT_VIDEO_PLAY = 7,
  EVENT_VIDEO_PAUSE = 8,
  EVENT_VIDEO_ENDED = 9,
  EVENT_APP_OPEN = 10,
  EVENT_FIRST_IMPRESSION = 11,
  EVENT_INSTALL_CLICKED = 12,
}

/** Where the user came from; each text is there only when it is known. */
export interface AdjoeParams {
  uaChannel?: string
  uaNetwork?: string
  uaSubPublisherCleartext?: string
  uaSubPublisherEncrypted?: string
}

export interface PlaytimeUserProfile {
  gender: 'male' | 'female' | 'unknown'
  /** ISO 8601, UTC. */
  birthday: string
}

/** Two callers name the same things differently; the SDK takes both. */
export interface PlaytimeOptions {
  userId?: string
  params?: AdjoeParams
  userProfile?: PlaytimeUserProfile
  playtimeParams?: AdjoeParams
  playtimeUserProfile?: PlaytimeUserProfile
}

/** The offerwall SDK's main interface. */
export interface Playtime {
  /** The shell starts the SDK. Answers only once that has worked or failed: without the SDK there are no partner games. */
  getStatus(): Promise<{ isInitialized: boolean }>
  setTosAccepted(): Promise<void>
  /** Opens the phone's settings; resolves once they are shown. */
  showUsagePermissionScreen(): Promise<void>
  setPlaytimeOptions(options: PlaytimeOptions): Promise<void>
  getTestGroup(): Promise<number | null>
  sendEvent(
    event: PlaytimeEvent | undefined,
    extra: undefined,
    params?: AdjoeParams,
    appId?: string,
  ): Promise<void> | undefined
  /** Resolves for a verified user, else fails with a `code`: "1" verified already, "2" cancelled, "7" and "8" in review. */
  faceVerification(): Promise<void>
  /**
   * Resolves for a verified user, else fails with the message "verified", "pending_review", "max_attempts_reached",
   * "cancelled" or "not_initialized".
   */
  faceVerificationStatus(): Promise<void>

  // Never called so far: a shell needn't have them.
  hasAcceptedTOS(): Promise<boolean>
  hasAcceptedUsagePermission(): Promise<boolean>
  getUserId(): Promise<string>
  requestInstalledPartnerApps(params: AdjoeParams): Promise<unknown[]>
  enableLongOfferwall(isEnabled: unknown): Promise<unknown>
}

export interface CampaignReference {
  campaignUUID: string
}

export interface TimeBasedAction {
  level?: number
  playDuration?: number
  amount?: number
  rewardedAt?: string
}

export interface TaskAction {
  name?: string
  taskDescription?: string
  amount?: number
  rewardedAt?: string
  timedCoinsDuration?: number
  timedCoins?: number
  isTimed?: boolean
  boosterExpiresAt?: string
}

export interface MultiplierAction {
  eventName?: string
  multiplierFactorPercentage?: number
  multiplierLevels?: number
  eventDescription?: string
  status?: string
  usedLevels?: number
}

export interface CashbackRewards {
  totalCoins?: number
  events?: { receivedAt: string; coins: number; processAt?: string }[]
}

/** A campaign as the SDK hands it out; any field may be missing. */
export interface StudioApp {
  appID?: string
  appBundleID?: string
  campaignUUID?: string
  appName?: string
  appDescription?: string
  appCategory?: string
  iconImage?: string
  campaignType?: string
  image?: { landscape?: string; portrait?: string }
  video?: { landscape?: string; portrait?: string }
  installedAt?: string
  rewardingExpiresAt?: string
  promotion?: {
    promotionDescription?: string
    name?: string
    startTime?: string
    endTime?: string
    boostFactor?: number
  }
  eventConfig?: {
    timeBasedActions?: TimeBasedAction[]
    sequentialActions?: TaskAction[]
    bonusActions?: TaskAction[]
    multipliersActions?: MultiplierAction[]
    cashbackReward?: {
      exchangeRate?: number
      maxLimitPerCampaignUSD?: number
      maxLimitPerCampaignCoins?: number
      pendingRewards?: CashbackRewards
      completedRewards?: CashbackRewards
    }
    totalCoinsCollected?: number
    totalCoinsPossible?: number
    totalOriginalCoinsPossible?: number
    totalSequentialCoins?: number
    totalOriginalSequentialCoins?: number
    totalBonusCoins?: number
    totalOriginalBonusCoins?: number
    secondsToNextLevel?: number
  }
}

/** The offerwall SDK's second interface: campaigns and what can be done with them. */
export interface PlaytimeStudio {
  getPermissions(): Promise<{ permissions: { isUsagePermissionAccepted: boolean; isTOSAccepted: boolean } }>
  getCampaigns(options: PlaytimeOptions): Promise<{ campaigns: StudioApp[] }>
  getInstalledCampaigns(options: PlaytimeOptions): Promise<{ campaigns: StudioApp[] }>
  openInStore(campaign: CampaignReference): Promise<void>
  openInstalledCampaign(campaign: CampaignReference): Promise<void>
  executeEngagement(campaign: CampaignReference, engagementType: string): Promise<void>

  // Never called so far: a shell needn't have them.
  openChatbot(options: unknown): Promise<void>
  showAppDetails(options: unknown): Promise<void>
  showInstalledApps(): Promise<void>
}
