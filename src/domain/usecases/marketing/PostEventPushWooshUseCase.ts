/*
 * Posts an event to the push service. Attributes may be left out and then arrive as an empty
 * object.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class PostEventPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ event, attributes }: { event: string; attributes?: Record<string, string> }) {
    return this.crm.postEvent(event, attributes)
  }
}
