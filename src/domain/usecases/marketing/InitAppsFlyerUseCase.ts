/*
 * Starts AppsFlyer with the user's id, which reaches it as the customer id.
 */
import type { AppsFlyerRepository } from '@/data/repositories/AppsFlyerRepository'

export class InitAppsFlyerUseCase {
  static readonly needs = ['AppsFlyerRepository'] as const

  constructor(private readonly appsFlyer: AppsFlyerRepository) {}

  call(uuid: string) {
    return this.appsFlyer.initialize(uuid)
  }
}
