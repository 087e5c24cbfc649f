/*
 * Gathers what the phone and the backend know of the user's play into a report for the model, and
 * keeps the recommendations that come back. logData() decides whether a report is due and which
 * time it covers, send() has getMLData() collect the parts and passes them on, and
 * getRecommendations() asks for games with a request that its caller has built. The age range, the
 * gender and the end of the last report outlive the app; the recommendations don't. Nothing may be
 * logged before those fields are restored, since the date decides where a report begins.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { catchError, defaultIfEmpty, firstValueFrom, type Observable, of, timeout } from 'rxjs'
import type { ILogger } from '@/core/ILogger'
import { persistFields } from '@/data/persistFields'
import type { MLUserData, OfferwallRecommendationRequest, OfferwallRecommendations } from '@/data/sources/MLDataSource'
import { AppVersionStatus, getAppVersionStatus } from '@/domain/rules/app/appVersionStatus'
import type { GetAllDeviceInfoUseCase } from '@/domain/usecases/device/GetAllDeviceInfoUseCase'
import type { GetAdjoeParamsUseCase } from '@/domain/usecases/offerwall/GetAdjoeParamsUseCase'
import type { GetOfferwallAppsUseCase } from '@/domain/usecases/offerwall/GetOfferwallAppsUseCase'
import type { GetOfferwallRecommendationsUserCase } from '@/domain/usecases/recommendations/GetOfferwallRecommendationsUserCase'
import type { SendUserDataUseCase } from '@/domain/usecases/recommendations/SendUserDataUseCase'
import type { GetUserProfileUseCase } from '@/domain/usecases/user/GetUserProfileUseCase'
import { Load } from '@/state/Load'
import { addYears } from '@/util/dates'
import type { GetUsageDataForAllUseCase } from '../domain/usecases/GetUsageDataForAllUseCase'
import type { GetUsageEventsForAllUseCase } from '../domain/usecases/GetUsageEventsForAllUseCase'

const HOUR = 60 * 60 * 1000
const EVENTS = {
  [AppVersionStatus.START]: 'app_start',
  [AppVersionStatus.UPDATE]: 'app_update',
  [AppVersionStatus.INSTALL]: 'app_install',
}

/** What the backend's model learns from to recommend games, and what it recommends. */
export class MLDataStore {
  /**
   * In the same order as the constructor's parameters; a change to one list needs the same change
   * in the other.
   */
  static readonly needs = [
    'GetAllDeviceInfoUseCase',
    'GetUserProfileUseCase',
    'GetUsageDataForAllUseCase',
    'GetUsageEventsForAllUseCase',
    'GetAdjoeParamsUseCase',
    'GetOfferwallAppsUseCase',
    'SendUserDataUseCase',
    'GetOfferwallRecommendationsUserCase',
    'Logger',
  ] as const

  /** "0-0" until the user has chosen one. */
  ageRange = '0-0'
  gender = 'male'
  /** Until when the backend knows what was played, in milliseconds since 1970; 0 for never. */
  lastLoggedDate = 0
  recommendations: OfferwallRecommendations['recommendations'] = []
  /** How long each source and each request may take, in milliseconds. */
  timeoutValue = 5000

  /**
   * Two loads, so that a report doesn't keep recommendations from being asked for. The other way
   * round it does: logData() gives up while either of them runs.
   */
  private readonly logRun = new Load()
  private readonly recommendationLoad = new Load()
  private readonly restored: Promise<void>

  constructor(
    private readonly getDeviceInfo: GetAllDeviceInfoUseCase,
    private readonly getProfile: GetUserProfileUseCase,
    private readonly getUsageData: GetUsageDataForAllUseCase,
    private readonly getUsageEvents: GetUsageEventsForAllUseCase,
    private readonly getAdjoeParams: GetAdjoeParamsUseCase,
    private readonly getOfferwallApps: GetOfferwallAppsUseCase,
    private readonly sendUserData: SendUserDataUseCase,
    private readonly getOfferwallRecommendations: GetOfferwallRecommendationsUserCase,
    private readonly logger: ILogger,
  ) {
    // The list is replaced as a whole and never changed in place, so watching the reference is
    // enough.
    makeAutoObservable(this, { recommendations: observableRef })
    this.restored = persistFields(this, 'mlDataStore', ['ageRange', 'gender', 'lastLoggedDate'], logger, 'MLDataStore')
  }

