/*
 * Fetches the messages of one channel and prepares them before the subscriber sees them. An answer
 * with messages also clears the cached wallet requests, while an empty one leaves the cache alone.
 */
import { tap } from 'rxjs'
import { type MessageQueueChannel, type QueueMessage, StreakMessageType } from '@/core/engagement'
import { sanitizeTask } from '@/util/engagement/streaks'
import type { Contract } from '@/util/streams'
import { pathTo } from '../api/pathTo'
import { list, type RxRemoteProvider } from '../api/RxAxiosProvider'

/**
 * Typed as plain strings so that includes accepts the type of any message.
 */
const STREAK_MESSAGES: string[] = Object.values(StreakMessageType)

export class MessageQueueDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  getMessages(channel: MessageQueueChannel) {
    return this.api.get<QueueMessage[]>(pathTo`/user/v2/message-queue?channel=${channel}`).pipe(
      list(),
      tap(messages => {
        // They tell of coins that the wallet has only now.
        if (messages.length > 0) this.api.clearCache('/wallet/')
        // The result of sanitizeTask is not used, so its work has to happen on the task itself.
        // Empty entries and messages without a task are passed over.
        for (const message of messages) {
          if (message?.task && STREAK_MESSAGES.includes(message.type)) sanitizeTask(message.task)
        }
      }),
    )
  }
}

export type MessageQueueDataSource = Contract<MessageQueueDataSourceImpl>
