import AsyncStorage from '@react-native-async-storage/async-storage'
import NetInfo from '@react-native-community/netinfo'
import * as Clipboard from 'expo-clipboard'
import { getLocales } from 'expo-localization'
import * as SecureStore from 'expo-secure-store'
import { Alert, DeviceEventEmitter, Linking, NativeModules, ToastAndroid } from 'react-native'
import DeviceInfo from 'react-native-device-info'
import type { Platform } from '../platform'
import type { Playtime } from '../playtime'
import { type OutsideServices, silentServices } from '../silentServices'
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
  NBNativeCrashReporter,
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
  // The start asks for the test group: without the SDK nobody is in one.
  playtime: shellModule<Playtime>('NBNativePlaytime', { getTestGroup: async () => null }),
  playtimeStudio: shellModule('NBNativePlaytimeStudio'),
  kestrava: service('kestrava', NativeModules.NBNativeKestrava, {
    registerAttributionListener: onAttribution => {
      const subscription = DeviceEventEmitter.addListener('kestravaAttribution', onAttribution)
      return () => subscription.remove()
    },
  }),
  pushwoosh: service('pushwoosh', NativeModules.NBNativePushwoosh, {
    addListener: (event, listener) => {
      const subscription = DeviceEventEmitter.addListener(event, listener)
      return () => subscription.remove()
    },
  }),
  appEventsLogger: service('appEventsLogger', NativeModules.NBNativeAppEventsLogger),
  shareDialog: service('shareDialog', NativeModules.NBNativeShareDialog),
  crashReporter: service('crashReporter', NBNativeCrashReporter, {
    // An error itself would reach the native side empty.
    recordError: ({ message, stack }, name) => NBNativeCrashReporter?.recordError({ message, stack }, name),
  }),
  firebase: service('firebase', NativeModules.NBNativeFirebase),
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
    getSecret: name => SecureStore.getItemAsync(name, chainOf(name)),
    setSecret: (name, value) => SecureStore.setItemAsync(name, value, chainOf(name)),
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

/**
 * To write into a chain that Android can't open at the moment makes it anew, and all that was in it is lost: so each
 * secret has its own. The first one lies in the common chain, where older builds have put it.
 */
const chainOf = (name: string) => (name === 'sign_in_tokens' ? {} : { keychainService: name })

/** A module of the shell; in a build without it, its operations fail and say so, but for those given here. */
function shellModule<T extends object>(name: string, withoutIt: Partial<T> = {}): T {
  const fail = () =>
    Promise.reject(new Error(`The native module ${name} is not linked: the app must be rebuilt with it`))
  return NativeModules[name] ?? new Proxy({} as T, { get: (_, operation) => Reflect.get(withoutIt, operation) ?? fail })
}

/** An outside service of the shell, or its silent stand-in, with operations that a native module can't offer itself. */
function service<K extends keyof OutsideServices>(
  name: K,
  module: OutsideServices[K] | undefined,
  operations: Partial<OutsideServices[K]> = {},
): OutsideServices[K] {
  return new Proxy(module ?? silentServices[name], {
    get: (target, operation) => Reflect.get(operations, operation) ?? Reflect.get(target, operation),
  })
}
