import { xchacha20poly1305 } from '@noble/ciphers/chacha.js'
import { bytesToHex, bytesToUtf8, hexToBytes, randomBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import type { Keystore } from '@/platform/device'
import { platform } from '@/platform/platform'

const KEY_NAME = 'sign_in_tokens'
const MARK = 'encrypted:'
const NONCE_LENGTH = 24

/** A keystore that is just waking up may fail or answer nothing; then it is asked again after so many milliseconds. */
const PATIENCE = [100, 400]

const keys = new WeakMap<Keystore, Promise<Uint8Array>>()

/** What the present key has opened. Every request reads the tokens, and each opening keeps a phone busy. */
const opened = new Map<string, string>()

export async function encryptToken(text: string): Promise<string> {
  const nonce = randomBytes(NONCE_LENGTH)
  const sealed = xchacha20poly1305(await getKey(readKey), nonce).encrypt(utf8ToBytes(text))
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

/** One key for all who ask, also while the first of them is still looking for it. If there is none, it is made. */
function getKey(look: (keystore: Keystore) => Promise<Uint8Array | undefined>): Promise<Uint8Array> {
  const { keystore } = platform
  const known = keys.get(keystore)
  if (known) return known
  opened.clear()
  const key = look(keystore).then(found => found ?? makeKey(keystore))
  keys.set(keystore, key)
  key.catch(() => keys.delete(keystore))
  return key
}

async function readKey(keystore: Keystore): Promise<Uint8Array | undefined> {
  const stored = await keystore.getSecret(KEY_NAME)
  return stored ? hexToBytes(stored) : undefined
}

/** A new key makes all that the old one protected unreadable, and with it an anonymous user's account. */
async function waitForKey(keystore: Keystore): Promise<Uint8Array | undefined> {
  for (const delay of PATIENCE) {
    const key = await readKey(keystore).catch(() => undefined)
    if (key) return key
    await new Promise(resolve => setTimeout(resolve, delay))
  }
  return readKey(keystore)
}

async function makeKey(keystore: Keystore): Promise<Uint8Array> {
  const key = randomBytes(32)
  await keystore.setSecret(KEY_NAME, bytesToHex(key))
  return key
}
