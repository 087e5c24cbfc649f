/*
 * Plays presses of the back button against a simulated phone and fake timers, and reads from the
 * phone's recorded calls what each press did. The exit window lives in the tested module and
 * outlasts a single test, so each test must end with its timer run out.
 */
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { type BackPressContext, handleBackButtonClick } from './handleBackButtonClick'
import { isMountedRef, navigationRef } from './navigationRef'

let phone: SimulatedPhone

beforeEach(() => {
  jest.useFakeTimers()
  phone = new SimulatedPhone()
  installPlatform(phone.platform)
})

afterEach(() => {
  // Runs a pending exit timer to its end; otherwise the next test's first press would already
  // leave the app. It must come before the real timers return.
  jest.runAllTimers()
  jest.useRealTimers()
})

/**
 * Puts the screen two levels deep, in the state of the drawer's route, where the handler looks for
 * it.
 */
function showScreen(name: string) {
  const inner = { index: 1, routes: [{ name: 'other' }, { name }] }
  isMountedRef.current = true
  navigationRef.current = {
    getRootState: () => ({ index: 0, routes: [{ name: 'splash' }, { name: 'drawerStack', state: inner }] }),
  } as never
}

/** Presses the button after so many milliseconds; tells what the user then saw. */
function press(delay = 0, context?: BackPressContext) {
  // Drops earlier calls, so that the result holds this press alone.
  phone.calls.length = 0
  jest.advanceTimersByTime(delay)
  expect(handleBackButtonClick(context)).toBe(true)
  return phone.calls.map(({ operation, args }) => args[0] ?? operation)
}

const withNavigation = (goBack: () => void): BackPressContext => ({
  props: { navigation: { goBack, canGoBack: () => true } },
})

test('a second press leaves the app for two seconds after the first', () => {
  showScreen('discover')
  const goBack = jest.fn()
  expect(press(0, withNavigation(goBack))).toEqual(['Press again to exit'])
  expect(press(2500, withNavigation(goBack))).toEqual(['Press again to exit'])
  // The press at 2500 ms came after the window of 2000 ms had closed and opened a new one, which
  // is still open 1500 ms later.
  expect(press(1500, withNavigation(goBack))).toEqual(['justFinish'])
  expect(goBack).not.toHaveBeenCalled()
})

test('going back or closing a sheet starts the two seconds anew', () => {
  showScreen('wallet')
  const goBack = jest.fn()
  const scrollTo = jest.fn()
  press()
  // One second after the first press the window is still open, yet going back takes precedence and
  // closes it.
  expect(press(1000, withNavigation(goBack))).toEqual([])
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(press()).toEqual(['Press again to exit'])
  const sheet = { appBarWithBottomSheetLayout: { scrollTo }, bottomSheetModalOpen: true, bottomSheetDismissed: false }
  expect(press(500, sheet)).toEqual([])
  expect(scrollTo).toHaveBeenCalledWith(0)
  expect(press()).toEqual(['Press again to exit'])
  // The first toast's time is over by now, this one's isn't.
  expect(press(1900)).toEqual(['justFinish'])
})

test('without a screen to read, the button still leaves the app', () => {
  navigationRef.current = null
  expect(press()).toEqual(['Press again to exit'])
  navigationRef.current = {
    getRootState: () => {
      throw new Error('torn')
    },
  } as never
  expect(press()).toContain('justFinish')
})
