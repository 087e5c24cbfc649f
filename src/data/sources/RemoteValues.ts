import { defer, type Observable, tap } from 'rxjs'
import type { ILogger, LogProperties } from '@/core/ILogger'
import { askPhone } from '@/util/askPhone'

/**
 * Values by key that a service decides about: unknown until they were asked for, and each logged when first read. Those
 * of an earlier start count while there are no newer ones.
 */
export abstract class RemoteValues {
  static readonly needs = ['Logger'] as const

  private initialized = false
  private readonly loggedKeys = new Set<string>()

  constructor(protected readonly logger: ILogger) {}

  isInitialized(): boolean {
    return this.initialized
  }

  protected fetch(operation: () => Promise<unknown>, failureText: string): Observable<void> {
    return defer(async () => {
      try {
        // What is on its way still counts once it is there.
        await askPhone(failureText, operation, () => {})
      } finally {
        this.initialized = true
        this.loggedKeys.clear()
      }
    }).pipe(tap({ error: error => this.logger.error(failureText, error) }))
  }

  protected logOnce(key: string, message: string, properties?: LogProperties) {
    if (this.loggedKeys.has(key)) return
    this.loggedKeys.add(key)
    this.logger.info(message, properties)
  }
}
