import '../src/testing/noon'
import assert from 'node:assert/strict'
import type { TestContext } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import { Sandbox } from '../sandbox/Sandbox'
import type { PhoneState } from '../src/platform/simulated/phoneState'
import { SimulatedPhone } from '../src/platform/simulated/SimulatedPhone'
import { AppProcess } from './AppProcess'
import type { View } from './Views'

/** In milliseconds. A busy machine is slow, not broken. */
const PATIENCE = 60_000

interface Options {
  /** What the phone has been through before. */
  state?: Partial<PhoneState>
  /** Without the modules that the app's own shell brings, but for its settings. */
  isShellBare?: boolean
}

/** The app on a phone of its own, with a backend of its own, until the test ends. */
export async function startPhone(test: TestContext, { state, isShellBare = false }: Options = {}) {
  const sandbox = new Sandbox()
  test.after(() => sandbox.close())
  const backend = await sandbox.listen()
  const settings = { API_URL: backend, MARKETING_SDK_API_TOKEN: 'simulated' }
  const simulated = new SimulatedPhone()
  Object.assign(simulated.state, state)

  const faults: string[] = []
  const start = () => {
    const app = new AppProcess({ phone: simulated, settings, isShellBare, onFault: fault => faults.push(fault) })
    app.openScreen()
    return app
  }
  simulated.answer('crashReporter', 'recordError', ({ message, stack }) => void faults.push(stack ?? message))
  let app = start()
  test.after(() => {
    app.end()
    assert.deepEqual(faults, [])
  })

  const getTexts = () => app.views.exposed.filter(({ name }) => name === 'RCTText').map(({ text }) => text)
  const shows = (text: string | RegExp) =>
    getTexts().some(shown => (typeof text === 'string' ? shown === text : text.test(shown)))

  async function until<T>(find: () => T | undefined, expected: string): Promise<T> {
    const end = Date.now() + PATIENCE
    while (Date.now() < end && !faults.length) {
      const found = find()
      if (found) return found
      await wait(20)
    }
    assert.fail([expected, ...faults.slice(0, 1), `The phone shows: ${getTexts().join(' | ')}`].join('\n'))
  }

  const seeWebPage = () =>
    until(() => app.views.exposed.findLast(({ name }) => name === 'RNCWebView'), 'A web page should open')

  /** The user is elsewhere for a moment. */
  async function leave(change: () => void) {
    app.emit('appStateDidChange', { app_state: 'background' })
    await wait(100)
    change()
    app.emit('appStateDidChange', { app_state: 'active' })
  }
  // What would lead to another app, which the simulated phone shows in a browser only.
  simulated.answer('playtimeStudio', 'openInStore', async () => {})
  simulated.answer('NBNativeInAppReview', 'show', async () => {})
  simulated.answer('playtime', 'showUsagePermissionScreen', async () => {
    setTimeout(leave, 50, () => {
      simulated.state.isUsageAccessGranted = true
    })
  })

  return {
    simulated,
    sandbox,
    see: (text: string | RegExp) => until(() => shows(text), `"${text}" should be seen`),
    miss: (text: string | RegExp) => until(() => !shows(text), `"${text}" should be gone`),
    /** Of several with that name it takes the last one, which belongs to the page in front, unless another is named. */
    async press(name: string | RegExp, index = -1) {
      const find = () =>
        app.views.exposed
          .filter(view => view.canBePressed && (typeof name === 'string' ? view.label === name : name.test(view.label)))
          .at(index)
      let button: View | undefined
      // A page that has just come may draw itself anew, too fast for a finger.
      while (!button || find()?.tag !== button.tag) {
        button = await until(find, `"${name}" should be there to be pressed`)
        await wait(100)
      }
      // No two buttons lie at the same place, where the app might take the touch for the second of a double one.
      const touch = { identifier: 0, pageX: 0, pageY: 100 * button.tag, timestamp: performance.now() }
      app.views.tell(button, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] })
      await wait(50)
      app.views.tell(button, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] })
    },
    pressBack: () => app.emit('hardwareBackPress'),
    seeWebPage,
    /** The web page inside the app goes on to one of the backend. */
    async browse(path: string) {
      app.views.tell(await seeWebPage(), 'topLoadingStart', { url: backend + path })
    },
    /** Android ends the app's screen and keeps its process, in which the next screen opens. */
    async reopen() {
      app.emit('appStateDidChange', { app_state: 'background' })
      app.closeScreen()
      await wait(100)
      app.openScreen()
    },
    restart() {
      app.end()
      app = start()
    },
  }
}
