/*
 * Fetches the messages of one channel from the remote source; neither the messages nor the channel
 * are remembered between calls.
 */
import type { MessageQueueChannel } from '@/core/engagement'
import type { Contract } from '@/util/streams'
import type { MessageQueueDataSource } from '../sources/MessageQueueDataSource'

export class MessageQueueRepositoryImpl {
  static readonly needs = ['MessageQueueDataSource'] as const

  constructor(private readonly remote: MessageQueueDataSource) {}

  getMessages = (channel: MessageQueueChannel) => this.remote.getMessages(channel)
}

export type MessageQueueRepository = Contract<MessageQueueRepositoryImpl>
