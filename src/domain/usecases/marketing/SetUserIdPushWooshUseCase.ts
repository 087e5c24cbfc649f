/*
 * Tells the push service which user this phone's messages are meant for.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class SetUserIdPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ userId }: { userId: string }) {
    return this.crm.setUserId(userId)
  }
}
