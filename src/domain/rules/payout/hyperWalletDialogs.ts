/*
 * Shows notices with a single OK button for payouts that are held up by an unverified account or
 * an old PayPal login. Where a login is passed in, it is reset when the user presses OK, not when
 * the notice opens.
 */
import { container } from '@/core/container'
import { i18n } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'

/**
 * What the dialogs need from their caller: a way to set the login status, which they use only with
 * false.
 */
interface PaypalLogin {
  setPaypalLoginStatus(isLoggedIn: boolean): unknown
}

export function showErrorDialogForUnverifiedUserHyperWallet() {
  showNotice(i18n.t('ACCOUNT_NOT_VERIFIED'), i18n.t('ACCOUNT_NOT_VERIFIED_DESC'))
}

/** The PayPal account behind the payee isn't verified. */
export function showErrorDialogForFailedUserCreationHyperWalletCode213(login: PaypalLogin) {
  showNotice(i18n.t('ACCOUNT_NOT_VERIFIED'), i18n.t('ACCOUNT_NOT_VERIFIED_DESC'), () =>
    login.setPaypalLoginStatus(false),
  )
}

/** The PayPal login is too old. */
export function showErrorDialogForFailedUserCreationHyperWalletCode214(login: PaypalLogin) {
  const storage = container.resolve('LocalStorageStore')
  showNotice(
    'Please login PayPal again',
    "We are prohibited from retaining users' personal information for an extended period. Therefore, we ensure the deletion of PayPal user data within one hour",
    () => {
      // The caller's status and the stored flag are set separately. If the flag stayed true, the
      // login would still count as completed for whoever reads the storage.
      login.setPaypalLoginStatus(false)
      storage.setLocalStorageValue(AsyncStorageKeys.PAYPAL_LOGIN_COMPLETED, false)
    },
  )
}

/**
 * Without onPress the button is shown all the same, with no action attached.
 */
function showNotice(title: string, message: string, onPress?: () => void) {
  platform.notices.alert(title, message, [{ text: 'OK', onPress }])
}