  get isLoading() {
    return this.logRun.isRunning || this.recommendationLoad.isRunning
  }

  setAgeRange(ageRange: string) {
    this.ageRange = ageRange
  }

  setGender(gender: string) {
    this.gender = gender
  }

  /** Fails only without the profile: whatever else doesn't answer in time is left empty. */
  async getMLData(start: Date, end = new Date()): Promise<Omit<MLUserData, 'appInstallEvent'>> {
    const deviceInfo = await this.ask(this.getDeviceInfo.call(), {})
    const profile = await firstValueFrom(this.getProfile.call())
    const games = await this.ask(this.getUsageData.call(start), [])
    const { result: offered } = await this.ask(this.getOfferwallApps.call(), { result: [] })
    const events = await this.ask(this.getUsageEvents.call({ start, end }), [])
    // A source that ends without a value gives undefined; the empty object stands for an error or
    // a timeout.
    const attributionParams = await this.ask(this.getAdjoeParams.call().pipe(defaultIfEmpty(undefined)), {})
    // Events of packages outside this set are dropped below. When the usage data fails, the set is
    // empty and the report has no events either.
    const played = new Set(games.map(({ packageName }) => packageName))
    return {
      deviceInfo,
      userProfile: { ...profile, ageRange: this.ageRange, gender: this.gender },
      installedGames: games.map(game => ({ ...game, icon: '', installTime: game.firstTimeStamp })),
      offeredGames: offered.map(({ packageName }) => packageName),
      usageEvents: events.filter(({ packageName }) => played.has(packageName)),
      attributionParams,
      dataLogDateRange: { start, end },
    }
  }

  /** Once an hour at most. Each run goes on where the last one ended, the first one goes back a year. */
  async logData(): Promise<void> {
    // Before this, lastLoggedDate could still be 0 from the initializer, and a later run would
    // pass for the first one.
    await this.restored
    // Taken once, as the end of this report and the start of the next: after a report at 12:00,
    // one at 13:00 covers exactly the hour between.
    const end = new Date()
    const isFirst = this.lastLoggedDate === 0
    // A full hour is enough, a millisecond less is not. Nothing is awaited between this check and
    // the start of the run, so two calls at the same time can't both get past it.
    if (this.isLoading || (!isFirst && end.getTime() - this.lastLoggedDate < HOUR)) return
    await this.logRun.run(
      () => this.send(isFirst ? addYears(end, -1) : new Date(this.lastLoggedDate), end),
      () => {
        // Also reached when the sending has failed, as send() catches that itself. A missing
        // profile does reject, so the date stays and the next run covers the same time.
        this.lastLoggedDate = end.getTime()
      },
      error => this.logger.error('Error in logData', error),
    )
  }

  /** Without an answer the recommendations stay as they were. */
  getRecommendations(request: OfferwallRecommendationRequest): Promise<void> {
    return this.recommendationLoad.run(
      () => this.getOfferwallRecommendations.call(request).pipe(timeout(this.timeoutValue)),
      answer => {
        // An empty answer keeps the old list too.
        if (answer) this.recommendations = answer.recommendations
      },
      error => this.logger.error('Failed to get ML recommendations', error),
    )
  }

  private async send(start: Date, end: Date) {
    const appInstallEvent = EVENTS[await getAppVersionStatus()]
    const data = await this.getMLData(start, end)
    const request = this.sendUserData.call({ ...data, appInstallEvent }).pipe(timeout(this.timeoutValue))
    // Caught here and not by the run, which therefore counts as done and moves the date.
    await firstValueFrom(request).catch(error => this.logger.error('Failed to send ML data', error))
  }

  private ask<T, S>(source: Observable<T>, standIn: S): Promise<T | S> {
    const answer = source.pipe(
      timeout({ first: this.timeoutValue }),
      catchError(() => of(standIn)),
    )
    // The default is for a source that ends without a value, on which firstValueFrom would
    // otherwise reject.
    return firstValueFrom(answer, { defaultValue: standIn })
  }
}
