import { defer, firstValueFrom, type Observable } from 'rxjs'
import { getLogger } from '@/core/moduleLogger'
import { platform } from '@/platform/platform'
import type { GetFacebookRevenueMessagesUseCase } from '../engagement/GetFacebookRevenueMessagesUseCase'

/** Reports what the backend says that the user has brought in. */
export class SendRevenueEventsToFacebookUseCase {
  static readonly needs = ['GetFacebookRevenueMessagesUseCase'] as const

  constructor(private readonly getMessages: GetFacebookRevenueMessagesUseCase) {}

  /** What the backend has told once it may tell again: each call sends all that it gets. */
  call(): Observable<void> {
    return defer(async () => {
      for (const { eventName, value = 0 } of await firstValueFrom(this.getMessages.call())) {
        if (eventName === 'revenueScore') await logPurchase(eventName, value)
      }
    })
  }
}

/** Never fails: the other purchases are still to be reported. */
async function logPurchase(eventType: string, value: number) {
  try {
    // A build without the SDK answers with a promise that fails.
    await platform.appEventsLogger.logPurchase(value, 'EUR')
    getLogger().info('FB Revenue event sent', { eventType, value: String(value) })
  } catch (error) {
    getLogger().error('Failed to send revenue event to Facebook', error)
  }
}
