/*
 * Checks that store fields outlive a restart, and what happens when the phone's storage is slow,
 * silent, full or holds something unexpected. The first tests use a small Counter store on a
 * simulated phone, where forgetStores plays the restart: it frees the storage name while the phone
 * keeps its values. The last group runs the real payout flow, to prove that a payout cut off by a
 * restart is not requested twice.
 */
import { waitFor } from '@testing-library/react'
import { makeAutoObservable, runInAction } from 'mobx'
import { CrashlyticsLogger } from '@/core/CrashlyticsLogger'
import { installPlatform } from '@/platform/platform'
import { fails, never, SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { settled } from '@/testing/settled'
import { resolve, restartApp } from '@/testing/startApp'
import { forgetStores, persistFields, whenSaved } from './persistFields'

class Counter {
  count = 0
  unsaved = 0
  seen: string[] = []
  days = new Map<string, string>()
  readonly restored: Promise<void>

  constructor() {
    // The fields must be observable before they are handed to persistFields; the promise itself is
    // left a plain one.
    makeAutoObservable(this, { restored: false })
    this.restored = persistFields(this, 'counterStore', ['count', 'seen', 'days'], new CrashlyticsLogger())
  }
}

let phone: SimulatedPhone
beforeEach(() => {
  phone = new SimulatedPhone()
  installPlatform(phone.platform)
})
// The stores are registered per module, not per test: without this, the next Counter would be
// turned away as a second store of the same name.
afterEach(() => forgetStores())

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
  forgetStores()
  const next = new Counter()
  // The new store starts from its initial value; the saved 3 arrives only with restored.
  expect(next.count).toBe(0)
  await next.restored
  expect([next.count, next.unsaved, next.days.get('game')]).toEqual([3, 0, 'Monday'])
})

test('what happens before the stored values are there outlasts them', async () => {
  phone.state.values.counterStore = JSON.stringify({ count: 3, seen: ['old'] })
  const counter = new Counter()
  runInAction(() => counter.seen.push('new'))
  await counter.restored
  // The early change replaces the stored list and is not merged with it, while the untouched count
  // still comes back as 3.
  expect([counter.count, [...counter.seen]]).toEqual([3, ['new']])
})

test('a field that was saved as another kind of value is as new, and the others come back', async () => {
  // Null is no list, and 'Monday' is no pair of key and value, so both fields stay empty.
  phone.state.values.counterStore = JSON.stringify({ count: 3, seen: null, days: ['Monday'] })
  const counter = new Counter()
  await counter.restored
  expect([counter.count, counter.seen.length, counter.days.size]).toEqual([3, 0, 0])
  // Valid JSON, but no object with fields.
  phone.state.values.counterStore = '7'
  forgetStores()
  const next = new Counter()
  await next.restored
  expect(next.count).toBe(0)
})

test.each([
  ['restored', 'getItem', 'Could not makePersistable CounterStore'],
  ['saved', 'setItem', 'Could not save CounterStore'],
] as const)('a store that cannot be %s goes on without, and says so', async (_what, operation, line) => {
  // The name in the expected lines is derived from the storage name: 'counterStore' gives
  // 'CounterStore'.
  phone.answer('keyValueStore', operation, fails('disk broken'))
  await new Counter().restored
  await settled()
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toEqual([line])
})

test('a storage that is silent is asked once more: the phone may have slept meanwhile', async () => {
  phone.state.values.counterStore = '{"count":3}'
  // The first read never ends; the second finds the stored value.
  const asked = jest.fn(async () => phone.state.values.counterStore).mockImplementationOnce(never)
  phone.answer('keyValueStore', 'getItem', asked)
  // Faked before the store is made, so that the waiting for the first read runs on the fake clock.
  jest.useFakeTimers()
  const counter = new Counter()
  await jest.advanceTimersByTimeAsync(10_000)
  jest.useRealTimers()
  await counter.restored
  expect(counter.count).toBe(3)
})

test('a second store under the same name is not kept, and the log tells so', async () => {
  await new Counter().restored
  // The first Counter still holds the name; the promise of the second resolves all the same.
  await new Counter().restored
  expect(phone.callsOf('crashReporter', 'recordError').map(([, message]) => message)).toEqual([
    'Another store is kept as "counterStore" already: CounterStore will forget its fields',
  ])
})

test('whoever waits for a save also waits for a slow one, and hears when there is no room', async () => {
  const counter = new Counter()
  // MobX runs reactions only after the action ends, so whenSaved, called inside it, has to include
  // the new count by itself.
  const isSaved = runInAction(() => {
    counter.count = 1
    return whenSaved()
  })
  phone.answer('keyValueStore', 'setItem', async (key, value) => {
    await settled()
    phone.state.values[key] = value
  })
  // The array is filled from left to right: the storage is read only after the save has been
  // waited for.
  expect([await isSaved, phone.state.values.counterStore]).toEqual([true, expect.stringContaining('"count":1')])
  phone.answer('keyValueStore', 'setItem', fails('full'))
  runInAction(() => {
    counter.count = 2
  })
  expect(await whenSaved()).toBe(false)
})

describe('a payout is noted before it is asked for', () => {
  test.each<[string, () => Promise<unknown>]>([
    ['writes slowly', () => new Promise(resolve => setTimeout(resolve, 500))],
    ['fails once', fails('busy')],
  ])('on a phone that %s, so that no restart pays it again', async (_what, hinder) => {
    const { phone, sandbox, getPayoutRequests } = await openPayouts(REWARDS.paypal)
    phone.state.values.paypal_login_completed_paypal = 'true'
    const seen = new Set<string>()
    // Hinders each distinct text once: the size is taken before the add, so a new text gives 0 < 1
    // and a repeated one 1 < 1. Reads share the text 'read', so only the first of them is
    // hindered.
    const hinderOnce = async (key: string, text: string) => {
      if (key === 'sentPayouts' && seen.size < seen.add(text).size) await hinder()
    }
    phone.answer('keyValueStore', 'setItem', async (key, value) => {
      // Taken before the wait: a write that ends after the values were replaced lands in the old
      // object and is lost, as on a phone that was switched off.
      const { values } = phone.state
      await hinderOnce(key, value)
      values[key] = value
    })
    phone.answer('keyValueStore', 'getItem', async key => {
      await hinderOnce(key, 'read')
      return phone.state.values[key] ?? null
    })
    // The store is resolved at each press, as the one from before the restart must not be used
    // again.
    const press = () => resolve('PaypalStore').onConfirmClick(REWARDS.paypal, false)
    sandbox.fail('/payout/v3/request', {})
    // Not awaited, so that the restart can come in the middle of the payout.
    press()
    await waitFor(() => expect(getPayoutRequests()).toHaveLength(1))
    // What is still being written then is lost.
    phone.state.values = { ...phone.state.values }
    restartApp()
    sandbox.recover()
    await press()
    expect(getPayoutRequests()).toHaveLength(1)
  })
})
