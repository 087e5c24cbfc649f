/*
 * Runs the whole app, from AppRoot down, against a simulated phone and a sandbox backend. A test
 * calls `start` first, then sets what the phone or backend is to answer, and only then draws,
 * because drawing is what registers listeners and asks for data. Results are read from the screen,
 * from the navigator or from the calls that the phone has noted.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { container } from '@/core/container'
import { i18n } from '@/core/i18n/i18n'
import type { PushMessage } from '@/platform/marketing'
import { fails } from '@/platform/simulated/SimulatedPhone'
import '@/testing/allParts'
import { returnToApp } from '@/testing/returnToApp'
import { settled } from '@/testing/settled'
import { resolve, startApp } from '@/testing/startApp'
import { afterDrawing } from '@/util/afterDrawing'
import { navigationRef } from '@/util/navigation/navigationRef'
import { AppRoot } from './AppRoot'
import { bottomSheetContents } from './bottomSheetContents'

/** The app on the phone of a user who has accepted the terms, or hasn't yet. */
async function start({ isTosAccepted = true } = {}) {
  const app = await startApp()
  app.phone.state.isTosAccepted = isTosAccepted
  return app
}

/**
 * Waiting for the selected tab means that the splash is over and the navigator has its pages. A
 * test that navigates or sends events sooner would meet an app without them.
 */
async function showMainPage() {
  render(<AppRoot />)
  await screen.findByRole('tab', { name: 'Discover', selected: true })
}

test('a new user is welcomed', async () => {
  const { phone } = await start({ isTosAccepted: false })
  render(<AppRoot />)
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('Welcome'))
  // Takes a random UUID only: the third group begins with the version, 4, and the fourth with 8,
  // 9, a or b.
  expect(phone.state.values.user_id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
})

test('whom the backend takes in neither way is told, and the app closes', async () => {
  const { sandbox, phone } = await start()
  // Has to be set before drawing, since the start of the app is what asks for this path.
  sandbox.fail('/auth/v1/create', { status: 500 })
  render(<AppRoot />)
  await waitFor(() => expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1))
  expect(phone.callsOf('notices', 'toast')).toEqual([[expect.any(String), 'long']])
})

test('tabs are reached by touch and by name, and a page that this brand lacks changes nothing', async () => {
  await start()
  await showMainPage()
  fireEvent.click(screen.getByRole('tab', { name: 'Profile' }))
  await screen.findByRole('tab', { name: 'Profile', selected: true })
  act(() => navigationRef.current?.navigate('Main', { screen: 'Rewards' }))
  await screen.findByRole('tab', { name: 'Rewards', selected: true })
  // No navigator takes this name, so the action ends in the container's `onUnhandledAction`, which
  // only logs it. Rewards was in front before and must still be.
  act(() => navigationRef.current?.navigate('appDetails'))
  await screen.findByRole('tab', { name: 'Rewards', selected: true })
})

test('who got in and is blocked later reads why', async () => {
  const { phone } = await start()
  await showMainPage()
  await resolve('UserStore').showFraudMessage()
  expect(phone.callsOf('notices', 'alert')).toEqual([
    [i18n.t('FRAUD_ERROR_TITLE'), i18n.t('FRAUD_ERROR_MESSAGE'), expect.anything(), expect.anything()],
  ])
})

test('the push message that opened the app is heard, though it comes when the splash has gone', async () => {
  const { phone } = await start()
  // Kept by event name, so that the test itself decides when the push arrives: after the main page
  // is there, not during the start. Drawing registers the listeners, so the answer must be in
  // place before it.
  const listeners: Record<string, (push: PushMessage) => void> = {}
  phone.answer('pushwoosh', 'addListener', (event, listener) => {
    listeners[event] = listener
    return () => delete listeners[event]
  })
  await showMainPage()
  listeners.pushOpened({ element_name: 'good_morning' })
  expect(JSON.stringify(phone.callsOf('kestrava', 'publishEvent'))).toContain('good_morning')
})

