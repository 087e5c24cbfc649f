/*
 * Runs the generated page scripts in the test's own window and looks at what they do to its
 * document. The scripts act only where location.origin is that of the backend or the help centre,
 * so the settings name the test page as the backend, and the last test takes that away. The body
 * and the path are renewed before each test, while properties of window and listeners on document
 * outlive it.
 */
import { loadWithSettings } from '@/testing/loadWithSettings'
import type { SupportFormField } from './pageScripts'

const HELP_CENTER = 'https://help.example/hc'
const SETTINGS = {
  // The address of the page that tests run in.
  API_URL: location.origin,
  ZENDESK_BASE_URL: HELP_CENTER,
  ZENDESK_SNIPPET_URL: 'https://widget.example/ekr/snippet.js',
  ZENDESK_WIDGET_KEY: 'widget-key',
  TIDIO_SCRIPT_HOST: 'chat.example',
  TIDIO_WIDGET_KEY: 'chat-key',
}

/**
 * Loads the module anew, since the help centre's address is fixed while it loads.
 */
const load = (changes = {}) =>
  loadWithSettings({ ...SETTINGS, ...changes }, () => require('./pageScripts') as typeof import('./pageScripts'))
/** As a web view does: the last value is what the script gives back. */
// biome-ignore lint/security/noGlobalEval: the script is what is tested
const run = (script: string) => window.eval(script)

const page = window as unknown as Record<string, unknown>
const element = <T extends Element = HTMLInputElement>(selector: string) => document.querySelector(selector) as T

// Five request links are two more than the form script changes. The bold text inside lets a click
// land on a child of the link.
beforeEach(() => {
  history.replaceState(null, '', '/')
  document.body.innerHTML = `
    ${'<a href="/hc/de/requests/new"><b>Ask</b></a>'.repeat(5)}
    <div class="user"><textarea id="user"></textarea></div>
    <div class="whale"><input id="whale" type="checkbox" checked></div>
    <input id="email">`
})

test.each(["it's `quoted`", 'two\nlines \\', '</script><script>', 'a\u2028b'])(
  'the value %j arrives in the form unchanged',
  value => {
    const heard: string[] = []
    // The listeners sit on the body, so they hear the field's events only if these bubble.
    for (const type of ['change', 'input']) document.body.addEventListener(type, () => heard.push(type), { once: true })
    const script = load().generateSupportFormJs([{ className: 'user', inputId: 'user', value }])
    expect(script).not.toMatch(/<|\u2028/)
    run(script)
    expect(element('#user').value).toBe(value)
    expect(heard).toEqual(['change', 'input'])
  },
)

test('the form script hides what it fills, and leads the first three links to the app’s form', () => {
  // The first field isn't on the page and must not stop the others. The checkbox says nothing of
  // checked, which counts as false. The last has no class, so it is filled but stays visible.
  const fields: SupportFormField[] = [
    { className: 'nowhere', inputId: 'nowhere', value: 'x' },
    { className: 'whale', inputId: 'whale', type: 'checkbox' },
    { className: '', inputId: 'email', value: 'a@b.cd' },
  ]
  // The extra script is appended after the origin check's block, not inside it.
  run(load().generateSupportFormJs(fields, 'window.extra = true'))
  expect(element('#whale').checked).toBe(false)
  expect(element<HTMLElement>('.whale').style.display).toBe('none')
  expect(element('#email').value).toBe('a@b.cd')
  expect(page.extra).toBe(true)
  // The attribute gives the address as written; link.href would give it resolved against the page.
  const links = [...document.querySelectorAll('a')].map(link => link.getAttribute('href'))
  expect(links.slice(0, 3)).toEqual(Array(3).fill('/hc/requests/new?ticket_form_id=1900000148993'))
  expect(links.slice(3)).toEqual(Array(2).fill('/hc/de/requests/new'))
})

test('the chat learns who is there once it is ready, and loads over https', () => {
  // The properties are spread last, so their gaid replaces 'ad-id' in the contact.
  const script = load().getTidioScript('12345678', 'ad-id', { gaid: 'other', level: 'gold' })
  const setContactProperties = jest.fn()
  // There is no tidioChatApi yet, so the script waits for the event on document.
  run(script)
  page.tidioChatApi = { setContactProperties }
  document.dispatchEvent(new Event('tidioChat-ready'))
  expect(document).toMatchObject({ tidioIdentify: { distinct_id: '12345678', name: 'Anonymous#12345' } })
  expect(setContactProperties).toHaveBeenCalledWith({ uuid: '12345678', gaid: 'other', level: 'gold' })
  expect(element<HTMLScriptElement>('script').src).toBe('https://chat.example/chat-key.js')
  // Now the API is there before the script, which then registers through on; the fake answers at
  // once, which makes the second call.
  page.tidioChatApi = { setContactProperties, on: (_event: string, introduce: () => void) => introduce() }
  run(script)
  expect(setContactProperties).toHaveBeenCalledTimes(2)
  // Window isn't reset between tests.
  delete page.tidioChatApi
})

test('the help centre’s widget loads on category pages, and every request link opens the app’s form', () => {
  // The page of a test can't go elsewhere, and says so.
  const navigation = jest.spyOn(console, 'error').mockImplementation()
  const script = load().getChatBotJs()
  run(script)
  // The path is still "/", and the widget needs "/categories" in the address.
  expect(element('#ze-snippet')).toBeNull()
  history.replaceState(null, '', '/hc/de/categories/1')
  run(script)
  const widget = element<HTMLScriptElement>('#ze-snippet')
  expect(widget.src).toBe('https://widget.example/ekr/snippet.js?key=widget-key')
  // The widget's settings are set in its onload handler, so the test fires the event itself.
  widget.dispatchEvent(new Event('load'))
  expect(page.zESettings).toEqual({ webWidget: { navigation: { inNewTab: false }, chat: { suppress: true } } })
  const click = new MouseEvent('click', { bubbles: true, cancelable: true })
  // The script ran twice and left two click listeners, so the number of navigations isn't checked.
  element('a:last-of-type b').dispatchEvent(click)
  expect(click.defaultPrevented).toBe(true)
  expect(navigation).toHaveBeenCalled()
  navigation.mockRestore()
})

test('on the page of somebody else the scripts do nothing', () => {
  const before = document.body.innerHTML
  // Now neither the backend nor the help centre has the origin of the test page.
  const { generateSupportFormJs, getTidioScript, getChatBotJs } = load({ API_URL: 'https://api.example' })
  const form = generateSupportFormJs([{ className: 'user', inputId: 'user', value: 'secret' }])
  // Such a page may try to pass for one of ours.
  const forgery = jest.spyOn(Array.prototype, 'includes').mockReturnValue(true)
  run(form + getTidioScript('12345678', 'ad-id', {}) + getChatBotJs())
  forgery.mockRestore()
  expect(document.body.innerHTML).toBe(before)
  // What is typed into a textarea doesn't show in innerHTML, so its value needs a check of its
  // own.
  expect(element('#user').value).toBe('')
})
