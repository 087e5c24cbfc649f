import { NativeModules } from 'react-native'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'

// For tests of what only phones draw. `phone/` tries the app as a whole.
const phone = new SimulatedPhone()
installPlatform(phone.platform)
// Only a browser tells it of the network.
phone.answer('network', 'watch', () => () => {})

const modules = {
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
}
for (const [name, value] of Object.entries(modules)) {
  Object.defineProperty(NativeModules, name, { configurable: true, value })
}

class VideoPlayer extends globalThis.expo.SharedObject {
  play() {}
  pause() {}
  replay() {}
}
Object.assign(globalThis.expo.modules, { ExpoVideo: { VideoPlayer } })

// A screen also changes by itself, without a test that asks for it.
const { error } = console
console.error = (...args) => {
  if (!/not wrapped in act/.test(args[0])) error(...args)
}

// An app ends with its phone: here its clocks mustn't keep Node.js waiting.
const { setInterval: repeat } = globalThis
globalThis.setInterval = ((...order: Parameters<typeof repeat>) => repeat(...order).unref()) as typeof repeat
