/*
 * Registers the phone for push messages; EnablePushWooshUseCase waits for its answer.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class RegisterPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call() {
    return this.crm.register()
  }
}
