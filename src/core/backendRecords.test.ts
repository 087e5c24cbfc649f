/*
 * Decodes small samples with the codecs of the backend records and compares either the validated
 * record or the text that describes the failures. The rows fix what is dropped, what is refused
 * and which unknown values are let through.
 */
import { isRight } from 'fp-ts/Either'
import type { Mixed } from 'io-ts'
import { makeProfile, makeWalletEntry } from '@/testing/records'
import {
  AuthResponse,
  describeValidationErrors,
  EmailVerificationStatus,
  ProfileData,
  WalletEntriesData,
} from './backendRecords'

/**
 * Valid bases: each row spreads one of them and changes a single field, so a failure can only come
 * from that field.
 */
const tokens = { accessToken: 'a', refreshToken: 'r' }
const profile = makeProfile()
const entry = makeWalletEntry()

/** The validated record, or what is said of its failures. */
function validate(codec: Mixed, value: unknown) {
  const result = codec.decode(value)
  // A string as the expected value therefore means that the row must be refused, an object that it
  // must pass.
  return isRight(result) ? result.right : describeValidationErrors(result.left)
}

test.each<[string, Mixed, unknown, unknown]>([
  ['drops a further field', AuthResponse, { ...tokens, extra: 1 }, tokens],
  ['names a missing field', AuthResponse, { accessToken: 'a' }, 'refreshToken: undefined'],
  ['names the kind found, not the value', AuthResponse, { ...tokens, accessToken: 4711 }, 'accessToken: number'],
  ['takes an unknown gender', ProfileData, { ...profile, gender: 'other' }, { ...profile, gender: 'other' }],
  ['needs a birth date, if only null', ProfileData, { ...profile, birthDate: undefined }, 'birthDate: undefined'],
  ['wants a real boolean', EmailVerificationStatus, { verified: 'true' }, 'verified: string'],
  ['takes a new kind of entry', WalletEntriesData, { ...entry, type: 'quests' }, { ...entry, type: 'quests' }],
  [
    'reaches into records',
    WalletEntriesData,
    { ...entry, value: { amount: '5', currency: 'coins' } },
    'value.amount: string',
  ],
])('%s', (_rule, codec, value, expected) => {
  // `toEqual` compares contents, so a decoded copy passes, but a further field that was not
  // dropped would fail.
  expect(validate(codec, value)).toEqual(expected)
})
