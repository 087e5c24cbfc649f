/*
 * Holds the logger that `initModuleLogger` was last given and hands it out through `getLogger`.
 */
import { platform } from '@/platform/platform'
import { CrashlyticsLogger } from './CrashlyticsLogger'
import type { ILogger } from './ILogger'

let moduleLogger: ILogger | undefined

export function initModuleLogger(logger: ILogger) {
  moduleLogger = logger
}

/** The app's one logger, for code that the container doesn't construct. */
export function getLogger(): ILogger {
  if (moduleLogger) return moduleLogger
  platform.crashReporter.log(
    '[ModuleLogger] Logger not initialised via dependency injection. Resolving the logger manually, irl this should not happen.',
  )
  // This one isn't kept: until `initModuleLogger` runs, each call writes the line above and builds
  // another.
  return new CrashlyticsLogger()
}
