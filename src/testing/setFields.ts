import { runInAction } from 'mobx'
import type { Dependency, Token } from '@/core/container'
import { resolve } from './startApp'

/** Brings a store into a state that would take a test long to reach. */
export function setFields<K extends Token>(store: K, fields: Partial<Dependency<K>>) {
  runInAction(() => Object.assign(resolve(store) as object, fields))
}