describe('a return to the app', () => {
  // Both the list of what is recorded and the expected order. An operation that runs twice stands
  // here twice, as the result is compared entry by entry.
  const REFRESHED = [
    ['ClickOfferStore', 'onForeground'],
    ['OfferwallStore', 'fetchOfferwallApps'],
    ['InstalledAppsStore', 'refreshInstalledApps'],
    // Once more for the streaks, which are measured by what was played.
    ['InstalledAppsStore', 'refreshInstalledApps'],
    ['QuestStore', 'loadQuest'],
    ['PayoutLockerStore', 'refresh'],
  ] as const

  /** The app in use; from then on it is noted in order what is refreshed. */
  async function showAndListen() {
    const refreshed: string[] = []
    for (const [token] of REFRESHED) {
      const store = container.resolve(token)
      const operations = REFRESHED.filter(([other]) => other === token).map(([, operation]) => operation as string)
      // A listed operation is only noted and does no work. The rest goes to the real store, with
      // functions bound to it: called on the recorder, their `this` would be the proxy around an
      // empty object.
      const get = (_: object, name: string) => {
        if (operations.includes(name)) return async () => refreshed.push(name)
        const value = Reflect.get(store, name)
        return typeof value === 'function' ? value.bind(store) : value
      }
      const recorder = new Proxy({}, { get })
      // Put in place before the app is drawn, so that components which resolve the store while
      // drawing get the recorder.
      container.factories({ [token]: () => recorder })
    }
    await showMainPage()
    // What refreshes comes after the first page.
    await act(afterDrawing)
    // The start asks for some of it as well.
    await waitFor(() => expect(refreshed.toSorted()).toEqual(['fetchOfferwallApps', 'refresh']))
    // Empties the very array that the recorders push to. A new one would stay empty, whatever was
    // refreshed.
    refreshed.length = 0
    return refreshed
  }

  // `configurable` allows the property to be defined again at the next call; without it the second
  // change would throw.
  const changeTo = (value: 'hidden' | 'visible') => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value })
    returnToApp()
  }

  test('refreshes what may have changed, in order', async () => {
    await start()
    const refreshed = await showAndListen()
    changeTo('hidden')
    changeTo('visible')
    await waitFor(() => expect(refreshed).toEqual(REFRESHED.map(([, operation]) => operation)))
  })

  test('refreshes nothing for who leaves again at once, or has not accepted the terms', async () => {
    const { phone } = await start()
    const refreshed = await showAndListen()
    // Both changes come in one go, while the refresh still waits for the answer about the terms.
    // Leaving raises the count in `useRefreshOnReturn`, so the refresh finds another number than
    // its own and gives up.
    changeTo('visible')
    changeTo('hidden')
    await act(settled)
    // This time nobody leaves, so the count still fits and it is the answer about the terms that
    // stops the refresh.
    phone.state.isTosAccepted = false
    changeTo('visible')
    await act(settled)
    expect(refreshed).toEqual([])
  })
})

test('a lost network is told for as long as it lasts, also at the start, and the answer leaves the app', async () => {
  const { phone } = await start()
  const isOnline = jest.spyOn(navigator, 'onLine', 'get')
  // The property is set before the event goes out, so that a listener which reads it on the event
  // finds the new state.
  const turnNetwork = (state: 'online' | 'offline') => {
    isOnline.mockReturnValue(state === 'online')
    fireEvent(window, new Event(state))
  }
  const dialog = { name: 'Connection problem' }
  turnNetwork('offline')
  render(<AppRoot />)
  await screen.findByRole('alertdialog', dialog)
  turnNetwork('online')
  await waitFor(() => expect(screen.queryByRole('alertdialog', dialog)).toBeNull())

  turnNetwork('offline')
  fireEvent.click(await screen.findByRole('button', { name: 'OK' }))
  // Takes the element just before the dialog for the area around it. A press there needs both
  // mouse down and mouse up.
  const outside = screen.getByRole('alertdialog', dialog).previousSibling as Element
  fireEvent.mouseDown(outside)
  fireEvent.mouseUp(outside)
  // One call for the button and one for the press outside. A third would mean that the dialog's
  // disappearance on the network's return had closed the app too.
  expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(2)
})

