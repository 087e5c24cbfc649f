import type { Observable } from 'rxjs'
import type { Contract } from '@/util/streams'
import type { AsyncDataSource } from '../sources/AsyncDataSource'

/** What a text or a boolean default asks for. */
export type StoredAs<T extends string | boolean> = T extends string ? string : boolean

export class LocalDataStorageRepositoryImpl {
  static readonly needs = ['LocalAsyncDataSource'] as const

  constructor(private readonly storage: AsyncDataSource) {}

  saveValue(key: string, value: string | boolean): Observable<boolean> {
    return typeof value === 'string' ? this.storage.saveString(key, value) : this.storage.saveBoolean(key, value)
  }

  /** The default only says what kind of value is wanted: a missing one reads as the empty text or as false. */
  getValue<T extends string | boolean>(key: string, defaultValue: T): Observable<StoredAs<T>> {
    const value = typeof defaultValue === 'string' ? this.storage.getString(key) : this.storage.getBoolean(key)
    return value as Observable<StoredAs<T>>
  }
}

export type LocalStorageRepository = Contract<LocalDataStorageRepositoryImpl>
