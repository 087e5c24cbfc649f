/*
 * Builds the entries of the profile menu and what a page is opened with. One table joins a page to
 * its title and its analytics events, a second to the profile field that holds its address, and
 * LegalPages is the key to both. An entry's screenName is what getLegalPageUrl and getProfilePage
 * take to find the address.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { LegalPages } from '@/core/LegalPages'
import type { ProfilePageParams } from '../navigation/routes'

/**
 * Title key, start of the event names, page. The order is the menu's, and the const assertion
 * keeps the literals from which the keys of QVEvents are put together, so that the compiler can
 * check them.
 */
const ITEMS = [
  ['NAVIGATION_HELP_CENTER', 'HELP_CENTER', LegalPages.InfoHelp],
  ['NAVIGATION_IMPRINT', 'LEGAL_IMPRINT', LegalPages.Imprint],
  ['NAVIGATION_TOS', 'LEGAL_TERMS', LegalPages.Tos],
  ['NAVIGATION_PRIVACY', 'LEGAL_PRIVACY_POLICY', LegalPages.Privacy],
  ['PROFILE_CANCELLATION', 'LEGAL_CANCEL_MEMBERSHIP', LegalPages.CancelMembership],
] as const

export function getProfileSectionItems({ includeCancellation = false } = {}) {
  return ITEMS.filter(([, , page]) => includeCancellation || page !== LegalPages.CancelMembership).map(
    ([title, event, screenName]) => ({
      title: i18n.t(title),
      clickEvent: QVEvents[`${event}_NAVIGATE_TO_BUTTON_CLICK`],
      showEvent: QVEvents[`${event}_NAVIGATE_TO_BUTTON_SHOW`],
      screenName,
    }),
  )
}

export function getPageTitle(page: LegalPages): string {
  const [title] = ITEMS.find(([, , name]) => name === page) ?? []
  return title ? i18n.t(title) : ''
}

interface ProfileAddresses {
  helpAndInfoUrl: string
  imprintUrl: string
  termsOfServiceUrl: string
  privacyPolicyUrl: string
  cancelMembershipUrl: string
}

const ADDRESSES: Record<LegalPages, keyof ProfileAddresses> = {
  [LegalPages.InfoHelp]: 'helpAndInfoUrl',
  [LegalPages.Imprint]: 'imprintUrl',
  [LegalPages.Tos]: 'termsOfServiceUrl',
  [LegalPages.Privacy]: 'privacyPolicyUrl',
  [LegalPages.CancelMembership]: 'cancelMembershipUrl',
}

export function getLegalPageUrl(page: LegalPages, profile?: ProfileAddresses, cancellationUrl?: string): string {
  // A separate address counts for the cancellation alone; without one the profile's is used, as
  // for the other pages.
  if (page === LegalPages.CancelMembership && cancellationUrl) return cancellationUrl
  return profile?.[ADDRESSES[page]] ?? ''
}

interface Profile extends ProfileAddresses {
  /** Whether the phone was asked for the two that follow. */
  done: boolean
  appId?: string
  locale?: string
}

/** What a page of the menu is opened with; nothing until the phone has told what the addresses need. */
export function getProfilePage(
  profile: Profile,
  title: string,
  screenName: LegalPages,
  cancellationUrl?: string,
): ProfilePageParams | undefined {
  const { done, appId, locale } = profile
  // An empty appId or locale holds the page back as a missing one does.
  if (!done || !appId || !locale) return undefined
  return { appId, locale, title, url: getLegalPageUrl(screenName, profile, cancellationUrl), screenName }
}
