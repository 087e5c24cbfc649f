import AsyncStorage from '@react-native-async-storage/async-storage'
import NetInfo from '@react-native-community/netinfo'
import * as Clipboard from 'expo-clipboard'
import { getLocales } from 'expo-localization'
import * as SecureStore from 'expo-secure-store'
import { Alert, DeviceEventEmitter, Linking, NativeModules, ToastAndroid } from 'react-native'
import DeviceInfo from 'react-native-device-info'
import type { Kestrava } from '../kestrava'
import type { CrashReporter, Pushwoosh } from '../marketing'
import type { Platform } from '../platform'
import { nativeFiles } from './nativeFiles'

const {
  NBNativeLogger,
  NBNativeSharedPreferences,
  NBNativeDeviceHelper,
  NBNativeIntentHelper,
  NBNativeProfileHelper,
  NBNativeInAppReview,
  NBNativeFriendInviteHelper,
  NBNativeAppsFlyerCustomerIdSetter,
} = NativeModules

/** The Android phone: the modules of the app's shell, the outside SDKs behind them, and the system itself. */
export const nativePlatform: Platform = {
  NBNativeLogger,
  NBNativeSharedPreferences,
  NBNativeDeviceHelper,
  NBNativeIntentHelper,
  NBNativeProfileHelper,
  NBNativeInAppReview,
  NBNativeFriendInviteHelper,
  NBNativeAppsFlyerCustomerIdSetter,
  usageStatistics: shellModule('NBNativeUsageStatistics'),
  playtime: shellModule('NBNativePlaytime'),
  playtimeStudio: shellModule('NBNativePlaytimeStudio'),
  kestrava: withListeners(shellModule<Kestrava>('NBNativeKestrava'), {
    registerAttributionListener: onAttribution => {
      DeviceEventEmitter.addListener('kestravaAttribution', onAttribution)
    },
  }),
  pushwoosh: withListeners(shellModule<Pushwoosh>('NBNativePushwoosh'), {
    addListener: (event, listener) => {
      const subscription = DeviceEventEmitter.addListener(event, listener)
      return () => subscription.remove()
    },
  }),
  appEventsLogger: shellModule('NBNativeAppEventsLogger'),
  crashReporter: createCrashReporter(),
  firebase: shellModule('NBNativeFirebase'),
  deviceInfo: {
    getProduct: DeviceInfo.getProduct,
    getSystemVersion: DeviceInfo.getSystemVersion,
    getDeviceType: DeviceInfo.getDeviceType,
    getManufacturer: DeviceInfo.getManufacturer,
    getModel: DeviceInfo.getModel,
    getSystemName: DeviceInfo.getSystemName,
    getTotalMemory: DeviceInfo.getTotalMemory,
    getFreeDiskStorage: DeviceInfo.getFreeDiskStorage,
    getBatteryLevel: DeviceInfo.getBatteryLevel,
    isBatteryCharging: DeviceInfo.isBatteryCharging,
    isLowRamDevice: DeviceInfo.isLowRamDevice,
    isEmulator: DeviceInfo.isEmulator,
    hasNotch: DeviceInfo.hasNotch,
    hasGms: DeviceInfo.hasGms,
    hasHms: DeviceInfo.hasHms,
    getLanguages: () => getLocales().map(({ languageTag }) => languageTag),
  },
  keyValueStore: AsyncStorage,
  keystore: {
    getSecret: SecureStore.getItemAsync,
    setSecret: SecureStore.setItemAsync,
  },
  network: { watch: onChange => NetInfo.addEventListener(({ isConnected }) => onChange(isConnected)) },
  files: nativeFiles,
  notices: {
    toast: (text, duration) => ToastAndroid.show(text, duration === 'short' ? ToastAndroid.SHORT : ToastAndroid.LONG),
    alert: Alert.alert,
  },
  links: {
    canOpen: address => Linking.canOpenURL(address),
    open: async address => {
      await Linking.openURL(address)
    },
    getInitial: Linking.getInitialURL,
    watch: onLink => {
      const subscription = Linking.addEventListener('url', ({ url }) => onLink(url))
      return () => subscription.remove()
    },
  },
  clipboard: { setText: text => void Clipboard.setStringAsync(text) },
}

/** A module of the shell; in a build without it, each of its operations fails and says so. */
function shellModule<T extends object>(name: string): T {
  return (
    NativeModules[name] ??
    new Proxy({} as T, {
      get: () => () =>
        Promise.reject(new Error(`The native module ${name} is not linked: the app must be rebuilt with it`)),
    })
  )
}

function withListeners<T extends object>(module: T, listeners: Partial<T>): T {
  return new Proxy(module, {
    get: (target, operation) => Reflect.get(listeners, operation) ?? Reflect.get(target, operation),
  })
}

/** Failures are reported from everywhere: where there is no reporter, reporting does nothing. */
function createCrashReporter(): CrashReporter {
  return (
    NativeModules.NBNativeCrashReporter ?? {
      log: () => {},
      recordError: () => {},
      setUserId: async () => {},
      setAttribute: async () => {},
    }
  )
}
