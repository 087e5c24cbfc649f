/*
 * Gives the app the native side of Expo, backed by one simulated phone: its languages become the
 * locales, and its state holds the secrets. Since the secrets lie in the phone and not here, they
 * outlast a restart of the app on the same phone.
 */
import { randomFillSync } from 'node:crypto'
import type { SimulatedPhone } from '../src/platform/simulated/SimulatedPhone'
import { isMissing } from './build'

class EventEmitter {
  addListener() {
    return { remove() {} }
  }
}

/** The native halves of Expo's packages, as far as the app needs them. It finds them under the name `expo`. */
export const playExpo = ({ state, languages }: SimulatedPhone) => ({
  EventEmitter,
  NativeModule: EventEmitter,
  SharedObject: EventEmitter,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules: {
    ExpoAsset: {
      async downloadAsync(address: string) {
        // Only bare names are checked: one that the build lacks rejects, while an address with a
        // slash or a dot passes.
        if (isMissing(address)) throw new Error(`There is no ${address}`)
        return `file:///${address}`
      },
    },
    ExpoClipboard: {},
    ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => void randomFillSync(bytes) },
    ExpoCryptoAES: { EncryptionKey: EventEmitter, SealedData: EventEmitter },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoFontUtils: {},
    ExpoLinearGradient: {},
    ExpoLocalization: { getLocales: () => languages.map(languageTag => ({ languageTag })) },
    ExpoSecureStore: {
      // A key that was never set gives null, not undefined.
      getValueWithKeyAsync: async (key: string) => state.secrets[key] ?? null,
      // The value comes first and the key second.
      async setValueWithKeyAsync(value: string, key: string) {
        state.secrets[key] = value
      },
    },
    ExponentFileSystem: {},
  },
})
