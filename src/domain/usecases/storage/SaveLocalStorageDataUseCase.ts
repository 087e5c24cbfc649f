import { AppDependencies } from '@/core/AppDependencies'
import type { LocalStorageRepository } from '@/data/repositories/LocalStorageRepository'

export class SaveLocalStorageDataUseCase {
  static readonly needs = [AppDependencies.LocalStorageRepository] as const

  constructor(private readonly localStorage: LocalStorageRepository) {}

  call({ key, value }: { key: string; value: string | boolean }) {
    return this.localStorage.saveValue(key, value)
  }
}
