/*
 * Reads and writes single values by key through the two storage use cases, turning their streams
 * into promises. The two directions treat failure differently: writing hands it to a callback,
 * while reading passes it on to the caller.
 */
import { firstValueFrom } from 'rxjs'
import { AppDependencies } from '@/core/AppDependencies'
import type { StoredAs } from '@/data/repositories/LocalStorageRepository'
import type { GetLocalStorageDataUseCase } from '@/domain/usecases/storage/GetLocalStorageDataUseCase'
import type { SaveLocalStorageDataUseCase } from '@/domain/usecases/storage/SaveLocalStorageDataUseCase'

/** Single values of the phone's storage, for code that the container doesn't construct. */
export class LocalStorageStore {
  static readonly needs = [
    AppDependencies.SaveLocalStorageDataUseCase,
    AppDependencies.GetLocalStorageDataUseCase,
  ] as const

  constructor(
    private readonly saveValue: SaveLocalStorageDataUseCase,
    private readonly getValue: GetLocalStorageDataUseCase,
  ) {}

  /** Never fails; who wants to know of a failure passes `onError`. */
  async setLocalStorageValue(
    key: string,
    value: string | boolean,
    onSuccess?: (result: boolean) => void,
    onError?: (error: unknown) => void,
  ): Promise<void> {
    // `onSuccess` is called within the `try`, so an error that it throws also ends up at
    // `onError`.
    try {
      const result = await firstValueFrom(this.saveValue.call({ key, value }))
      onSuccess?.(result)
    } catch (error) {
      onError?.(error)
    }
  }

  /**
   * Rejects when the reading fails or the stream ends without a value, so callers must catch that
   * themselves; `defaultValue` is only handed on to the use case.
   */
  getLocalStorageDataValue<T extends string | boolean>(key: string, defaultValue: T): Promise<StoredAs<T>> {
    return firstValueFrom(this.getValue.call({ key, defaultValue }))
  }
}
