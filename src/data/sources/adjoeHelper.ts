/*
 * Passes the user, their origin and their consent to the offerwall SDK. The origin is read anew
 * from the attribution whenever options, events or a request for installed apps need it. Methods
 * call each other through the constant and not through "this", so they also work when passed
 * around on their own. Some failures reach the caller and others are only reported, which differs
 * by method.
 */
import { container } from '@/core/container'
import { reportError } from '@/core/reportError'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'
import { type AdjoeParams, PlaytimeEvent, type PlaytimeUserProfile } from '@/platform/playtime'
import { toPlaytimeUserProfile } from '@/util/account/toPlaytimeUserProfile'
import {
  findCurrentCoinAmount,
  findTheBiggestCoinAmountDifference,
  findTotalCoinsAmount,
} from '@/util/games/coinAmounts'
import { toAdjoeParams } from './adjoeParams'
import { getSubIds } from './getSubIds'

/** The short way to the offerwall SDK, for code that the container doesn't construct. */
export const adjoeHelper = {
  /** Tells the SDK who the user is; a failure there doesn't keep its user id from being compared with ours. */
  async initAdjoeSDK(playtimeUserProfile: PlaytimeUserProfile): Promise<void> {
    // If the id or the origin can't be read, the method rejects here, before the SDK gets any
    // options.
    const userId = await readUserId()
    const playtimeParams = await adjoeHelper.getAdjoeParams()
    await platform.playtime
      .setPlaytimeOptions({ userId, playtimeParams, playtimeUserProfile })
      .catch(error => reportError('adjoe initialization error', error))
    // Asked only after the options have been set or have failed, so that the answer reflects them.
    const adjoeId = await platform.playtime.getUserId()
    if (adjoeId === userId) return
    platform.crashReporter.log(`user uuid: ${userId}`)
    platform.crashReporter.log(`adjoe uuid: ${adjoeId}`)
    reportError('Adjoe uuid is different than user uuid')
  },

  async callAdjoeAccept(): Promise<void> {
    try {
      // Once the terms are accepted, a further call sends no second event.
      if (await platform.playtime.hasAcceptedTOS()) return
      // Not awaited, so accepting the terms doesn't wait for the origin to be read. A failure of
      // the acceptance itself is reported and not thrown.
      adjoeHelper.logEvent(PlaytimeEvent.EVENT_AGB_ACCEPTED)
      await platform.playtime.setTosAccepted()
    } catch (error) {
      reportError('Could not call adjoe accept', error)
    }
  },

  async requestAdjoeInstalledApps() {
    // Nothing is caught here: the caller has to handle a failure of the SDK or of reading the
    // origin.
    return platform.playtime.requestInstalledPartnerApps(await adjoeHelper.getAdjoeParams())
  },

  /** Fails at once for a birth date that is none. */
  sendProfileToAdjoe(gender: string, birthDate: string) {
    // The profile is converted before there is a promise, so an error from the conversion is
    // thrown straight to the caller and passes by the catch below.
    adjoeHelper
      .initAdjoeSDK(toPlaytimeUserProfile(gender, birthDate))
      .catch(error => reportError('Can not send profile to Adjoe', error))
  },

  async hasAcceptedAdjoeUsagePermission(): Promise<boolean> {
    // False can mean that the permission is missing or that the SDK couldn't tell; only the report
    // distinguishes the two.
    return adjoeHelper._hasAcceptedAdjoeUsagePermission().catch(error => {
      reportError('Adjoe: Unable to get usage permission status', error)
      return false
    })
  },

  _hasAcceptedAdjoeUsagePermission: () => platform.playtime.hasAcceptedUsagePermission(),

  async getAdjoeParams(): Promise<AdjoeParams> {
    const subIds = await getSubIds()
    // The source id goes in as a separate argument because it is sent as the encrypted publisher.
    // An origin with channel "social" and source id "s" gives uaChannel "social" and
    // uaSubPublisherEncrypted "s", and no other fields.
    return toAdjoeParams(subIds, subIds.sourceId)
  },

  /** Returns at once; what becomes of the event is nobody's concern. The app id belongs to video events. */
  logEvent(event: PlaytimeEvent, appId?: string) {
    // The catch at the end covers both reading the origin and sending.
    adjoeHelper
      .getAdjoeParams()
      .then(params => platform.playtime.sendEvent(event, undefined, params, appId))
      .catch(() => {})
  },

  forwardToUsagePermission() {
    platform.playtime
      .showUsagePermissionScreen()
      .catch(error => reportError('Adjoe: Error during forwarding to usage permission', error))
  },

  enableLongOfferwall: (isEnabled: unknown) => platform.playtime.enableLongOfferwall(isEnabled),
  findTheBiggestCoinAmountDifference,
  findTotalCoinsAmount,
  findCurrentCoinAmount,
}

/**
 * The storage error is reported here and thrown on under a fixed message, with the original as its
 * cause, so that initAdjoeSDK stops without a user id.
 */
async function readUserId(): Promise<string> {
  try {
    return await container.resolve('LocalStorageStore').getLocalStorageDataValue(AsyncStorageKeys.USER_ID, '')
  } catch (error) {
    const message = 'Could not load uuid from shared preferences'
    reportError(message, error)
    throw new Error(message, { cause: error })
  }
}
