/*
 * Loads the settings for playtime and onboarding and keeps them as observable fields. A call of
 * the use case goes through a shared runner, which also tells whether a load is running. An answer
 * overwrites all the fields together, while a failure is logged and leaves them as they were.
 */
import { makeAutoObservable } from 'mobx'
import type { ILogger } from '@/core/ILogger'
import type { GetConfigsUseCase } from '@/domain/usecases/configuration/GetConfigsUseCase'
import { Load } from '@/state/Load'

/** What the backend sets for playtime and onboarding. Zero and empty until it has answered. */
export class VXConfigStore {
  static readonly needs = ['GetConfigsUseCase', 'Logger'] as const

  coinsPerMinute = 0
  maxCoinsPerDay = 0
  welcomeBonus = 0
  welcomeBonusCurrency = ''
  /** Also turns on the question for age and gender. */
  shouldLogMlData = false

  private readonly load = new Load()

  constructor(
    private readonly getConfigs: GetConfigsUseCase,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this)
  }

  get isLoading() {
    return this.load.isRunning
  }

  loadConfigs(): Promise<void> {
    return this.load.run(
      () =>
        this.getConfigs.call(
          'quorvanePlaytimeCapCoinPerMinute',
          'quorvanePlaytimeCapMaxCoinsPerDay',
          'welcomeBonus',
          'shouldLogMlData',
        ),
      configs => {
        // A setting that is missing from a later answer goes back to its default instead of
        // keeping the older value. A zero or false that was sent passes through unchanged.
        this.coinsPerMinute = configs.quorvanePlaytimeCapCoinPerMinute ?? 0
        this.maxCoinsPerDay = configs.quorvanePlaytimeCapMaxCoinsPerDay ?? 0
        this.welcomeBonus = configs.welcomeBonus?.amount ?? 0
        this.welcomeBonusCurrency = configs.welcomeBonus?.currency ?? ''
        this.shouldLogMlData = configs.shouldLogMlData ?? false
      },
      error => this.logger.error('Failed to load configs for vantrel', error),
    )
  }
}
