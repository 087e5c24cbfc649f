import { settings } from '@/core/settings'
import { isBrackwick, isDunnock, isPellmark, isSorrelby, isTillmoss, isVantrel } from '../brand'

export const ZENDESK_BASE_URL = settings.ZENDESK_BASE_URL
/** Of the service that runs it, and of what its users upload. */
const ZENDESK_DOMAINS = settings.ZENDESK_DOMAINS.split(' ').filter(Boolean)
export const FALLBACK_BASE_URL = `${ZENDESK_BASE_URL}/en-us`

export const SUPPORT_FORM_ID = '1900000148993'
/** What a support form can be about. */
export const SUPPORT_FORM_CANCELLATION = 'cancellation'
export const SUPPORT_FORM_ID_VERIFICATION = 'idVerification'

const RESTRICTION_ARTICLE = '/articles/10118531459857-Why-An-Account-Can-Get-Restricted'

export type FlavorFlags = ReturnType<typeof getFlavorFlags>

export function getFlavorFlags() {
  return { isBrackwick, isSorrelby, isTillmoss, isVantrel, isDunnock, isPellmark }
}

/** The help centre's category of each brand. */
export function getAppFlavors(flags: FlavorFlags): { isActive: boolean; categoryId: string }[] {
  return [
    { isActive: flags.isBrackwick, categoryId: '10124186607249-Brackwick' },
    { isActive: flags.isSorrelby, categoryId: '8726758253201-Sorrelby' },
    { isActive: flags.isTillmoss, categoryId: '10118528619281-Tillmoss' },
    { isActive: flags.isDunnock, categoryId: '9947985377169-Dunnock' },
    { isActive: flags.isPellmark, categoryId: '19231793375517-Pellmark' },
    { isActive: flags.isVantrel, categoryId: '25652506962461-Fernplay' },
  ]
}

export function getZendeskCategoryPath(flags = getFlavorFlags()): string | null {
  const flavor = getAppFlavors(flags).find(({ isActive }) => isActive)
  return flavor ? `/categories/${flavor.categoryId}` : null
}

/** A page of the help centre; with the last argument the brand's category, whatever the path. */
export function buildZendeskUrl(
  base: string,
  locale = 'en-us',
  path = '',
  isCategory: string | boolean = false,
): string {
  const page = isCategory ? (getZendeskCategoryPath() ?? '') : path.replace(/^(?=[^/])/, '/')
  return `${base}/${encodeURIComponent(locale)}${page}`
}

export function buildFraudRestrictionArticleUrl(locale?: string): string {
  return buildZendeskUrl(ZENDESK_BASE_URL, locale, RESTRICTION_ARTICLE)
}

export function buildSupportFormUrl(context: string): string {
  const subject = encodeURIComponent(context)
  return `${FALLBACK_BASE_URL}/requests/new?ticket_form_id=${SUPPORT_FORM_ID}&tf_360025546037=${subject}`
}

/** Whether a page is the help centre's own, or one that its provider serves for it. */
export function isAllowedZendeskUrl(url: string): boolean {
  const host = getHost(url)
  if (!host) return false
  return host === getHost(ZENDESK_BASE_URL) || ZENDESK_DOMAINS.some(domain => host.endsWith(`.${domain}`))
}

const getHost = (url: string) => (URL.canParse(url) ? new URL(url).hostname.toLowerCase() : '')
