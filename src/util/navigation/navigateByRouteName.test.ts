/*
 * Checks where links lead in each brand, down to the nested parameters that reach the outermost
 * navigator. Unknown routes, and any route before the terms are accepted, must cause no navigation
 * at all.
 */
import { loadWithSettings } from '@/testing/loadWithSettings'

/** Follows a link in one of the brands and tells where it led. */
function follow(FLAVOR: string, routeName: string, isTosAccepted = true) {
  // Required inside the callback, because the module builds its chains from the brand while it
  // loads.
  const { navigateByRouteName } = loadWithSettings(
    { FLAVOR },
    () => require('./navigateByRouteName') as typeof import('./navigateByRouteName'),
  )
  const navigate = jest.fn()
  navigateByRouteName({ navigate }, routeName, { id: '7' }, isTosAccepted)
  // Undefined when navigate was never called, which is how the table writes a link that leads
  // nowhere.
  return navigate.mock.calls[0]
}

const params = { id: '7' }

test.each([
  ['fernplay', 'discover', ['Main', { screen: 'Game List' }]],
  ['fernplay', 'active', ['Main', { screen: 'GamesStack' }]],
  ['fernplay', 'payouts', ['Main', { screen: 'Rewards' }]],
  ['fernplay', 'profile', ['Main', { screen: 'Profile' }]],
  ['fernplay', 'wallet', undefined],
  ['fernplay', 'streaksMain', undefined],
  ['sorrelby', 'wallet', ['drawerStack', { screen: 'wallet', params }]],
  ['dunnock', 'appDetails', ['homeStack', { screen: 'drawerStack', params: { screen: 'appDetails', params } }]],
  ['tillmoss', 'active', ['drawerStack', { screen: 'tab_navigation', params: { screen: 'active', params } }]],
  ['tillmoss', 'quests', ['drawerStack', { screen: 'quests', params }]],
  ['brackwick', 'quests', undefined],
])('in %s a link to "%s" leads to %j', (brand, routeName, target) => {
  expect(follow(brand, routeName)).toEqual(target)
})

test('a link leads nowhere before the terms are accepted', () => {
  expect(follow('fernplay', 'payouts', false)).toBeUndefined()
})
