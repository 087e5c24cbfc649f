/*
 * Answers the app's calls to native modules, from a table of small objects first and from the
 * simulated phone for the shell's own names. A module is built when the app first asks for it, and
 * its calls are checked against the described arguments before they are passed on. Network answers
 * come back later as events through emit, and idle work and microtasks go through run. Stored
 * values live in the phone's state, so modules made anew over the same phone find them again.
 */
import { request } from 'node:http'
import { text } from 'node:stream/consumers'
import type { SimulatedPhone } from '../src/platform/simulated/SimulatedPhone'
import { findWrongArgument, operationsOf } from './signatures'

/**
 * With never[] as arguments, functions of any parameters fit into one record. The compiler then
 * checks no call, which leaves that to findWrongArgument at run time.
 */
type Operations = Record<string, (...args: never[]) => unknown>
type Answer = (error: null, answer?: unknown) => void

export interface Surroundings {
  phone: SimulatedPhone
  /** What the shell sets. */
  settings: object
  /** Whether the shell lacks all other modules. */
  isShellBare: boolean
  /** Tells the app of something that happens on the phone. */
  emit(event: string, ...details: unknown[]): void
  run(work: () => unknown): void
  /**
   * Takes the description of a wrong call. The call itself still goes ahead.
   */
  onFault(fault: string): void
}

const SIZE = { width: 412, height: 892 }
const WINDOW = { ...SIZE, scale: 2.625, fontScale: 1 }
const CONNECTED = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }

/** Those of React Native and of the packages that the app asks for. What is missing in one does nothing. */
const createModules = ({ phone, settings, emit, run }: Surroundings): Record<string, Operations> => ({
  ...Object.fromEntries(
    [
      ...['BlobModule', 'DeviceEventManager', 'FileReaderModule', 'ImageLoader', 'NativeAnimatedModule', 'RNSModule'],
      ...['NativeReactNativeFeatureFlagsCxx', 'ReanimatedModule', 'RNCWebViewModule', 'SoundManager', 'WorkletsModule'],
    ].map(name => [name, {}]),
  ),
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (answer: (now: object) => void) => answer({ app_state: 'active' }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: WINDOW, screen: WINDOW } }) },
  I18nManager: { getConstants: () => ({}) },
  IntentAndroid: { getInitialURL: async () => null },
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    isConnected: () => true,
    // Each view claims the whole window: x, y, width and height, then its place on the page.
    measure: (_view: unknown, answer: (...place: number[]) => void) => answer(0, 0, 412, 892, 0, 0),
    measureInWindow: (_view: unknown, answer: (...place: number[]) => void) => answer(0, 0, 412, 892),
  },
  NativeIdleCallbacksCxx: { requestIdleCallback: (work: () => void) => void setImmediate(() => run(work)) },
  NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => queueMicrotask(() => run(work)) },
  NBNativeSettings: { getConstants: () => ({ values: settings }) },
  Networking: {
    // The events carry the request's id, by which the app tells overlapping requests apart. Only a
    // text body is sent; without one the body is empty. If the request fails, the message takes
    // the place of null in the last event.
    sendRequest(method: string, address: string, id: number, headers: [string, string][], { string = '' }) {
      request(address, { method, headers: Object.fromEntries(headers) }, async answer => {
        emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, address])
        // Waits for the whole body, so the data comes in one event and completion cannot overtake
        // it.
        emit('didReceiveNetworkData', [id, await text(answer)])
        emit('didCompleteNetworkResponse', [id, null, false])
      })
        .on('error', ({ message }) => emit('didCompleteNetworkResponse', [id, message, false]))
        .end(string)
    },
  },
  PlatformConstants: { getConstants: () => ({ reactNativeVersion: {}, Version: 35 }) },
  RNCAsyncStorage: {
    getAllKeys: (answer: Answer) => answer(null, Object.keys(phone.state.values)),
    // Gives one pair for each key in the order asked, with null for a missing one: asked for a and
    // b where only a is set, it answers [a, value] and [b, null].
    multiGet: (keys: string[], answer: Answer) =>
      answer(
        null,
        keys.map(key => [key, phone.state.values[key] ?? null]),
      ),
    multiSet: (entries: [string, string][], answer: Answer) => {
      Object.assign(phone.state.values, Object.fromEntries(entries))
      answer(null)
    },
    multiRemove: (keys: string[], answer: Answer) => {
      for (const key of keys) delete phone.state.values[key]
      answer(null)
    },
  },
  RNCNetInfo: { getCurrentState: async () => CONNECTED },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: { frame: { x: 0, y: 0, ...SIZE }, insets: { top: 24, bottom: 48, left: 0, right: 0 } },
    }),
  },
  RNDeviceInfo: { ...phone.platform.deviceInfo },
  RNGestureHandlerModule: { install: () => true },
  SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }) },
})

/** The shell's own ones: the simulated phone answers for them. */
function findInShell({ phone: { platform }, isShellBare }: Surroundings, name: string): Operations | undefined {
  // Names without the prefix give no service and end here. The shell's settings lie in the table
  // above, so a bare shell still has them.
  const [, service] = name.match(/^NBNative(\w+)/) ?? []
  if (!service || isShellBare) return undefined
  // NBNativePlaytimeStudio is sought under that full name first, then as playtimeStudio.
  return Reflect.get(platform, name) ?? Reflect.get(platform, service[0].toLowerCase() + service.slice(1))
}

/** The native modules, which refuse what Android would refuse. The app finds them under the name `nativeModuleProxy`. */
export function playModules(surroundings: Surroundings) {
  const modules = createModules(surroundings)
  const make = (name: string) => {
    const played = modules[name] ?? findInShell(surroundings, name)
    // Null tells the app that the module does not exist, which differs from one that does nothing.
    if (!played) return null
    const call =
      (operation: string) =>
      (...args: never[]) => {
        const fault = findWrongArgument(`${name}.${operation}`, args)
        if (fault) surroundings.onFault(`${name}.${operation}: ${fault}`)
        // An operation that is described but not played returns undefined. Calling it on the
        // played object keeps this intact for those that use it.
        return played[operation]?.(...args)
      }
    // Joins the described operations with the played ones, so even an empty entry of the table
    // offers all the functions that its description names.
    const operations = new Set([...operationsOf(name), ...Object.keys(played)])
    return Object.fromEntries([...operations].map(operation => [operation, call(operation)]))
  }
  const made = new Map<string, object | null>()
  return new Proxy(
    {},
    {
      get: (_, name: string) => {
        // Asks has and not get, because null is an answer worth keeping too. The app gets the same
        // object each time.
        if (!made.has(name)) made.set(name, make(name))
        return made.get(name)
      },
    },
  )
}
