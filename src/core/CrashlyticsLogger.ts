/*
 * Sends log lines to the crash reporter and most of them to the native logger as well, masking
 * addresses in the messages. For an error, the user's fraud status and the kind of failure decide
 * whether it is recorded or leaves just a line; a fatal failure is recorded regardless. Both
 * channels write through `undisturbed`, so an exception thrown there does not reach the caller.
 */
import { platform } from '@/platform/platform'
import { FraudStatus } from './backendRecords'
import { maskAddresses, NETWORK_NOISE, toLogText, toReport } from './failureText'
import type { ILogger, LogProperties } from './ILogger'

export class CrashlyticsLogger implements ILogger {
  private fraudStatus = 0

  setFraudStatus(fraudStatus: number) {
    this.fraudStatus = fraudStatus
  }

  debug() {}

  info(message: string, properties?: LogProperties, category?: string) {
    this.write(message)
    this.forwardToKibana(message, properties, category)
  }

  warn(message: string, properties?: LogProperties) {
    this.info(`[WARN] ${message}`, properties)
  }

  error(message: string, cause?: unknown, properties?: LogProperties) {
    const error = this.toError(message, cause)
    // A status of 32 still records, 64 and above does not. Suppressed errors and network noise
    // stay in the crash reporter's log and are not forwarded.
    if (this.fraudStatus >= FraudStatus.HARDCORE) {
      this.write(`[ERROR suppressed] ${error.message}`)
    } else if (this.isNetworkNoise(error)) {
      this.write(`[ERROR noise] ${error.message}`)
    } else {
      // The record is named by the bare message, while the error's own text also holds the cause,
      // as in "Load failed | timeout".
      this.record(error, message)
      this.forwardToKibana(`[ERROR] ${message}`, properties)
    }
  }

  fatal(message: string, cause?: unknown, properties?: LogProperties) {
    this.record(this.toError(message, cause), `[FATAL] ${message}`)
    this.forwardToKibana(`[FATAL] ${message}`, properties)
  }

  private write(line: string) {
    undisturbed(() => platform.crashReporter.log(maskAddresses(line)))
  }

  private record(error: Error, name: string) {
    undisturbed(() => platform.crashReporter.recordError(toReport(error), maskAddresses(name)))
  }

  private toError(message: string, cause: unknown): Error {
    if (cause === undefined || cause === null) return new Error(message)
    if (cause instanceof Error) return new Error(`${message} | ${cause.message}`, { cause })
    return new Error(`${message} | ${toLogText(cause)}`)
  }

  private isNetworkNoise(error: Error) {
    // The text searched is message and cause joined, so a noise phrase in either one counts.
    return NETWORK_NOISE.some(noise => error.message.includes(noise))
  }

  private forwardToKibana(message: string, properties: LogProperties = {}, category = 'general') {
    undisturbed(() => {
      // Null and undefined are left out, but 0, false and an empty string stay: of { a: null, b: 0
      // } only `b` is sent, as text.
      const texts = Object.entries(properties)
        .filter(([, value]) => value !== undefined && value !== null)
        .map(([key, value]) => [key, maskAddresses(typeof value === 'object' ? toLogText(value) : String(value))])
      platform.NBNativeLogger?.refreshLoggerConfig?.()
      // The level is "info" for errors too; only the prefix in the message tells them apart.
      platform.NBNativeLogger?.reportLog?.(maskAddresses(message), category, 'info', Object.fromEntries(texts))
    })
  }
}

/** A log line that gets lost must not disturb its writer. */
function undisturbed(write: () => void) {
  try {
    write()
  } catch {}
}
