/*
 * Derives the brand and the environment from the flavor setting, once, when the module loads;
 * later changes to the setting have no effect.
 */
import { i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { settings } from '@/core/settings'

const flavor = settings.FLAVOR

export const isTillmoss = flavor.includes('tillmoss')
export const isBrackwick = flavor.includes('brackwick')
export const isDunnock = flavor.includes('dunnock')
export const isPellmark = flavor.includes('pellmark')
export const isSorrelby = flavor.includes('sorrelby')
/** Fernplay, whose own feature set is called Vantrel. */
export const isVantrel = flavor.includes('fernplay')

/**
 * Lower case first, so that "fernplaySandBox" counts as well; the brand checks above are
 * case-sensitive.
 */
export const isSandbox = flavor.toLowerCase().includes('sandbox')
export const isProduction = !isSandbox

export function getAppName(): string {
  // The order matters: "brackwick-tillmoss" sets two flags and must be named Brackwick.
  if (isBrackwick) return i18n.t('BRACKWICK_APP_NAME')
  if (isSorrelby) return i18n.t('SORRELBY_APP_NAME')
  if (isTillmoss) return i18n.t('TILLMOSS_APP_NAME')
  if (isVantrel) return i18n.t('VANTREL_APP_NAME')
  if (isDunnock) return i18n.t('DUNNOCK_APP_NAME')
  if (isPellmark) return i18n.t('PELLMARK_APP_NAME')
  getLogger().error('Unknown app name')
  return ''
}
