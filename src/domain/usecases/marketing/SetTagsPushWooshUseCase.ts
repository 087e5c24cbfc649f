/*
 * Sets the given tags at the push service, passing them on to the repository as they are.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'
import type { PushTags } from '@/platform/marketing'

export class SetTagsPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ tags }: { tags: PushTags }) {
    return this.crm.setTags(tags)
  }
}
