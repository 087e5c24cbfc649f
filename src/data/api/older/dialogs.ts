import { i18n } from '@/core/i18n/i18n'
import { platform } from '@/platform/platform'

/** Whether the update dialog or the one about the server is open: one of them at a time is enough. */
let isDialogOpen = false

const markClosed = () => {
  isDialogOpen = false
}

export function showUpdateDialog() {
  if (isDialogOpen) return
  isDialogOpen = true
  const update = () => {
    markClosed()
    platform.NBNativeIntentHelper?.sendIntentForPlayStoreRating()
  }
  platform.notices.alert(
    i18n.t('UPDATE_DIALOG_TITLE'),
    i18n.t('UPDATE_DIALOG_TEXT'),
    [{ text: i18n.t('UPDATE_DIALOG_POSITIVE_BUTTON'), onPress: update }],
    // Android also closes it with the app's screen.
    { cancelable: false, onDismiss: markClosed },
  )
}

export function showServerUnavailableDialog() {
  if (isDialogOpen) return
  isDialogOpen = true
  platform.notices.alert(
    i18n.t('SERVER_UNAVAILABLE_DIALOG_TITLE'),
    i18n.t('SERVER_UNAVAILABLE_DIALOG_MESSAGE'),
    [{ text: i18n.t('GENERAL_DIALOG_OK'), onPress: markClosed }],
    { cancelable: true, onDismiss: markClosed },
  )
}
