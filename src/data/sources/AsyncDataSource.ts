import { map, type Observable } from 'rxjs'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { platform } from '@/platform/platform'
import type { Contract } from '@/util/streams'
import { localStream } from './localStream'
import { decryptToken, encryptToken } from './tokenCipher'

const SECRET_KEYS: string[] = [AsyncStorageKeys.TOKEN, AsyncStorageKeys.REFRESH_TOKEN]

/** Encrypted it is twice as long, and more than two tokens take. */
const PROBE = 'x'.repeat(5000)

/** Plain values on the device: in the key-value store, mirrored to the preferences that the native side reads. */
export class AsyncStorageDataSourceImpl {
  saveBoolean(key: string, value: boolean): Observable<boolean> {
    return this.saveString(key, String(value))
  }

  getBoolean(key: string): Observable<boolean> {
    return this.getString(key).pipe(map(text => text === 'true'))
  }

  saveString(key: string, value: string): Observable<boolean> {
    return localStream(async () => {
      const stored = SECRET_KEYS.includes(key) && value ? await encryptToken(value) : value
      try {
        await platform.keyValueStore.setItem(key, stored)
      } catch (error) {
        // On a full phone every writing fails, which doesn't matter for a value that is there.
        if ((await platform.keyValueStore.getItem(key)) !== stored) throw error
      }
      const mirrored = platform.NBNativeSharedPreferences?.setString(key, stored)
      // The value is saved already: what becomes of its mirror is not waited for.
      mirrored?.catch(() => {})
      return true
    })
  }

  getString(key: string): Observable<string> {
    return localStream(async () => {
      const stored =
        (await platform.keyValueStore.getItem(key)) || (await platform.NBNativeSharedPreferences?.getString(key)) || ''
      return SECRET_KEYS.includes(key) ? decryptToken(stored) : stored
    })
  }

  getAllKeys(): Observable<readonly string[]> {
    return localStream(() => platform.keyValueStore.getAllKeys())
  }

  /** Its mirror first: a reading falls back to it. */
  remove(key: string): Observable<void> {
    return localStream(async () => {
      await platform.NBNativeSharedPreferences?.setString(key, '')
      await platform.keyValueStore.removeItem(key)
    })
  }

  /** Fails when the phone couldn't keep the tokens of a sign-in, for want of room or of a key to encrypt them. */
  proveRoomForTokens(): Observable<void> {
    return localStream(async () => {
      await platform.keyValueStore.setItem('token_probe', await encryptToken(PROBE))
      await platform.keyValueStore.removeItem('token_probe')
    })
  }
}

export type AsyncDataSource = Contract<AsyncStorageDataSourceImpl>
