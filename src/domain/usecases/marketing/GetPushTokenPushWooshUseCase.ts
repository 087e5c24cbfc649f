/*
 * Asks the push service's repository for the phone's push token.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class GetPushTokenPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call() {
    return this.crm.getPushToken()
  }
}
