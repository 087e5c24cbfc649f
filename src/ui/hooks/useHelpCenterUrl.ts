import { useIsFocused } from '@react-navigation/native'
import { getLocale } from '@/core/i18n/i18n'
import {
  buildSupportFormUrl,
  buildZendeskUrl,
  FALLBACK_BASE_URL,
  SUPPORT_FORM_CANCELLATION,
  SUPPORT_FORM_ID_VERIFICATION,
  ZENDESK_BASE_URL,
} from '@/util/support/helpCenter'

interface Route {
  params?: { context?: string }
}

/** The page of the help centre that the route's context asks for; none while the screen is away. */
export function useHelpCenterUrl({ params }: Route, isFallback = false): string {
  const isFocused = useIsFocused()
  const context = params?.context
  if (!isFocused) return ''
  if (context === SUPPORT_FORM_CANCELLATION || context === SUPPORT_FORM_ID_VERIFICATION) {
    return buildSupportFormUrl(context)
  }
  return buildZendeskUrl(isFallback ? FALLBACK_BASE_URL : ZENDESK_BASE_URL, getLocale(), '', true)
}
