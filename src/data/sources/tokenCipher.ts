import { xchacha20poly1305 } from '@noble/ciphers/chacha.js'
import { bytesToHex, bytesToUtf8, hexToBytes, randomBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { getLogger } from '@/core/moduleLogger'
import type { Keystore } from '@/platform/device'
import { platform } from '@/platform/platform'

const KEY_NAME = 'sign_in_tokens'
/** Android drops a secret that it can't open at the moment: then the key is here, too. */
const SPARE_NAME = 'sign_in_tokens_spare'
const PROBE_NAME = 'probe'
const MARK = 'encrypted:'
const NONCE_LENGTH = 24

/** A keystore that is just waking up may fail or answer nothing; then it is asked again after so many milliseconds. */
const PATIENCE = [100, 500]

const keys = new WeakMap<Keystore, Promise<Uint8Array>>()

/** What the present key has opened. Every request reads the tokens, and each opening keeps a phone busy. */
const opened = new Map<string, string>()

export async function encryptToken(text: string): Promise<string> {
  const nonce = randomBytes(NONCE_LENGTH)
  const sealed = xchacha20poly1305(await getKey(findKey), nonce).encrypt(utf8ToBytes(text))
  return MARK + bytesToHex(nonce) + bytesToHex(sealed)
}

/**
 * The plain text; a text that was never encrypted comes back as it is. After a restored backup the key is another one,
 * or none: then there is no token, and the app signs in anew.
 */
export async function decryptToken(stored: string): Promise<string> {
  if (!stored.startsWith(MARK)) return stored
  const key = await getKey(waitForKey)
  try {
    const text = opened.get(stored) ?? open(stored, key)
    opened.set(stored, text)
    return text
  } catch {
    return ''
  }
}

function open(stored: string, key: Uint8Array): string {
  const bytes = hexToBytes(stored.slice(MARK.length))
  return bytesToUtf8(xchacha20poly1305(key, bytes.subarray(0, NONCE_LENGTH)).decrypt(bytes.subarray(NONCE_LENGTH)))
}

/** One key for all who ask, also while the first of them is still looking for it. */
function getKey(find: (keystore: Keystore) => Promise<Uint8Array>): Promise<Uint8Array> {
  const { keystore } = platform
  const known = keys.get(keystore)
  if (known) return known
  opened.clear()
  const key = find(keystore)
  keys.set(keystore, key)
  key.then(
    found => keepSpare(keystore, found),
    () => keys.delete(keystore),
  )
  return key
}

async function waitForKey(keystore: Keystore): Promise<Uint8Array> {
  for (const delay of PATIENCE) {
    const key = await readKey(keystore, KEY_NAME).catch(() => undefined)
    if (key) return key
    await new Promise(resolve => setTimeout(resolve, delay))
  }
  return findKey(keystore)
}

/**
 * A new key makes all that the old one protected unreadable, and with it an anonymous user's account. So there is only
 * one when the keystore works and says of both copies that they aren't there. One that it can't read may well be.
 */
async function findKey(keystore: Keystore): Promise<Uint8Array> {
  const known = await readKey(keystore, KEY_NAME).catch(() => undefined)
  if (known) return known
  const probe = bytesToHex(randomBytes(16))
  await keystore.setSecret(PROBE_NAME, probe)
  if ((await keystore.getSecret(PROBE_NAME)) !== probe) throw new Error('The keystore does not keep secrets')
  const spare = await readKey(keystore, SPARE_NAME)
  const key = await readKey(keystore, KEY_NAME).catch(error => spare ?? Promise.reject(error))
  return key ?? storeKey(keystore, spare ?? randomBytes(32))
}

async function readKey(keystore: Keystore, name: string): Promise<Uint8Array | undefined> {
  const stored = await keystore.getSecret(name)
  return stored ? hexToBytes(stored) : undefined
}

async function storeKey(keystore: Keystore, key: Uint8Array): Promise<Uint8Array> {
  await keystore.setSecret(KEY_NAME, bytesToHex(key))
  return key
}

/** Nobody waits for it: the tokens can be read without. */
async function keepSpare(keystore: Keystore, key: Uint8Array) {
  try {
    const copy = bytesToHex(key)
    if ((await keystore.getSecret(SPARE_NAME)) !== copy) await keystore.setSecret(SPARE_NAME, copy)
  } catch (error) {
    getLogger().error('Could not make a second copy of the key of the tokens', error)
  }
}
