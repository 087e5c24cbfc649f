import { firstValueFrom } from 'rxjs'
import type { LocalStorageRepository, StoredAs } from './repositories/LocalStorageRepository'

/** Single values of the phone's storage, for code that the container doesn't construct. */
export class LocalStorageStore {
  static readonly needs = ['LocalStorageRepository'] as const

  constructor(private readonly values: LocalStorageRepository) {}

  /** Never fails; who wants to know of a failure passes `onError`. */
  async setLocalStorageValue(
    key: string,
    value: string | boolean,
    onSuccess?: (result: boolean) => void,
    onError?: (error: unknown) => void,
  ): Promise<void> {
    try {
      const result = await firstValueFrom(this.values.saveValue(key, value))
      onSuccess?.(result)
    } catch (error) {
      onError?.(error)
    }
  }

  getLocalStorageDataValue<T extends string | boolean>(key: string, defaultValue: T): Promise<StoredAs<T>> {
    return firstValueFrom(this.values.getValue(key, defaultValue))
  }
}
