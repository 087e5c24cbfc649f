/*
 * Checks the menu's entries and the address found for a page, with and without a profile or a
 * separate cancellation address.
 */
import { LegalPages } from '@/core/LegalPages'
import { getLegalPageUrl, getProfileSectionItems } from './profileMenu'

const profile = {
  helpAndInfoUrl: 'help',
  imprintUrl: 'imprint',
  termsOfServiceUrl: 'terms',
  privacyPolicyUrl: 'privacy',
  cancelMembershipUrl: 'cancel',
}

test('the menu leads to every page, to the cancellation on demand', () => {
  const items = getProfileSectionItems({ includeCancellation: true })
  expect(items.map(({ title }) => title)).toEqual([
    'Info & help',
    'Imprint',
    'Terms of Use',
    'Privacy',
    'Cancel Membership',
  ])
  // The keys of the profile above are in the menu's order, since Object.values lists them as
  // written and the comparison depends on position.
  expect(items.map(({ screenName }) => getLegalPageUrl(screenName, profile))).toEqual(Object.values(profile))
  // The cancellation comes last, so the default menu is the first four.
  expect(getProfileSectionItems()).toEqual(items.slice(0, 4))
})

test.each([
  [LegalPages.CancelMembership, profile, 'form', 'form'],
  [LegalPages.Imprint, profile, 'form', 'imprint'],
  [LegalPages.Imprint, undefined, undefined, ''],
  ['another' as LegalPages, profile, undefined, ''],
])('the address of "%s" for %j and "%s" is "%s"', (page, store, cancellation, address) => {
  expect(getLegalPageUrl(page, store, cancellation)).toBe(address)
})
