/*
 * Loads the list of countries with a partner offerwall from the remote configuration and keeps it
 * for whoever observes the store.
 */
import { makeAutoObservable } from 'mobx'
import type { ILogger } from '@/core/ILogger'
import type { RemoteConfiguration } from '@/core/remoteConfiguration'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import { Load } from './Load'

/** The countries that have a partner offerwall. */
export class ConfigStore {
  static readonly needs = ['GetConfigsUseCase', 'Logger'] as const

  partnerOfferWallCountries: string[] = []

  private readonly load = new Load()

  constructor(
    private readonly getConfigs: GetConfigsUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  getPartnerOfferWallCountriesConfig(): Promise<void> {
    // An answer without the field empties the list, while a failure is only logged and leaves the
    // earlier countries in place.
    return this.load.run<RemoteConfiguration>(
      () => this.getConfigs.call('partnerOfferWallCountries'),
      ({ partnerOfferWallCountries = [] }) => {
        this.partnerOfferWallCountries = partnerOfferWallCountries
      },
      error => this.logger.error('error in ConfigStore', error),
    )
  }
}
