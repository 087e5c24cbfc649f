import { firstValueFrom } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import type { LocalStorageRepository, StoredAs } from './repositories/LocalStorageRepository'

/** Single values of the phone's storage, for stores and for code that the container doesn't construct. */
export class LocalStorageStore {
  static readonly needs = ['LocalStorageRepository', 'Logger'] as const

  constructor(
    private readonly values: LocalStorageRepository,
    private readonly logger: ILogger,
  ) {}

  /** Never fails, so that nobody needs to wait; who wants to know of a failure passes `onError`. */
  async setLocalStorageValue(
    key: string,
    value: string | boolean,
    onSuccess?: (result: boolean) => void,
    onError: (error: unknown) => void = error => this.logger.error(`Could not save ${key}`, error),
  ): Promise<void> {
    try {
      const result = await this.saveValue(key, value)
      onSuccess?.(result)
    } catch (error) {
      onError(error)
    }
  }

  /** Fails when the phone can't keep the value. */
  saveValue(key: string, value: string | boolean): Promise<boolean> {
    return firstValueFrom(this.values.saveValue(key, value))
  }

  getLocalStorageDataValue<T extends string | boolean>(key: string, defaultValue: T): Promise<StoredAs<T>> {
    return firstValueFrom(this.values.getValue(key, defaultValue))
  }
}
