/*
 * Connects the app's offerwall calls to the simulated phone. Terms, usage access and the user's id
 * are read from and written to its state, and campaigns are built from its offered games and their
 * progress. Opening a campaign leads to the phone's store or to the game itself.
 */
import type { Platform } from '../platform'
import { checkFace, verifyFace } from './cameraScreen'
import { openGame } from './gameScreen'
import type { SimulatedPhone } from './SimulatedPhone'
import { openUsageSettings } from './settingsScreen'
import { openStore } from './storeScreen'
import { toStudioApp } from './toStudioApp'

export function createOfferwall(phone: SimulatedPhone): Pick<Platform, 'playtime' | 'playtimeStudio'> {
  const { state } = phone
  // Splits the offered games in two by whether an installation is recorded, so no game is in both
  // lists. A call without a user id leaves the remembered user alone.
  const campaigns = (isInstalled: boolean, userId?: string) => {
    if (userId) rememberUser(userId)
    return {
      campaigns: phone.offered
        .filter(({ packageName }) => Boolean(state.installed[packageName]) === isInstalled)
        .map(app => toStudioApp(app, phone.progressOf(app))),
    }
  }
  /** Coins are credited to whom the app named last. */
  const rememberUser = (userId: string) => {
    // The app asks with its id again and again; only a new one is worth saving.
    if (state.playtimeUserId === userId) return
    state.playtimeUserId = userId
    phone.save()
  }
  return {
    playtime: {
      getStatus: async () => ({ isInitialized: true }),
      hasAcceptedTOS: async () => state.isTosAccepted,
      setTosAccepted: async () => {
        state.isTosAccepted = true
        phone.save()
      },
      hasAcceptedUsagePermission: async () => state.isUsageAccessGranted,
      showUsagePermissionScreen: () => openUsageSettings(phone),
      // Unlike the campaign calls, options without an id replace the remembered user with an empty
      // one.
      setPlaytimeOptions: async ({ userId = '' }) => rememberUser(userId),
      getUserId: async () => state.playtimeUserId,
      getTestGroup: async () => phone.testGroup,
      sendEvent: () => undefined,
      // Hands over the bare list, where the studio's call wraps it in an object.
      requestInstalledPartnerApps: async () => campaigns(true).campaigns,
      enableLongOfferwall: async () => undefined,
      faceVerification: () => verifyFace(phone),
      faceVerificationStatus: () => checkFace(phone),
    },
    playtimeStudio: {
      getPermissions: async () => ({
        permissions: { isUsagePermissionAccepted: state.isUsageAccessGranted, isTOSAccepted: state.isTosAccepted },
      }),
      getCampaigns: async ({ userId }) => campaigns(false, userId),
      getInstalledCampaigns: async ({ userId }) => campaigns(true, userId),
      // The phone finds the app by the campaign's id; an uninstalled game starts in the store, an
      // installed one is opened directly.
      openInStore: async ({ campaignUUID }) => openStore(phone, phone.findApp(campaignUUID)),
      openInstalledCampaign: async ({ campaignUUID }) => openGame(phone, phone.findApp(campaignUUID)),
      executeEngagement: async () => {},
      openChatbot: async () => {},
      showAppDetails: async () => {},
      showInstalledApps: async () => {},
    },
  }
}
