/*
 * Raises an alert that can't be cancelled, worded by the stored login flag. The flag is awaited
 * first because title and message both depend on it. The promise resolves once the alert has been
 * requested, without waiting for the user's choice.
 */
import { container } from '@/core/container'
import { i18n } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'
import { closeTheApp } from '@/util/closeTheApp'

/** The backend wants nothing to do with this user: both answers leave the app. */
export async function showFraudDialog() {
  const storage = container.resolve('LocalStorageStore')
  const isLoggedIn = await storage.getLocalStorageDataValue(AsyncStorageKeys.LOGGED_IN, false)
  platform.notices.alert(
    i18n.t(isLoggedIn ? 'FRAUD_ERROR_TITLE' : 'INCOMPATIBLE_DIALOG_TITLE'),
    i18n.t(isLoggedIn ? 'FRAUD_ERROR_MESSAGE' : 'INCOMPATIBLE_DIALOG_MESSAGE'),
    [
      { text: i18n.t('SUPPORT_HEADER_TEXT'), onPress: () => platform.NBNativeIntentHelper?.restartApp() },
      { text: i18n.t('GENERAL_DIALOG_OK'), onPress: closeTheApp },
    ],
    { cancelable: false },
  )
}
