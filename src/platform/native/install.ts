import { getRandomValues } from 'expo-crypto'
import { NativeModules } from 'react-native'
import { installPlatform } from '../platform'
import { nativePlatform } from './nativePlatform'

globalThis.APP_SETTINGS = NativeModules.NBNativeSettings?.getConstants?.().values
globalThis.crypto ??= { getRandomValues } as Crypto

installPlatform(nativePlatform)
