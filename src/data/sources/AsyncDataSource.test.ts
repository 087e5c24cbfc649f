/*
 * Exercises the device storage against a simulated phone whose keystore, key-value store and
 * preferences can be made to fail. The central concern is the key that encrypts the sign-in
 * tokens: a keystore that is slow, broken or forgetful for a while must not cause it to be
 * replaced, since stored tokens would then be unreadable. The other tests cover the fallback to
 * the preferences, booleans as text, and failing writes.
 */
import { firstValueFrom } from 'rxjs'
import { LocalException } from '@/core/LocalException'
import { installPlatform } from '@/platform/platform'
import { fails, SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { AsyncStorageDataSourceImpl } from './AsyncDataSource'

/**
 * One instance serves all tests: it looks up the platform at each call, so installing a new phone
 * is enough to start afresh.
 */
const source = new AsyncStorageDataSourceImpl()
let phone: SimulatedPhone

beforeEach(() => {
  phone = new SimulatedPhone()
  installPlatform(phone.platform)
})

const save = (key: string, value: string) => firstValueFrom(source.saveString(key, value))
const read = (key: string) => firstValueFrom(source.getString(key))

test('a sign-in token reads back, though neither store holds its text', async () => {
  // Saved together on a new phone, both tokens need a key that doesn't exist yet. If each made its
  // own, one of them could no longer be read.
  await Promise.all([save('token', 'Bearer one'), save('refresh_token', 'Bearer two')])
  expect([await read('token'), await read('refresh_token')]).toEqual(['Bearer one', 'Bearer two'])
  expect(JSON.stringify([phone.state.values, phone.state.preferences])).not.toMatch(/Bearer|one|two/)
  expect(phone.state.values.token).toBe(phone.state.preferences.token)
})

test('a token of an older build reads as it is; one without its key reads as absent', async () => {
  phone.state.values.token = 'Bearer plain'
  expect(await read('token')).toBe('Bearer plain')
  await save('token', 'Bearer abc')
  // Only the encrypted value moves to the second phone, not the key in its keystore. The token
  // then counts as absent, which is no error.
  const restored = new SimulatedPhone()
  restored.state.values.token = phone.state.values.token
  installPlatform(restored.platform)
  expect(await read('token')).toBe('')
})

describe('the key of the tokens, which an anonymous user must not lose', () => {
  const KEY = 'sign_in_tokens'
  type Read = (name: string, secrets: Record<string, string>) => string | null

  /** The app starts anew on a phone whose keystore answers in its own way for so many milliseconds. */
  async function restart(milliseconds: number, answer: Read) {
    await save('token', 'Bearer abc')
    const { values, secrets } = phone.state
    phone = new SimulatedPhone()
    // The secrets are copied, so an answer such as drop deletes from the new phone only and the
    // key returned below remains for comparison.
    Object.assign(phone.state, { values, secrets: { ...secrets } })
    installPlatform(phone.platform)
    // With Infinity the end is never reached and the fault lasts; with 0 it is over at once.
    const end = Date.now() + milliseconds
    phone.answer('keystore', 'getSecret', async name =>
      Date.now() < end ? answer(name, phone.state.secrets) : (phone.state.secrets[name] ?? null),
    )
    return secrets[KEY]
  }
  const busy = () => {
    throw new Error('busy')
  }
  const drop: Read = (name, secrets) => {
    delete secrets[name]
    return null
  }

  // Reading must keep trying past 600 milliseconds of wrong answers, and mustn't take an early
  // null as proof that there is no key.
  test.each<[string, number, Read]>([
    ['answers nothing for half a second', 600, () => null],
    ['fails for half a second', 600, busy],
    ['lacks the key alone for a moment', 300, (name, secrets) => (name === KEY ? null : secrets[name])],
    ['drops what it can not open', 600, drop],
  ])('outlives a keystore that %s', async (_what, milliseconds, answer) => {
    const key = await restart(milliseconds, answer)
    expect(await read('token')).toBe('Bearer abc')
    expect(phone.state.secrets[KEY]).toBe(key)
  })

  test.each<[string, Read]>([
    ['answers nothing', () => null],
    ['fails', busy],
  ])('is not overwritten while the keystore %s: nothing can be read', async (_what, answer) => {
    const key = await restart(Infinity, answer)
    // A lasting fault has to reject: an empty string would look like a user who isn't signed in.
    await expect(read('token')).rejects.toBeInstanceOf(LocalException)
    await expect(save('token', 'Bearer new')).rejects.toBeInstanceOf(LocalException)
    expect(phone.state.secrets[KEY]).toBe(key)
  })

  // Only the main entry fails; the copy under the name with _spare stays readable, and the token
  // can be decrypted with it.
  const onlyKeyFails: Read = (name, secrets) => (name === KEY ? busy() : (secrets[name] ?? null))

  test('is there all the same when its entry alone can’t be read', async () => {
    const key = await restart(Infinity, onlyKeyFails)
    expect(await read('token')).toBe('Bearer abc')
    expect(phone.state.secrets[KEY]).toBe(key)
  })

  test('is not made anew for an account without a second copy, which gets one as soon as the key can be read', async () => {
    const key = await restart(800, onlyKeyFails)
    delete phone.state.secrets[`${KEY}_spare`]
    await expect(save('token', 'Bearer new')).rejects.toBeInstanceOf(LocalException)
    // The 800 milliseconds of the fault began earlier, in restart, so they are over when this wait
    // ends.
    await new Promise(resolve => setTimeout(resolve, 800))
    expect(await read('token')).toBe('Bearer abc')
    expect(phone.state.secrets).toMatchObject({ [KEY]: key, [`${KEY}_spare`]: key })
  })

  test('is made anew once it is gone for good, as after a restored backup', async () => {
    await restart(0, busy)
    // The keystore now answers properly and is empty, which is what tells a lost key from one that
    // can't be read at the moment.
    phone.state.secrets = {}
    expect(await read('token')).toBe('')
    await save('token', 'Bearer new')
    expect(await read('token')).toBe('Bearer new')
  })
})

test('a value that the store lacks comes from the preferences', async () => {
  phone.state.preferences.app_bundle_version = '7'
  expect(await read('app_bundle_version')).toBe('7')
  expect(await read('user_id')).toBe('')
})

// Only the exact text 'true' counts, so other spellings and an empty value are false.
test.each([
  ['true', true],
  ['TRUE', false],
  ['1', false],
  ['', false],
])('the text "%s" is the boolean %s', async (text, value) => {
  await save('logged_in', text)
  expect(await firstValueFrom(source.getBoolean('logged_in'))).toBe(value)
})

test('a busy store is asked twice, and a full one still has what is there', async () => {
  // Counts the writes: the first throws, the second stores, and all later ones throw. The second
  // save therefore succeeds only because the same value is already there.
  let asked = 0
  phone.answer('keyValueStore', 'setItem', async (key, value) => {
    if (asked++ !== 1) throw new Error('busy or full')
    phone.state.values[key] = value
  })
  await save('user_id', 'u')
  expect(phone.state.values.user_id).toBe('u')
  expect(await save('user_id', 'u')).toBe(true)
})

test('nothing happens before somebody listens, and a failing store fails the stream', async () => {
  // The returned stream is dropped without a subscription, so the store has to stay empty.
  source.saveBoolean('logged_in', true)
  expect(phone.state.values).toEqual({})
  phone.answer('NBNativeSharedPreferences', 'setString', fails('mirror broken'))
  expect(await save('user_id', 'u')).toBe(true)
  phone.answer('keyValueStore', 'setItem', fails('disk full'))
  // A different value than the stored 'u' is needed here, as saving 'u' again would count as done
  // despite the full disk.
  await expect(save('user_id', 'v')).rejects.toBeInstanceOf(LocalException)
})
