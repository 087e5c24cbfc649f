/*
 * Builds the native modules that the app expects from its shell, on top of a simulated phone.
 * Preferences go to the phone's state and are saved with each write, while dialogs, the store, the
 * home screen and restarts go to the phone's screens. Modules that only log or pass on an
 * identifier do nothing. Values are read from the phone at each call, so later changes to its
 * state are seen.
 */
import type { ShellModules } from '../shell'
import { openHome } from './homeScreen'
import { launchApp } from './launchApp'
import { endApp, showDialog } from './phoneScreen'
import type { SimulatedPhone } from './SimulatedPhone'
import { openStore } from './storeScreen'

const APP_ID = 'com.fernplay.app'

export function createShell(phone: SimulatedPhone): Required<ShellModules> {
  // Gives the underscore form: `pt-BR` becomes `pt_BR`. The phone must have at least one language.
  const locale = () => phone.languages[0].replaceAll('-', '_')
  return {
    NBNativeLogger: { refreshLoggerConfig() {}, reportLog() {} },
    NBNativeSharedPreferences: {
      getString: async key => phone.state.preferences[key] ?? null,
      setString: async (key, value) => {
        phone.state.preferences[key] = value
        phone.save()
      },
    },
    NBNativeDeviceHelper: {
      readAppId: async () => APP_ID,
      readDeviceLocale: async () => locale(),
      readAndroidId: async () => phone.state.androidId,
      getAppId: onAppId => onAppId(APP_ID),
      getDeviceLocale: onLocale => onLocale(locale()),
      justFinish: () => {
        endApp()
        openHome(phone)
      },
      justRestart: () => launchApp(),
    },
    NBNativeIntentHelper: {
      restartApp: () => launchApp(),
      sendIntentForPlayStoreRating: () =>
        showDialog('Rate this app', 'The store page would open here.', [{ text: 'Close' }]),
      sendIntentForPlayStore: packageId => void openStore(phone, phone.findApp(packageId)),
    },
    NBNativeProfileHelper: {
      validateEmail: (address, onAnswer) => onAnswer(/^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(address)),
    },
    NBNativeInAppReview: {
      // Either button resolves the promise; a refusal doesn't reject it.
      show: () =>
        new Promise(resolve =>
          showDialog(
            'Do you like the app?',
            'Your rating helps others to find it.',
            [
              { text: 'Not now', onPress: resolve },
              { text: 'Five stars', onPress: resolve },
            ],
            resolve,
          ),
        ),
    },
    NBNativeFriendInviteHelper: {
      shareAffiliateLink: (link, bonus, subject, message) => {
        // The link may be the second placeholder, after the bonus, or the first in a message
        // without one. Each is filled in once.
        const text = message.replace('%1$.0f', bonus.toFixed(0)).replace('%2$s', link).replace('%1$s', link)
        showDialog(subject, text, [{ text: 'Share' }])
      },
      createQRCodeForFacebook: async link =>
        `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg"><text y="20">${link}</text></svg>`)}`,
    },
    NBNativeAppsFlyerCustomerIdSetter: { setAppsFlyerCustomerUUID() {} },
  }
}
