import { request } from 'node:http'
import { text } from 'node:stream/consumers'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'

/**
 * Plays the native half of the app, for tests of what only phones run: those of the shell's modules that are given here,
 * and those of the packages. The simulated phone answers for them.
 */
export const phone = new SimulatedPhone()
const { platform, state } = phone

type Answer = (error: null, answer?: unknown) => void
const ignoreListeners = { addListener() {}, removeListeners() {} }

const CONNECTED = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }

const modules = {
  NBNativeSettings: { getConstants: () => ({ values: globalThis.APP_SETTINGS }) },
  NBNativeSharedPreferences: platform.NBNativeSharedPreferences,
  NBNativeDeviceHelper: platform.NBNativeDeviceHelper,
  NBNativePlaytime: platform.playtime,
  NBNativePlaytimeStudio: platform.playtimeStudio,
  NBNativeUsageStatistics: platform.usageStatistics,
  RNCAsyncStorage: {
    multiGet: (keys: string[], answer: Answer) =>
      answer(
        null,
        keys.map(key => [key, state.values[key] ?? null]),
      ),
    multiSet: (entries: [string, string][], answer: Answer) => {
      Object.assign(state.values, Object.fromEntries(entries))
      answer(null)
    },
    multiRemove: (keys: string[], answer: Answer) => {
      for (const key of keys) delete state.values[key]
      answer(null)
    },
  },
  RNCNetInfo: { ...ignoreListeners, getCurrentState: async () => CONNECTED },
  RNDeviceInfo: ignoreListeners,
  // Android 16 draws every app beneath its own bars.
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, width: 412, height: 892 },
        insets: { top: 24, bottom: 48, left: 0, right: 0 },
      },
    }),
  },
  RNGestureHandlerModule: {
    install: () => true,
    createGestureHandler() {},
    attachGestureHandler() {},
    updateGestureHandler() {},
    dropGestureHandler() {},
    flushOperations() {},
  },
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: jest.fn() },
  RNCDatePicker: { open: jest.fn(() => new Promise(() => {})), dismiss: async () => true },
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  ToastAndroid: { getConstants: () => ({ SHORT: 0, LONG: 1 }), show() {} },
}
for (const [name, value] of Object.entries(modules)) {
  Object.defineProperty(NativeModules, name, { configurable: true, value })
}

class VideoPlayer extends globalThis.expo.SharedObject {
  play() {}
  pause() {}
  replay() {}
}
Object.assign(globalThis.expo.modules, {
  ExpoVideo: { VideoPlayer },
  ExpoSecureStore: {
    getValueWithKeyAsync: platform.keystore.getSecret,
    setValueWithKeyAsync: (value: string, name: string) => platform.keystore.setSecret(name, value),
  },
})

const connections = new AbortController()
/** At the end of a test file: the app must not hear of an answer when it is gone. */
export const endConnections = () => connections.abort()

Object.assign(NativeModules.Networking, {
  sendRequest(method: string, address: string, id: number, headers: [string, string][], { string = '' }) {
    const { signal } = connections
    const tell = (event: string, ...details: unknown[]) =>
      signal.aborted || DeviceEventEmitter.emit(event, [id, ...details])
    request(address, { method, headers: Object.fromEntries(headers), signal }, async answer => {
      tell('didReceiveNetworkResponse', answer.statusCode, answer.headers, address)
      tell('didReceiveNetworkData', await text(answer).catch(() => ''))
      tell('didCompleteNetworkResponse', null, false)
    })
      .on('error', ({ message }) => tell('didCompleteNetworkResponse', message, false))
      .end(string)
  },
})
// biome-ignore lint/suspicious/noReactNativeDeepImports: on a phone it is there by itself
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default

// A screen also changes by itself, without a test that asks for it.
const { error } = console
console.error = (...args) => {
  if (!/not wrapped in act/.test(args[0])) error(...args)
}

// An app ends with its phone: here its clocks mustn't keep Node.js waiting.
const { setInterval: repeat } = globalThis
globalThis.setInterval = ((...order: Parameters<typeof repeat>) => repeat(...order).unref()) as typeof repeat
