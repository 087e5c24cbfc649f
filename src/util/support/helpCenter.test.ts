/*
 * Checks the addresses that helpCenter.ts builds and which hosts it accepts. That module reads its
 * settings while it loads, so it is required inside loadWithSettings instead of imported, and the
 * tests share that one instance.
 */
import { loadWithSettings } from '@/testing/loadWithSettings'

const BASE = 'https://help.example/hc'
const CATEGORY = '/categories/25652506962461-Fernplay'

const helpCenter = loadWithSettings(
  { ZENDESK_BASE_URL: BASE, ZENDESK_DOMAINS: 'provider.example uploads.example' },
  () => require('./helpCenter') as typeof import('./helpCenter'),
)

// Each row holds the arguments after the base. An empty path adds nothing, not even a slash, and a
// third argument that isn't empty wins over the path.
test.each([
  [['de', 'articles/1'], '/de/articles/1'],
  [['de', '/articles/1'], '/de/articles/1'],
  [[], '/en-us'],
  [['de', '/articles/1', 'com.fernplay.app'], `/de${CATEGORY}`],
  [['de', '', ''], '/de'],
] as [[string?, string?, string?], string][])('the page for %j is "%s"', (page, path) => {
  expect(helpCenter.buildZendeskUrl(BASE, ...page)).toBe(BASE + path)
})

test('the first brand of the table that is set names the category', () => {
  // With isVantrel off no flag may be left on, or the null below would fail.
  const none = { ...helpCenter.getFlavorFlags(), isVantrel: false }
  expect(helpCenter.getZendeskCategoryPath(none)).toBeNull()
  expect(helpCenter.getZendeskCategoryPath({ ...none, isPellmark: true, isSorrelby: true })).toBe(
    '/categories/8726758253201-Sorrelby',
  )
})

test('a support form knows what it is about', () => {
  expect(helpCenter.buildSupportFormUrl(helpCenter.SUPPORT_FORM_ID_VERIFICATION)).toBe(
    `${BASE}/en-us/requests/new?ticket_form_id=1900000148993&tf_360025546037=idVerification`,
  )
  expect(helpCenter.buildFraudRestrictionArticleUrl('fr')).toMatch(/\/hc\/fr\/articles\/10118531459857-Why/)
})

// A listed domain needs a dot before it: studio.provider.example passes, provider.example itself
// and evilprovider.example don't.
test.each([
  ['https://HELP.example/hc/de', true],
  ['https://studio.provider.example/x', true],
  ['https://theme.uploads.example/x', true],
  ['https://provider.example/', false],
  ['https://evilprovider.example/', false],
  ['https://help.example.evil.example/', false],
  ['https://evil.example/?help.example', false],
  ['not an address of help.example', false],
])('whether "%s" is a page of the help centre: %s', (url, isAllowed) => {
  expect(helpCenter.isAllowedZendeskUrl(url)).toBe(isAllowed)
})
