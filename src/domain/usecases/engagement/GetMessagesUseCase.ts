/*
 * Gets the messages of whichever channel the caller names, where its two sibling use cases have
 * theirs built in.
 */
import type { MessageQueueChannel } from '@/core/engagement'
import type { MessageQueueRepository } from '@/data/repositories/MessageQueueRepository'

export class GetMessagesUseCase {
  static readonly needs = ['MessageQueueRepository'] as const

  constructor(private readonly messages: MessageQueueRepository) {}

  call(channel: MessageQueueChannel) {
    return this.messages.getMessages(channel)
  }
}
