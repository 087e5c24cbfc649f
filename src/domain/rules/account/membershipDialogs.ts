/*
 * Asks for confirmation before a membership is ended. Both exported dialogs open the same alert
 * and differ in their message and in what its last button does; Cancel has no handler.
 */
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { anonymizeUser } from '@/data/api/older/accountCalls'
import { platform } from '@/platform/platform'
import { getAppName } from '@/util/brand'

/**
 * Without a user the dialog still opens, and confirming it does nothing.
 */
export function showConfirmAnonymizeUserDialog(user?: { anonymizeUser(): unknown }) {
  askToCancelMembership('', () => user?.anonymizeUser())
}

export function showCancelMembershipDialog(email: string) {
  // The catch turns a failed request into a report, so it doesn't become an unhandled rejection.
  askToCancelMembership(i18n.t('CANCEL_MEMBERSHIP_DESCRIPTION', { app: getAppName(), email }), () =>
    anonymizeUser().catch(error => reportError('Could not cancel the membership', error)),
  )
}

function askToCancelMembership(message: string, onConfirm: () => void) {
  platform.notices.alert(i18n.t('CANCEL_MEMBERSHIP_TITLE'), message, [
    { text: i18n.t('GENERAL_DIALOG_CANCEL') },
    { text: i18n.t('CONFIRM'), onPress: onConfirm },
  ])
}
