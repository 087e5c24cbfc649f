import { getRandomValues } from 'expo-crypto'
import { NativeModules } from 'react-native'
import { installPlatform } from '../platform'
import { decodeBase64 } from './decodeBase64'
import { nativePlatform } from './nativePlatform'

globalThis.APP_SETTINGS = NativeModules.NBNativeSettings?.getConstants?.().values
// Node.js and browsers have these, the engine of a phone need not.
globalThis.atob ??= decodeBase64
globalThis.crypto ??= { getRandomValues } as Crypto

installPlatform(nativePlatform)
