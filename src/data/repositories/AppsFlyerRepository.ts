/*
 * Hands the user's uuid to the AppsFlyer source to start it, and passes back whatever the source
 * returns.
 */
import type { Contract } from '@/util/streams'
import type { AppsFlyerDataSource } from '../sources/AppsFlyerDataSource'

export class AppsFlyerRepositoryImpl {
  static readonly needs = ['AppsFlyerDataSource'] as const

  constructor(private readonly appsFlyer: AppsFlyerDataSource) {}

  initialize = (uuid: string) => this.appsFlyer.initAppsFlyer(uuid)
}

export type AppsFlyerRepository = Contract<AppsFlyerRepositoryImpl>
