/*
 * Tags the user with the test group. The number is sent as text: group 0 becomes '0'.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class SetTestGroupIdPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ testGroupId }: { testGroupId: number }) {
    return this.crm.setTags({ test_group_id: String(testGroupId) })
  }
}
