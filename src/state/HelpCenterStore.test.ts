/*
 * Lets the help centre store gather the user's data under several brands, then runs the script
 * that it generates on a small copy of the request form. The filled inputs are compared, not the
 * text of the script.
 */
import { loadWithSettings } from '@/testing/loadWithSettings'
import * as fernplay from '@/testing/startApp'

const CHAT = { TIDIO_SCRIPT_HOST: 'chat.example', TIDIO_WIDGET_KEY: 'key' }

/** The app of a brand, whose help centre is the page of the tests. */
const load = (FLAVOR: string) =>
  loadWithSettings(
    { FLAVOR, ZENDESK_BASE_URL: `${location.origin}/hc`, ...CHAT },
    () => require('@/testing/startApp') as typeof fernplay,
  )

/** Runs a page script on the request form and reads the fields that it filled. */
function fillForm(script: string) {
  // The order of these inputs is the order of the values that the test expects, with the address
  // and the checkbox last.
  document.body.innerHTML = ['1900005585953', '8843500437021', '8842177857821', '32415774278685', '32416080691101']
    .map(id => `<p class="request_custom_fields_${id}"><input id="request_custom_fields_${id}"></p>`)
    .concat('<input id="request_anonymous_requester_email">')
    .concat('<input type="checkbox" id="request_custom_fields_32415789030557">')
    .join('')
  new Function(script)()
  return [...document.querySelectorAll('input')].map(input => (input.type === 'checkbox' ? input.checked : input.value))
}

test.each([
  ['Fernplay', load('fernplay'), 'fernplay', false],
  ['Pellmark', load('pellmark'), 'fernplay_android', false],
  ['Tillmoss', load('tillmoss'), 'fernplay', true],
])('the request form of %s tells who is asking', async (_brand, { startSignedIn, resolve }, appName, hasWidget) => {
  const { phone, sandbox } = await startSignedIn()
  // A score of 0 has to arrive as '0' and not as an empty field. The profile must be set before
  // `loadUserData`, since `init` copies what the user store holds at that moment.
  Object.assign(sandbox.user.profile, { email: 'a@b.de', segment: 'High Value', qvScore: 0, isWhale: true })
  phone.state.values.user_id = 'test-user'
  await resolve('UserStore').loadUserData()
  const store = resolve('HelpCenterStore')
  await store.init()
  expect(fillForm(store.getSupportFormJs())).toEqual([
    'test-user',
    phone.state.advertiserId,
    appName,
    'high_value',
    '0',
    'a@b.de',
    true,
  ])
  // The score is text by now, and '0' is truthy, so it doesn't count as missing.
  expect(phone.callsOf('crashReporter', 'recordError')).toEqual([])
  expect(store.chatBotJs !== '').toBe(hasWidget)
  expect(await store.getTidioChatBotJs()).toContain('"uuid":"test-user"')
})

test('an unknown user is reported, and gets the form all the same', async () => {
  const { phone } = await fernplay.startApp()
  const store = fernplay.resolve('HelpCenterStore')
  await store.init()
  expect(store.getSupportFormJs()).toContain('request_custom_fields')
  // One condition covers all required fields, so several missing ones still make a single report.
  expect(phone.callsOf('crashReporter', 'recordError')).toHaveLength(1)
})
