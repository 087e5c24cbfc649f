/*
 * Reads a value from local storage by its key; the default value also settles whether a string or
 * a boolean is asked for.
 */
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'

export class GetLocalStorageDataUseCase {
  static readonly needs = ['LocalStorageRepository'] as const

  constructor(private readonly localStorage: LocalStorageRepository) {}

  call<T extends string | boolean>({ key, defaultValue }: { key: string; defaultValue: T }) {
    return this.localStorage.getValue(key, defaultValue)
  }
}
