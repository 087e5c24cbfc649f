import { AppDependencies } from '@/core/AppDependencies'
import { MessageQueueChannel } from '@/core/engagement'
import type { MessageQueueRepository } from '@/data/repositories/MessageQueueRepository'

export class GetIAPMessagesUseCase {
  static readonly needs = [AppDependencies.MessageQueueRepository] as const

  constructor(private readonly messages: MessageQueueRepository) {}

  call() {
    return this.messages.getMessages(MessageQueueChannel.IAP)
  }
}
