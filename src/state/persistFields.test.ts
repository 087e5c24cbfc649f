import { makeAutoObservable, runInAction } from 'mobx'
import { PersistStoreMap } from 'mobx-persist-store'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { installPlatform } from '@/platform/platform'
import { fails, SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { persistFields } from './persistFields'

class Counter {
  count = 0
  unsaved = 0
  readonly restored = persistFields<Counter>(this, 'counterStore', ['count'], new CrashlyticsLogger())

  constructor() {
    makeAutoObservable(this, { restored: false })
  }
}

let phone: SimulatedPhone
beforeEach(() => {
  phone = new SimulatedPhone()
  installPlatform(phone.platform)
})
afterEach(() => PersistStoreMap.clear())

test('the named fields survive a restart, and only they', async () => {
  const counter = new Counter()
  await counter.restored
  runInAction(() => {
    counter.count = 3
    counter.unsaved = 3
  })
  await new Promise(resolve => setTimeout(resolve))
  PersistStoreMap.clear()
  const next = new Counter()
  expect(next.count).toBe(0)
  await next.restored
  expect([next.count, next.unsaved]).toEqual([3, 0])
})

test('a store that cannot be restored goes on without, and says so', async () => {
  phone.answer('keyValueStore', 'getItem', fails('disk broken'))
  await new Counter().restored
  expect(phone.callsOf('crashReporter', 'recordError')[0][1]).toBe('Could not makePersistable CounterStore')
})
