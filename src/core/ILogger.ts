export type LogProperties = Record<string, unknown>

export interface ILogger {
  /** From 64 on, errors of this user are no longer recorded. */
  setFraudStatus(fraudStatus: number): void
  debug(message: string, properties?: LogProperties): void
  info(message: string, properties?: LogProperties, category?: string): void
  warn(message: string, properties?: LogProperties): void
  error(message: string, cause?: unknown, properties?: LogProperties): void
  fatal(message: string, cause?: unknown, properties?: LogProperties): void
}
