/*
 * Saves a string or boolean under a key and returns the repository's stream, which callers can
 * wait for.
 */
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'

export class SaveLocalStorageDataUseCase {
  static readonly needs = ['LocalStorageRepository'] as const

  constructor(private readonly localStorage: LocalStorageRepository) {}

  call({ key, value }: { key: string; value: string | boolean }) {
    return this.localStorage.saveValue(key, value)
  }
}
