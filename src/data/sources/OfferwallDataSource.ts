/*
 * Puts the Playtime SDK behind observables. Almost every operation goes through ask, which starts
 * at the call and puts a tag before the message of an error; askSoon adds askPhone for questions
 * that need neither network nor user. The exception is forwardToUsagePermission, which waits for a
 * subscriber, replaces a failure by a value and stays open.
 */
import { concatWith, defer, map, NEVER, type Observable, of } from 'rxjs'
import { platform } from '@/platform/platform'
import type { AdjoeParams, CampaignReference, PlaytimeEvent, PlaytimeOptions } from '@/platform/playtime'
import { askPhone } from '@/util/askPhone'
import { addContextToErrors, type Contract, logErrors, startNow } from '@/util/streams'

/** The offerwall SDK, asked at the call of each operation. */
export class OfferwallDataSourceImpl {
  /**
   * The SDK tells both consents in one answer; this method and hasTosAccepted each ask for it and
   * pick their own flag. The tags name the question and not getPermissions, so that an error shows
   * which of the two failed.
   */
  hasAcceptedUsagePermission() {
    return askSoon('Playtime.hasAcceptedUsagePermission', () => platform.playtimeStudio.getPermissions()).pipe(
      map(({ permissions }) => permissions.isUsagePermissionAccepted),
    )
  }

  hasTosAccepted() {
    return askSoon('Playtime.hasAcceptedTOS', () => platform.playtimeStudio.getPermissions()).pipe(
      map(({ permissions }) => permissions.isTOSAccepted),
    )
  }

  isInitialized() {
    return ask('Playtime.isInitialized', () => platform.playtime.getStatus()).pipe(map(status => status.isInitialized))
  }

  setTosAccepted() {
    return ask('Playtime.setTosAccepted', () => platform.playtime.setTosAccepted())
  }

  setPlaytimeOptions(options: PlaytimeOptions) {
    return askSoon('Playtime.setPlaytimeOptions', () => platform.playtime.setPlaytimeOptions(options))
  }

  /**
   * Goes through ask without askPhone, because loading campaigns may take the network.
   */
  fetchPartnerApps(options: PlaytimeOptions) {
    return ask('PlaytimeStudio.getCampaigns', () => platform.playtimeStudio.getCampaigns(options))
  }

  fetchInstalledApps(options: PlaytimeOptions) {
    return ask('PlaytimeStudio.getInstalledCampaigns', () => platform.playtimeStudio.getInstalledCampaigns(options))
  }

  openInStore(campaign: CampaignReference) {
    return ask('PlaytimeStudio.openInStore', () => platform.playtimeStudio.openInStore(campaign))
  }

  openInstalledCampaign(campaign: CampaignReference) {
    return ask('PlaytimeStudio.openInstalledCampaign', () => platform.playtimeStudio.openInstalledCampaign(campaign))
  }

  executeEngagement(campaign: CampaignReference, engagementType: string) {
    return ask('PlaytimeStudio.executeEngagement', () =>
      platform.playtimeStudio.executeEngagement(campaign, engagementType),
    )
  }

  openChatbot(options: unknown) {
    return ask('PlaytimeStudio.openChatbot', () => platform.playtimeStudio.openChatbot(options))
  }

  showAppDetails(options: unknown, appID?: string) {
    // An app id wins over the options, which are then dropped: with "a.b" the SDK gets { appID:
    // "a.b" } alone. When the id is missing or empty, the options go through unchanged.
    return ask('PlaytimeStudio.showAppDetails', () =>
      platform.playtimeStudio.showAppDetails(appID ? { appID } : options),
    )
  }

  showInstalledApps() {
    return ask('PlaytimeStudio.showInstalledApps', () => platform.playtimeStudio.showInstalledApps())
  }

  offerWallUuid() {
    return askSoon('Playtime.getUserId', () => platform.playtime.getUserId())
  }

  getTestGroup() {
    return askSoon('Playtime.getTestGroup', () => platform.playtime.getTestGroup())
  }

  /** Never fails and never ends: the user may stay in the phone's settings for as long as they like. */
  forwardToUsagePermission(): Observable<void> {
    // With defer the screen opens at subscription, and once more for each further subscriber. A
    // failure is logged and replaced by one undefined, so the subscriber gets a value in either
    // case. NEVER then holds the observable open: take the first value, since waiting for
    // completion would wait forever.
    return defer(() => platform.playtime.showUsagePermissionScreen()).pipe(
      logErrors('Adjoe: Error during forwarding to usage permission', of(undefined)),
      concatWith(NEVER),
    )
  }

  /** The app id belongs to video and install events. */
  sendEvent(event: PlaytimeEvent, params?: AdjoeParams, appId?: string): Observable<void> {
    // The second argument stays undefined but has to be there, because the SDK takes these by
    // position: the parameters come third and the app id fourth.
    return askSoon('Playtime.sendEvent', () => platform.playtime.sendEvent(event, undefined, params, appId))
  }
}

export type OfferwallDataSource = Contract<OfferwallDataSourceImpl>

/** For what the SDK knows by itself once it has started; the rest may take the network, or the user. */
function askSoon<T>(tag: string, question: () => Promise<T> | T): Observable<T> {
  // askPhone runs inside the question given to ask, so its own errors get the tag too.
  return ask(tag, () => askPhone(tag, question))
}

function ask<T>(tag: string, question: () => Promise<T> | T): Observable<T> {
  // An error "offline" under the tag PlaytimeStudio.getCampaigns reads
  // "PlaytimeStudio.getCampaigns: offline". The error object stays the same, so callers can still
  // check its class.
  return startNow(question).pipe(addContextToErrors(tag))
}
