import type { Platform } from '../platform'
import { SIMULATED_APPS } from './games'
import { showDialog, showOtherApp } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'
import { toStudioApp } from './toStudioApp'

export function createOfferwall(phone: SimulatedPhone): Pick<Platform, 'playtime' | 'playtimeStudio'> {
  const { state } = phone
  const campaigns = (isInstalled: boolean) => ({
    campaigns: SIMULATED_APPS.filter(
      app => app.campaign && Boolean(state.installed[app.packageName]) === isInstalled,
    ).map(app => toStudioApp(app, phone.secondsPlayed(app.packageName), state.installed[app.packageName])),
  })
  return {
    playtime: {
      getStatus: async () => ({ isInitialized: true }),
      hasAcceptedTOS: async () => state.isTosAccepted,
      setTosAccepted: async () => {
        state.isTosAccepted = true
        phone.save()
      },
      hasAcceptedUsagePermission: async () => state.isUsageAccessGranted,
      showUsagePermissionScreen: async () => showUsageAccessSettings(phone),
      setPlaytimeOptions: async ({ userId = '' }) => {
        state.playtimeUserId = userId
        phone.save()
      },
      getUserId: async () => state.playtimeUserId,
      getTestGroup: async () => 3,
      sendEvent: () => undefined,
      requestInstalledPartnerApps: async () => campaigns(true).campaigns,
      enableLongOfferwall: async () => undefined,
      faceVerification: () =>
        new Promise((resolve, reject) =>
          showDialog('Face verification', 'The camera would look at you now.', [
            { text: 'Cancel', onPress: () => reject(Object.assign(new Error('cancelled'), { code: '2' })) },
            {
              text: 'Verify',
              onPress: () => {
                state.isFaceVerified = true
                phone.save()
                resolve()
              },
            },
          ]),
        ),
      faceVerificationStatus: async () => {
        if (!state.isFaceVerified) throw new Error('not_verified')
      },
    },
    playtimeStudio: {
      getPermissions: async () => ({
        permissions: { isUsagePermissionAccepted: state.isUsageAccessGranted, isTOSAccepted: state.isTosAccepted },
      }),
      getCampaigns: async () => campaigns(false),
      getInstalledCampaigns: async () => campaigns(true),
      openInStore: async ({ campaignUUID }) => phone.openStore(phone.findApp(campaignUUID)),
      openInstalledCampaign: async ({ campaignUUID }) => phone.openGame(phone.findApp(campaignUUID)),
      executeEngagement: async () => {},
      openChatbot: async () => {},
      showAppDetails: async () => {},
      showInstalledApps: async () => {},
    },
  }
}

export function showUsageAccessSettings(phone: SimulatedPhone) {
  const { state } = phone
  showOtherApp(
    'Settings: usage access',
    '',
    refresh => [
      `Fernplay may ${state.isUsageAccessGranted ? '' : 'not '}see which apps you use and for how long.`,
      [
        state.isUsageAccessGranted ? 'Take access away' : 'Allow access',
        () => {
          state.isUsageAccessGranted = !state.isUsageAccessGranted
          phone.save()
          refresh()
        },
      ],
    ],
    () => {},
  )
}
