/*
 * Gets the messages of the Facebook revenue channel, which SendRevenueEventsToFacebookUseCase goes
 * through to report the purchases among them.
 */
import { MessageQueueChannel } from '@/core/engagement'
import type { MessageQueueRepository } from '@/data/repositories/MessageQueueRepository'

export class GetFacebookRevenueMessagesUseCase {
  static readonly needs = ['MessageQueueRepository'] as const

  constructor(private readonly messages: MessageQueueRepository) {}

  call() {
    return this.messages.getMessages(MessageQueueChannel.FB_REVENUE)
  }
}
