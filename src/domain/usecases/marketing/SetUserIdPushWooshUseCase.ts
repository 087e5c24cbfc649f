import { AppDependencies } from '@/core/AppDependencies'
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class SetUserIdPushWooshUseCase {
  static readonly needs = [AppDependencies.PushWooshRepository] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ userId }: { userId: string }) {
    return this.crm.setUserId(userId)
  }
}
