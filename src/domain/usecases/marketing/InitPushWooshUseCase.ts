/*
 * Initializes the push service with the app's id and project number; EnablePushWooshUseCase does
 * this first.
 */
import type { CRMRepository } from '@/data/repositories/CRMRepository'

export class InitPushWooshUseCase {
  static readonly needs = ['PushWooshRepository'] as const

  constructor(private readonly crm: CRMRepository) {}

  call({ appId, projectNumber }: { appId: string; projectNumber: string }) {
    return this.crm.initialize(appId, projectNumber)
  }
}
