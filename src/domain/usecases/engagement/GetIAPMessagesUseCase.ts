/*
 * Gets the messages of the IAP channel; the channel is fixed here, so callers needn't know the
 * queue's names.
 */
import { MessageQueueChannel } from '@/core/engagement'
import type { MessageQueueRepository } from '@/data/repositories/MessageQueueRepository'

export class GetIAPMessagesUseCase {
  static readonly needs = ['MessageQueueRepository'] as const

  constructor(private readonly messages: MessageQueueRepository) {}

  call() {
    return this.messages.getMessages(MessageQueueChannel.IAP)
  }
}
