/*
 * Checks what reaches the crash reporter and the native log when failures go through
 * `CrashlyticsLogger` or `reportError`. Each test starts with a new simulated phone that notes the
 * calls made to it, and the small helpers read these notes back as lines, recorded errors and
 * forwarded messages. Tests of `reportError` await `flush` before they look, so that work still
 * pending when the call returns is done.
 */
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import { CrashlyticsLogger } from './CrashlyticsLogger'
import { maskAddresses } from './failureText'
import { NetworkError } from './NetworkError'
import { RxAxiosProviderException } from './RxAxiosProviderException'
import { reportError } from './reportError'

let phone: SimulatedPhone

beforeEach(() => {
  phone = new SimulatedPhone()
  installPlatform(phone.platform)
})

const lines = () => phone.callsOf('crashReporter', 'log').map(([line]) => line)
const recorded = () =>
  phone.callsOf('crashReporter', 'recordError').map(([error, name]) => [(error as Error).message, name])
const forwarded = () => phone.callsOf('NBNativeLogger', 'reportLog')

describe('the logger', () => {
  // In the last row both reasons apply, and the label for the fraud status wins over the one for
  // noise.
  test.each([
    [
      'the network is down',
      0,
      new Error('Network request failed'),
      '[ERROR noise] Could not load wallet | Network request failed',
    ],
    ['the user is a known fraud', 64, new Error('boom'), '[ERROR suppressed] Could not load wallet | boom'],
    ['both', 64, new Error('HTTP request failed'), '[ERROR suppressed] Could not load wallet | HTTP request failed'],
  ])('only writes a line when %s', (_when, fraudStatus, cause, line) => {
    const logger = new CrashlyticsLogger()
    logger.setFraudStatus(fraudStatus)
    logger.error('Could not load wallet', cause)
    expect([lines(), recorded(), forwarded()]).toEqual([[line], [], []])
  })

  test('records other errors, and fatal ones always', () => {
    const logger = new CrashlyticsLogger()
    logger.setFraudStatus(32)
    logger.error('x', 'oops')
    logger.setFraudStatus(64)
    // Two reasons for silence meet here, status 64 and a noise message, yet a fatal error is still
    // recorded and forwarded.
    logger.fatal('Uncaught global error', new Error('Network request failed'))
    expect(recorded()).toEqual([
      ['x | "oops"', 'x'],
      ['Uncaught global error | Network request failed', '[FATAL] Uncaught global error'],
    ])
    expect(forwarded().map(([message]) => message)).toEqual(['[ERROR] x', '[FATAL] Uncaught global error'])
  })

  test('forwards properties as texts, and survives a shell without its log module', () => {
    new CrashlyticsLogger().info('a', { a: '1', b: undefined, c: 2, d: false }, 'alarm')
    expect(forwarded()).toEqual([['a', 'alarm', 'info', { a: '1', c: '2', d: 'false' }]])
    installPlatform({ ...phone.platform, NBNativeLogger: undefined })
    expect(() => new CrashlyticsLogger().warn('b')).not.toThrow()
  })

  test('keeps the headers of a request out', () => {
    new CrashlyticsLogger().error('x', { headers: { Authorization: 'Bearer secret' }, status: 500 })
    // JSON writes an Error as "{}", so the messages of recorded errors are appended separately; a
    // token inside them would go unnoticed otherwise.
    expect(JSON.stringify(phone.calls) + recorded()).not.toContain('secret')
  })
})

test("reports show where a failure came from, and nobody's address", async () => {
  const origin = new Error('user ada.byron@mail.example exists')
  const failure = new Error('storing failed', { cause: origin })
  new CrashlyticsLogger().error('Could not save ada.byron@mail.example', failure, { err: origin.message })
  new CrashlyticsLogger().info('asked for ada.byron@mail.example')
  reportError('m', origin)
  await flush()
  const stacks = phone.callsOf('crashReporter', 'recordError').map(([error]) => (error as Error).stack)
  // The message stands in the first line of the stack, so the rest are the bare frames, which
  // masking must leave as they are.
  const frames = origin.stack?.slice(origin.stack.indexOf('\n'))
  // Both records carry the stack of `origin`: the logger was given `failure`, whose cause it is,
  // and `reportError` was given `origin` itself.
  expect(stacks).toEqual([`Error: user [address] exists${frames}`, `Error: user [address] exists${frames}`])
  const texts = JSON.stringify([recorded(), lines(), forwarded()])
  expect(texts).toContain('asked for [address]')
  expect(texts).not.toContain('ada')
})

test('a long text without an address is looked through quickly', () => {
  // With no "@" in it, the text is returned before the address pattern is tried.
  expect(maskAddresses('a'.repeat(200_000))).toHaveLength(200_000)
})

describe('reportError', () => {
  const backendFailure = Object.assign(new NetworkError('bad'), { code: 400, backendCode: 202, details: 'user exists' })
  const providerFailure = new RxAxiosProviderException({ message: 'slow down', code: 'ERR', status: 429, config: {} })
  // An object that contains itself: the outer one is noted as written first, so the inner
  // reference comes out as "[…]" instead of making JSON fail.
  const itself: Record<string, unknown> = {}
  itself.itself = itself

  // The message with "again" at its end is recorded, so containing a noise text isn't enough to be
  // left out.
  test.each([
    ['nothing', undefined, ['Undefined error', 'm']],
    ['an answer of the backend', backendFailure, ['bad', 'm | Backend responded with: [202 - user exists]']],
    ['a failed request', providerFailure, ['slow down', 'm | Network error: [ERR - 429 - slow down]']],
    [
      'an error',
      new Error('Network request failed again'),
      ['Network request failed again', 'm | Network request failed again'],
    ],
    ['something else', itself, ['Unknown error {"itself":"[…]"}', 'm | Unknown cause']],
  ])('names %s', async (_what, cause, report) => {
    reportError('m', cause)
    await flush()
    expect(recorded()).toEqual([report])
  })

  test.each([
    ['network noise', new Error('Network request failed'), ''],
    ['a request without answer', new RxAxiosProviderException({ message: 'Network Error', config: {} }), ''],
    ['too many requests', Object.assign(new NetworkError('x'), { code: 429 }), ''],
    ['a known fraud', new Error('boom'), '64'],
  ])('leaves out %s', async (_what, cause, fraudStatus) => {
    phone.state.preferences.user_fraud_status = fraudStatus
    reportError('m', cause)
    // Without this wait the empty list would prove nothing, as a late record could still follow.
    await flush()
    expect(recorded()).toEqual([])
  })
})

/**
 * Promise steps that are already queued run before a timer's callback. The constant may stand last
 * because the tests run only after the whole module has been evaluated.
 */
const flush = () => new Promise(resolve => setTimeout(resolve))
