/*
 * Turns a failure into an Error plus one line of text and hands both to the platform's crash
 * reporter. The error and line are chosen first, then two filters may drop the failure, and only
 * after an asynchronous read of the stored fraud status is anything recorded. Informational
 * messages take a separate path to the native logger, without these filters.
 */
import { platform } from '@/platform/platform'
import { maskAddresses, NETWORK_NOISE, toLogTextWithCycles, toReport } from './failureText'
import { NetworkError } from './NetworkError'
import { RxAxiosProviderException } from './RxAxiosProviderException'
import { LegacyStorageKeys } from './storageKeys'

export class FacebookError extends Error {
  override name = 'FacebookError'
  errorMessage = ''
  errorType = ''
  errorCode = 0
}

export class VideoError extends Error {
  override name = 'VideoError'
  error = { extra: '', what: '' }
}

/** Reports failures of code that holds no logger. Returns at once and never throws. */
export function reportError(message: string, cause?: unknown) {
  const { error, line } = describe(message, cause)
  // Compares the message of the error, not the caller's text, so noise is dropped wherever it was
  // caught.
  if (NETWORK_NOISE.includes(error.message)) return
  if (cause instanceof NetworkError && cause.code === 429) return
  // Read from the phone, so that the gate also holds before the profile has loaded.
  Promise.resolve()
    .then(() => platform.NBNativeSharedPreferences?.getString(LegacyStorageKeys.USER_FRAUD_STATUS))
    .then(fraudStatus => {
      // The status is compared as text. A missing one, or a platform without the preferences
      // module, gives undefined and so still reports; a read that fails ends in the catch below
      // and reports nothing.
      if (fraudStatus !== '64') platform.crashReporter.recordError(toReport(error), maskAddresses(line))
    })
    .catch(() => {})
}

export function reportInfo(message: string, category: string, level: string, properties: Record<string, unknown>) {
  platform.NBNativeLogger?.refreshLoggerConfig?.()
  platform.NBNativeLogger?.reportLog?.(message, category, level, properties)
}

function describe(message: string, cause: unknown): { error: Error; line: string } {
  // Only undefined counts as no cause; null goes on to the next branch and is reported as an
  // unknown error.
  if (cause === undefined) return { error: new Error('Undefined error'), line: message }
  if (!(cause instanceof Error)) {
    return { error: new Error(`Unknown error ${toLogTextWithCycles(cause)}`), line: `${message} | Unknown cause` }
  }
  return { error: cause, line: `${message} | ${describeError(cause)}` }
}

function describeError(cause: Error): string {
  if (cause instanceof NetworkError) {
    // With the message "Load", code 400, backend code 7 and details "x", the line becomes "Load |
    // Backend responded with: [7 - x]".
    return cause.code === 400
      ? `Backend responded with: [${cause.backendCode} - ${cause.details}]`
      : `Network error: [${cause.code} - ${cause.message}]`
  }
  if (cause instanceof RxAxiosProviderException) {
    const { code, status, message } = cause.raw
    return `${status === 400 ? 'Backend responded with' : 'Network error'}: [${code} - ${status} - ${message}]`
  }
  if (cause instanceof FacebookError) return `Facebook error: [${cause.errorCode} - ${cause.errorMessage}]`
  if (cause instanceof VideoError) return `Video error: [extra: ${cause.error.extra} - what: ${cause.error.what}]`
  return cause.message
}
