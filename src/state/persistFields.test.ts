/*
 * Runs a small MobX store through persistFields on a simulated phone and looks at what the phone
 * holds, what comes back and what is logged. A restart is played by clearing persistedStores and
 * building a second Counter while the phone stays the same.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { installPlatform } from '@/platform/platform'
import { fails, SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { settled } from '@/testing/settled'
import { persistedStores, persistFields } from './persistFields'

class Counter {
  count = 0
  unsaved = 0
  seen: string[] = []
  days = new Map<string, string>()
  readonly restored: Promise<void>

  constructor() {
    // Has to come before persistFields: autorun follows only observable fields, and a plain Map
    // would turn into {} as JSON.
    makeAutoObservable(this, { restored: false })
    this.restored = persistFields(this, 'counterStore', ['count', 'seen', 'days'], new CrashlyticsLogger())
  }
}

let phone: SimulatedPhone
beforeEach(() => {
  phone = new SimulatedPhone()
  installPlatform(phone.platform)
})
// The set of names outlives a test, and a name left in it would turn away the next Counter.
afterEach(() => persistedStores.clear())

test('the named fields survive a restart, and only they', async () => {
  const counter = new Counter()
  await counter.restored
  runInAction(() => {
    counter.count = 3
    counter.unsaved = 3
    counter.days.set('game', 'Monday')
  })
  await settled()
  // Phones hold what older versions of the app have saved in this form.
  expect(phone.state.values.counterStore).toBe('{"count":3,"seen":[],"days":[["game","Monday"]]}')
  persistedStores.clear()
  const next = new Counter()
  // The constructor can't wait for storage, so the initial value shows until restored resolves.
  expect(next.count).toBe(0)
  await next.restored
  expect([next.count, next.unsaved, next.days.get('game')]).toEqual([3, 0, 'Monday'])
})

test('what happens before the stored values are there outlasts them', async () => {
  phone.state.values.counterStore = JSON.stringify({ count: 3, seen: ['old'] })
  const counter = new Counter()
  // The text of seen is now ["new"] instead of the initial [], so the stored list is skipped,
  // while the untouched count becomes 3.
  runInAction(() => counter.seen.push('new'))
  await counter.restored
  expect([counter.count, [...counter.seen]]).toEqual([3, ['new']])
})

test.each([
  ['restored', 'getItem', 'Could not makePersistable CounterStore'],
  ['saved', 'setItem', 'Could not save CounterStore'],
] as const)('a store that cannot be %s goes on without, and says so', async (_what, operation, line) => {
  phone.answer('keyValueStore', operation, fails('disk broken'))
  // The first save needs no change: nothing is stored yet, so the initial fields are written at
  // once.
  await new Counter().restored
  await settled()
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toEqual([line])
})

test('a second store under the same name is not kept, and the log tells so', async () => {
  await new Counter().restored
  await new Counter().restored
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toEqual([
    'Another store is kept as "counterStore" already: CounterStore will forget its fields',
  ])
})
