/*
 * Runs the store inside a started app whose phone is faked, so links and push messages come in as
 * they would from the platform. One part hands links straight to the parser and looks at the
 * resulting fields. The other goes from initListeners to disposeListeners and checks which events
 * still reach the store in between and afterwards.
 */
import type { KestravaAppEvent } from '@/platform/kestrava'
import type { PushMessage } from '@/platform/marketing'
import { resolve, startApp } from '@/testing/startApp'

async function openLinks() {
  const app = await startApp()
  return { ...app, store: resolve('DeepLinkStore') }
}

// The sixth row holds most of the parser's rules: text after a second "?" is dropped, "a=1=2"
// gives a the value "1", the empty piece between "&&" vanishes, b without "=" becomes "", and "+"
// stays a plus. A lone segment serves as host and route at once, and "Wallet" falls back to
// discover because route names are compared with case. The computed key in the last row makes
// "__proto__" an own property instead of setting the prototype.
test.each([
  ['app://host/wallet?x=1&y=abc%2Fdef', 'host', 'wallet', { x: '1', y: 'abc/def' }],
  ['app://wallet', 'wallet', 'wallet', {}],
  ['app://host/Wallet', 'host', 'discover', {}],
  ['app://host//profile/', 'host', 'profile', {}],
  ['app://host/quests/extra', 'host', 'quests', {}],
  ['host/profile?a=1=2&&b&a+c=d+e?f=1', 'host', 'profile', { a: '1', b: '', 'a+c': 'd+e' }],
  ['app://', '', 'discover', {}],
  ['app://host/toString?__proto__=x&constructor=y', 'host', 'discover', { ['__proto__']: 'x', constructor: 'y' }],
])('%s leads from "%s" to "%s" with %j', async (link, baseRoute, routeName, params) => {
  const { store } = await openLinks()
  store.handleDeepLinkEvent(link)
  expect(store).toMatchObject({ hasPendingDeepLink: true, baseRoute, routeName, deepLinkSource: 'linking' })
  expect(Object.entries(store.routeParams)).toEqual(Object.entries(params))
  store.reset()
  expect(store).toMatchObject({ hasPendingDeepLink: false, routeName: null, baseRoute: null })
  expect(Object.keys(store.routeParams)).toEqual([])
})

test('a link that can not be read is dropped, and the one before it stays', async () => {
  const { store, phone } = await openLinks()
  store.handleDeepLinkEvent('app://host/wallet?a=1')
  // The last escape is cut short, so decodeURIComponent throws. Parameters are read before any
  // field is assigned, which is why the wallet link stays whole.
  store.handleDeepLinkEvent('app://host/quests?a=%E0%A4%A')
  expect(store).toMatchObject({ routeName: 'wallet', routeParams: { a: '1' } })
  expect(phone.callsOf('crashReporter', 'recordError')[0][1]).toBe('deep link store catch an error')
})

test('the link that opened the app is there first; later ones are heard until the splash ends', async () => {
  const { store, phone } = await openLinks()
  const listeners: Record<string, (push: PushMessage) => void> = {}
  phone.answer('links', 'getInitial', async () => 'app://host/wallet')
  // Keeps the store's handlers by event name, so that the test can call them as the platform
  // would.
  phone.answer('pushwoosh', 'addListener', (event, listener) => {
    listeners[event] = listener
    return () => delete listeners[event]
  })
  await store.initListeners()
  expect(store.routeName).toBe('wallet')
  dispatchEvent(new CustomEvent('phone-link', { detail: 'app://host/quests' }))
  expect(store.routeName).toBe('quests')

  listeners.pushReceived({ element_name: 'streak' })
  listeners.pushOpened({ element_name: 'streak' })
  // A push without data publishes no event, so the list below has two entries for three calls, and
  // an error is recorded instead.
  listeners.pushOpened(null as never)
  const events = phone.callsOf('kestrava', 'publishEvent').map(([event]) => event as KestravaAppEvent)
  expect(events.map(({ dimensions }) => dimensions)).toEqual([
    expect.arrayContaining([{ key: 'kv_element', value: 'streak' }]),
    expect.arrayContaining([{ key: 'kv_element', value: 'streak' }]),
  ])
  expect(phone.callsOf('crashReporter', 'recordError')[0][1]).toBe('onPushOpened without event data')

  store.disposeListeners()
  dispatchEvent(new CustomEvent('phone-link', { detail: 'app://host/profile' }))
  expect(store.routeName).toBe('quests')
})
