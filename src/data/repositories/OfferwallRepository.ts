/*
 * Connects the offerwall SDK with the stored user id and the attribution data. Fetches first
 * gather the options that say who asks, then call the SDK, and turn the campaigns into partner
 * apps. Events take only the params from those same options. Missing identity data is logged and
 * left out instead of stopping the operation, whereas failures of the offerwall itself reach the
 * caller.
 */
import { defer, forkJoin, map, type Observable, of, switchMap } from 'rxjs'
import type { PartnerApp } from '@/core/partnerApp'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { VideoEvent } from '@/core/VideoEvent'
import { PlaytimeEvent, type PlaytimeOptions } from '@/platform/playtime'
import { functionCallTime, type Timed } from '@/util/alarms'
import { mapAdjoeAppsToPartnerApps } from '@/util/games/mapStudioAppToPartnerApp'
import { addContextToErrors, type Contract, logErrors } from '@/util/streams'
import type { AsyncDataSource } from '../sources/AsyncDataSource'
import type { AttributionDataSource } from '../sources/AttributionDataSource'
import { toAdjoeParams } from '../sources/adjoeParams'
import type { OfferwallDataSource } from '../sources/OfferwallDataSource'

/** The offerwall: every operation runs when somebody listens, anew for each. */
export class OfferwallRepositoryImpl {
  static readonly needs = ['LocalAsyncDataSource', 'OfferwallDataSource', 'AttributionDataSource'] as const

  constructor(
    private readonly storage: AsyncDataSource,
    private readonly offerwall: OfferwallDataSource,
    private readonly attribution: AttributionDataSource,
  ) {}

  isInitialized = () => defer(() => this.offerwall.isInitialized())
  getOfferWallUuid = () => defer(() => this.offerwall.offerWallUuid())
  getTestGroup = () => defer(() => this.offerwall.getTestGroup())

  hasTosAccepted = () => defer(() => this.offerwall.hasTosAccepted())
  /**
   * Reads the acceptance stored on the phone, whereas hasTosAccepted asks the offerwall; this
   * class doesn't reconcile the two.
   */
  hasAGBAcceptedLocally = () => this.storage.getBoolean(AsyncStorageKeys.TOS_ACCEPTED)
  setTosAccepted = () => defer(() => this.offerwall.setTosAccepted())
  hasAcceptedUsagePermission = () => defer(() => this.offerwall.hasAcceptedUsagePermission())
  openUsagePermissionSettings = () => this.offerwall.forwardToUsagePermission()

  fetchPartnerApps = () => this.fetchApps('fetchPartnerApps')
  fetchInstalledApps = () => this.fetchApps('fetchInstalledApps')
  openInStore = (campaignUUID: string) => defer(() => this.offerwall.openInStore({ campaignUUID }))
  openInstalledCampaign = (campaignUUID: string) => defer(() => this.offerwall.openInstalledCampaign({ campaignUUID }))
  executeEngagement = (campaignUUID: string, engagementType: string) =>
    defer(() => this.offerwall.executeEngagement({ campaignUUID }, engagementType))

  getUuid = () => this.storage.getString(AsyncStorageKeys.USER_ID)
  /**
   * Gives undefined when the origin couldn't be read; the stream still emits, so events go out
   * without params.
   */
  getAdjoeParams = () => this.getPlaytimeOptions().pipe(map(({ params }) => params))
  setPlaytimeOptions = (options: PlaytimeOptions) => defer(() => this.offerwall.setPlaytimeOptions(options))

  /** Who the user is, to whom the offerwall credits coins, and where they came from; without what can't be read. */
  getPlaytimeOptions(): Observable<PlaytimeOptions> {
    // Applied to each branch on its own, so one failure doesn't take the other's result along. If
    // the attribution fails for user 'u1', the options are just the userId 'u1'.
    const orNothing = <T>() => logErrors<T, object>('Could not get Adjoe params', of({}))
    return forkJoin([
      this.getUuid().pipe(
        map(userId => ({ userId })),
        orNothing(),
      ),
      defer(() => this.attribution.getSubIds()).pipe(
        map(origin => ({ params: toAdjoeParams(origin, origin.campaignName) })),
        orNothing(),
      ),
    ]).pipe(map(([user, origin]) => ({ ...user, ...origin })))
  }

  /**
   * The video event is translated through VIDEO_EVENTS, so PlaytimeEvent values stay out of the
   * callers' hands; STOP goes out as EVENT_VIDEO_ENDED.
   */
  sendVideoEvent({ appId, event }: { appId: string; event: VideoEvent }) {
    return this.sendEvent(VIDEO_EVENTS[event], appId).pipe(addContextToErrors('OfferwallRepositoryImpl.sendVideoEvent'))
  }

  sendEvent(event: PlaytimeEvent, appId?: string): Observable<void> {
    return this.getAdjoeParams().pipe(switchMap(params => this.offerwall.sendEvent(event, params, appId)))
  }

  /**
   * The operation name serves both as the method called on the source and as the context in
   * errors, so the two must stay the same.
   */
  private fetchApps(operation: 'fetchPartnerApps' | 'fetchInstalledApps'): Observable<Timed<PartnerApp[]>> {
    // The options are gathered before functionCallTime starts, so reading storage and attribution
    // isn't part of the measured call; mapping the campaigns is.
    return this.getPlaytimeOptions().pipe(
      switchMap(options =>
        functionCallTime(() =>
          this.offerwall[operation](options).pipe(map(({ campaigns }) => mapAdjoeAppsToPartnerApps(campaigns))),
        ),
      ),
      addContextToErrors(`OfferwallRepositoryImpl.${operation}`),
    )
  }
}

export type OfferwallRepository = Contract<OfferwallRepositoryImpl>

/**
 * Typed as a full Record, so a new VideoEvent won't compile until it has an entry. Standing below
 * the class is fine, as it is read only when an event is sent.
 */
const VIDEO_EVENTS: Record<VideoEvent, PlaytimeEvent> = {
  [VideoEvent.PLAY]: PlaytimeEvent.EVENT_VIDEO_PLAY,
  [VideoEvent.PAUSE]: PlaytimeEvent.EVENT_VIDEO_PAUSE,
  [VideoEvent.STOP]: PlaytimeEvent.EVENT_VIDEO_ENDED,
}
