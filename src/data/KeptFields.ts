import { autorun, isObservableMap, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { platform } from '@/platform/platform'
import { parseJson } from '@/util/parseJson'
import { localStream } from './sources/localStream'

type Values = Record<string, unknown>

/** The fields of one store, and their text in the phone's storage. */
export class KeptFields {
  /** With whether they could be. If not, what the phone holds stays as it is. */
  readonly restored: Promise<boolean>

  private readonly storage = platform.keyValueStore
  private readonly initial: Values
  /** Nothing while nobody knows what the phone holds. */
  private saved: string | null | undefined
  private lastSave: Promise<boolean>
  private nextSave: Promise<boolean> | undefined
  private hasSuccessor = false

  constructor(
    private readonly store: object,
    private readonly storageName: string,
    private readonly fields: string[],
    private readonly onFailure: (what: 'makePersistable' | 'save', error: unknown) => void,
  ) {
    this.initial = JSON.parse(this.toText())
    this.restored = this.restore()
    this.lastSave = this.restored
  }

  /**
   * Resolves with whether the phone holds what the fields hold at the call. One save follows the other, so that an older
   * text never comes last.
   */
  save(): Promise<boolean> {
    this.nextSave ??= this.lastSave.then(() => {
      this.nextSave = undefined
      return this.write()
    })
    this.lastSave = this.nextSave
    return this.nextSave
  }

  /** The store is as new, here and, once that is saved, on the phone. */
  async reset(): Promise<void> {
    await this.restored
    this.take(this.fields, this.initial)
  }

  /** From now on another store is kept under the name. */
  giveWay() {
    this.hasSuccessor = true
  }

  private async restore(): Promise<boolean> {
    try {
      this.saved = await firstValueFrom(localStream(() => this.storage.getItem(this.storageName)))
    } catch (error) {
      this.onFailure('makePersistable', error)
      return false
    }
    const stored: Values = Object(parseJson(this.saved ?? ''))
    const now: Values = JSON.parse(this.toText())
    const isUntouched = (field: string) => JSON.stringify(now[field]) === JSON.stringify(this.initial[field])
    this.take(
      this.fields.filter(field => field in stored && isUntouched(field) && fits(stored[field], this.initial[field])),
      stored,
    )
    autorun(() => {
      this.toText()
      this.save()
    })
    return true
  }

  private async write(): Promise<boolean> {
    if (!(await this.restored) || this.hasSuccessor) return false
    const text = this.toText()
    if (text === this.saved) return true
    this.saved = undefined
    try {
      await firstValueFrom(localStream(() => this.storage.setItem(this.storageName, text)))
      this.saved = text
      return true
    } catch (error) {
      // Hardly anybody waits for this, so nobody else would hear of a full disk.
      this.onFailure('save', error)
      return false
    }
  }

  private toText(): string {
    const store = this.store as Values
    return JSON.stringify(Object.fromEntries(this.fields.map(field => [field, store[field]])))
  }

  private take(fields: string[], values: Values) {
    const store = this.store as Values
    runInAction(() => {
      for (const field of fields) {
        const value = values[field]
        // Saved as a list of its entries.
        store[field] = isObservableMap(store[field]) ? new Map((value as []).filter(Array.isArray)) : value
      }
    })
  }
}

/** What a fault or another version of the app has left may break the store. A field that begins as null takes anything. */
function fits(value: unknown, initial: unknown): boolean {
  if (initial === null || initial === undefined) return true
  return value !== null && typeof value === typeof initial && Array.isArray(value) === Array.isArray(initial)
}
