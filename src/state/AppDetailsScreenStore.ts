/*
 * Keeps which partner game the user is looking at and opens the bottom sheet for what its events
 * pay. The selection is stored as a package name, and the game itself is looked up anew from the
 * other stores, so the details follow their lists as these change. A click also reports the
 * engagement to the offerwall, without the selection waiting for it.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { ILogger } from '@/core/ILogger'
import type { AdvancePlusEvent, PartnerApp } from '@/core/partnerApp'
import { persistFields } from '@/data/persistFields'
import type { ExecuteEngagementUseCase } from '@/domain/usecases/offerwall/ExecuteEngagementUseCase'
import { getActiveEventDetails } from '@/util/games/multiplierEvents'
import { isCompletedTask } from '@/util/games/tasks'
import type { BottomSheetStore } from './BottomSheetStore'
import type { InstalledAppsStore } from './InstalledAppsStore'
import type { OfferwallStore } from './OfferwallStore'

/** The partner game whose details show. */
export class AppDetailsScreenStore {
  /**
   * In the order of the constructor's parameters, which has to stay the same in both places.
   */
  static readonly needs = [
    'BottomSheetStore',
    'InstalledAppsStore',
    'OfferwallStore',
    'Logger',
    'ExecuteEngagementUseCase',
  ] as const

  selectedAppPackageName: string | undefined = undefined
  /** Stands in for a game that has left both lists since the user touched it. */
  lastSelectedApp: PartnerApp | undefined = undefined
  /** Game and event to the percentage that the user has been told of. */
  lastMultiplierMap: Record<string, number> = {}

  constructor(
    private readonly bottomSheet: BottomSheetStore,
    private readonly installedApps: InstalledAppsStore,
    private readonly offerwall: OfferwallStore,
    private readonly logger: ILogger,
    private readonly executeEngagement: ExecuteEngagementUseCase,
  ) {
    // autoBind lets the methods be handed over as plain callbacks. The last game is tracked by
    // reference alone, so its record is not turned into an observable copy.
    makeAutoObservable(
      this,
      {
        lastSelectedApp: observableRef,
      },
      { autoBind: true },
    )
    // Only the name outlives a restart. The remembered percentages do not, so a boost can be told
    // again after one.
    persistFields(this, 'appDetailsScreenStore', ['selectedAppPackageName'], logger)
  }

  get selectedApp(): PartnerApp | undefined {
    const name = this.selectedAppPackageName
    if (!name) return undefined
    // The installed record comes before the offered one. The remembered game counts only if its
    // name matches, because setSelectedAppPackageName changes the name and leaves that game as it
    // was.
    return (
      this.installedApps.findInstalledAppWithAppId(name) ??
      this.offerwall.findOfferwallAppWithAppId(name) ??
      (this.lastSelectedApp?.packageName === name ? this.lastSelectedApp : undefined)
    )
  }

  /** Shows the game at once, and tells the offerwall beside it; without a game nothing is selected any more. */
  onAppDetailClick(app?: PartnerApp) {
    this.selectedAppPackageName = app?.packageName
    if (!app) return
    this.lastSelectedApp = app
    const { packageName, campaignUUID } = app
    this.logger.info('Engaged click', { app_id: packageName, campaignUUID })
    // The call starts with the subscription. Its result is not used, and a failure is logged while
    // the game stays selected.
    this.executeEngagement.call({ campaignUUID, engagementType: 'engaged' }).subscribe({
      error: error => this.logger.error('Engaged click', error),
    })
  }

  setSelectedAppPackageName(packageName?: string) {
    this.selectedAppPackageName = packageName
  }

  onClickAdvPlusBoostedTaskInfo(
    event: AdvancePlusEvent,
    timeLeftInS: number,
    rewardAmount: number,
    isActiveTask: boolean,
    isAppInstalled: boolean,
  ) {
    // A task that is done has no time left to tell of, so the sheet keeps what it shows.
    if (isCompletedTask(event)) return
    this.bottomSheet.setBottomSheetContentWithPayLoad(BottomSheetContentState.ADVANCE_PLUS_BONUS_TIME_LEFT, {
      boostedTask: { event, rewardAmount, timeLeftInS, isActiveTask, isAppInstalled },
    })
  }

  /** Tells once of each percentage that an event of the game pays more. */
  checkAndShowPlaytimeRewardBoost(app: PartnerApp) {
    const event = getActiveEventDetails(app)
    if (!event) return
    // Game and event together, so that events of the same name in two games do not silence each
    // other.
    const key = `${app.packageName}_${event.eventName}`
    // Compares with the latest percentage and not with all earlier ones: 200, 250 and 200 again
    // would be told three times.
    if (this.lastMultiplierMap[key] === event.multiplierFactorPercentage) return
    this.lastMultiplierMap[key] = event.multiplierFactorPercentage
    this.bottomSheet.setBottomSheetContentWithPayLoad(BottomSheetContentState.PLAYTIME_REWARD_BOOST, {
      boostedGame: app,
    })
  }
}