test('who comes back by a campaign is greeted, also when that is known before the app can be drawn', async () => {
  const { phone } = await start()
  // Answers during the registration itself, which is the earliest that an attribution can be
  // known.
  phone.answer('kestrava', 'registerAttributionListener', listener => {
    listener({ campaignType: 'retargeting' })
    return () => {}
  })
  // AppRoot compares this language with the phone's once, in the initial value of its state. The
  // one wrong answer makes the first drawing empty, so the attribution comes while there is no
  // dialog yet. The greeting has to wait until both are there.
  jest.spyOn(i18n, 'getLanguage').mockReturnValueOnce('de')
  render(<AppRoot />)
  await screen.findByText('WELCOME BACK!')
})

test('who comes back by a campaign is greeted once', async () => {
  const { phone } = await start()
  let attribute: (result: { campaignType?: string }) => void = () => {}
  phone.answer('kestrava', 'registerAttributionListener', listener => {
    attribute = listener
    return () => {}
  })
  // The greeting must come even though this call fails.
  phone.answer('kestrava', 'getRetargetingParameters', fails('busy'))
  await showMainPage()
  // An attribution of another type comes first and must add nothing to the events counted below.
  attribute({ campaignType: 'install' })
  attribute({ campaignType: 'retargeting' })
  fireEvent.click(await screen.findByRole('button', { name: 'CONTINUE' }))
  await waitFor(() => expect(screen.queryByText('WELCOME BACK!')).toBeNull())
  const events = phone.callsOf('kestrava', 'publishEvent').map(([event]) => JSON.stringify(event))
  expect(events.filter(event => /etargeting/.test(event))).toHaveLength(2)
  // AppRoot's flag is true already, so being told again mounts no new `Greeting`, and its effect
  // doesn't show the dialog a second time.
  attribute({ campaignType: 'retargeting' })
  await act(settled)
  expect(screen.queryByText('WELCOME BACK!')).toBeNull()
})

test('a sheet that cannot be drawn doesn’t leave the user with nothing', async () => {
  // React reports errors caught by a boundary on the console; this keeps the expected one out of
  // the test's output.
  jest.spyOn(console, 'error').mockImplementation()
  await start()
  await showMainPage()
  const { CLAIMED_COINS_INFO } = BottomSheetContentState
  // Only this one content is broken, and only after the main page is up, so the error arises
  // inside the sheet and not at the start.
  jest.replaceProperty(bottomSheetContents, CLAIMED_COINS_INFO, () => {
    throw new Error('broken')
  })
  act(() => resolve('BottomSheetStore').setBottomSheetContent(CLAIMED_COINS_INFO))
  await screen.findByText(i18n.t('GENERIC_ERROR_MESSAGE'))
  screen.getByRole('button', { name: 'OK' })
})

test('an app that cannot be drawn says so, names the user and closes', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const { phone } = await start()
  phone.state.values.user_id = 'user-7'
  // A store that can't be made breaks the drawing below AppRoot's error boundary, whose fallback
  // then shows the user's id. Both the id and the factory must be set before drawing.
  container.factories({
    LoggingStore: () => {
      throw new Error('broken')
    },
  })
  render(<AppRoot />)
  await screen.findByText('user-7')
  fireEvent.click(screen.getByRole('button', { name: 'OK' }))
  expect(phone.callsOf('NBNativeDeviceHelper', 'justFinish')).toHaveLength(1)
  // The message is the second argument of the call. Other errors may be recorded as well, so one
  // that fits is enough.
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toContainEqual(
    expect.stringContaining('Unhandled error'),
  )
})
