/*
 * Takes the app through its launch: it signs the user in, introduces them to the outside services,
 * loads what the first page needs and then sets `isInitialized`, from which the launch state
 * follows. `init` guards the sequence in `start`, which passes the uuid and the advertising id on
 * from step to step. Steps wrapped in `attempt` may fail without consequence, while other awaited
 * failures end in `giveUp`. A user whom the backend knows but gives no token for takes the short
 * way through `startWithoutToken`. What the first page can do without is requested after
 * `isInitialized` is set.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { firstValueFrom, from, type ObservableInput } from 'rxjs'
import { NetworkErrorCodeMapping } from '@/core/backendErrorCodes'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { hasBackendCode } from '@/core/RxAxiosProviderException'
import { settings } from '@/core/settings'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { extractUuidFromToken } from '@/data/api/tokens'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import type { GetAdvertisingIdUseCase } from '@/domain/usecases/attribution/GetAdvertisingIdUseCase'
import type { InitAttributionUseCase } from '@/domain/usecases/attribution/InitAttributionUseCase'
import type { SendAdjoeTestGroupToKestravaUseCase } from '@/domain/usecases/attribution/SendAdjoeTestGroupToKestravaUseCase'
import type { SetAttributionCustomUserIdUseCase } from '@/domain/usecases/attribution/SetAttributionCustomUserIdUseCase'
import type { AuthenticationUseCase } from '@/domain/usecases/authentication/AuthenticationUseCase'
import type { GenerateUuidUseCase } from '@/domain/usecases/device/GenerateUuidUseCase'
import type { InitAppsFlyerUseCase } from '@/domain/usecases/marketing/InitAppsFlyerUseCase'
import type { InitPushWooshUseCase } from '@/domain/usecases/marketing/InitPushWooshUseCase'
import type { SetFacebookUserIdUseCase } from '@/domain/usecases/marketing/SetFacebookUserIdUseCase'
import type { IsTosAcceptedUseCase } from '@/domain/usecases/offerwall/IsTosAcceptedUseCase'
import type { InitializePayoutCacheUseCase } from '@/domain/usecases/payout/InitializePayoutCacheUseCase'
import { platform } from '@/platform/platform'
import { afterDrawing } from '@/util/afterDrawing'
import { closeTheApp } from '@/util/closeTheApp'
import type { ClickOfferStore } from './ClickOfferStore'
import { configureCrashlytics } from './configureCrashlytics'
import type { FeatureFlagStore } from './FeatureFlagStore'
import type { OfferwallStore } from './OfferwallStore'
import type { OnboardingStore } from './OnboardingStore'
import type { PayoutLockerStore } from './PayoutLockerStore'
import type { WalletStore } from './WalletStore'

/**
 * Derived from `isInitialized` and `isTosAccepted` on each request, never stored, so it can't
 * disagree with them.
 */
export enum SplashLaunchState {
  INITIALIZING = 'initializing',
  NEEDS_TOS = 'needs_tos',
  READY = 'ready',
}

/** Brings the app from its start to a signed-in user whom all services know. */
export class SplashStore {
  /**
   * The names stand in the order of the constructor's parameters; a new dependency has to go to
   * the same place in both lists.
   */
  static readonly needs = [
    'InitAttributionUseCase',
    'GetAdvertisingIdUseCase',
    'AuthenticationUseCase',
    'IsTosAcceptedUseCase',
    'GenerateUuidUseCase',
    'WalletStore',
    'ClickOfferStore',
    'OfferwallStore',
    'LocalStorageStore',
    'InitAppsFlyerUseCase',
    'SetAttributionCustomUserIdUseCase',
    'FeatureFlagStore',
    'PayoutLockerStore',
    'SendAdjoeTestGroupToKestravaUseCase',
    'OnboardingStore',
    'InitializePayoutCacheUseCase',
    'Logger',
    'SetFacebookUserIdUseCase',
    'InitPushWooshUseCase',
  ] as const

  isInitialized = false
  isUserLoggedInAlready = false

  /**
   * The start's own finding; accepting the terms later changes the offerwall store and not this
   * field.
   */
  private wasTosAccepted = false
  /**
   * Kept after a successful start too, so that later calls get the finished promise. Only `giveUp`
   * clears it.
   */
  private running: Promise<void> | undefined

  constructor(
    private readonly initAttribution: InitAttributionUseCase,
    private readonly getAdvertisingId: GetAdvertisingIdUseCase,
    private readonly authenticate: AuthenticationUseCase,
    private readonly askIfTosAccepted: IsTosAcceptedUseCase,
    private readonly generateUuid: GenerateUuidUseCase,
    private readonly wallet: WalletStore,
    private readonly clickOffers: ClickOfferStore,
    private readonly offerwall: OfferwallStore,
    private readonly storage: LocalStorageStore,
    private readonly initAppsFlyer: InitAppsFlyerUseCase,
    private readonly setAttributionUser: SetAttributionCustomUserIdUseCase,
    private readonly featureFlags: FeatureFlagStore,
    private readonly payoutLocker: PayoutLockerStore,
    private readonly sendTestGroup: SendAdjoeTestGroupToKestravaUseCase,
    private readonly onboarding: OnboardingStore,
    private readonly payoutCache: InitializePayoutCacheUseCase,
    private readonly logger: ILogger,
    private readonly setFacebookUser: SetFacebookUserIdUseCase,
    private readonly initPush: InitPushWooshUseCase,
  ) {
    // Fields become observable and getters computed. Code that runs after an `await` is outside
    // any action, hence the `runInAction` around later changes.
    makeAutoObservable(this)
  }

  /** As the start found it, or as the user has answered since: the app may open again before its process ends. */
  get isTosAccepted(): boolean {
    return this.wasTosAccepted || this.offerwall.isTosAccepted
  }

  /** Runs once, however many call it. Never fails: an app that can't start says so and closes. */
  init(): Promise<void> {
    // `start` is async, so even an error on its first line arrives here as a rejection, after
    // `running` has been assigned. `giveUp` can therefore clear the field without the assignment
    // undoing it, and since it returns normally the promise resolves.
    this.running ??= this.start().catch(error => this.giveUp('Error initializing SDKs', error))
    return this.running
  }

  getLaunchState(): SplashLaunchState {
    // Comes first, since before the end of the start a false `isTosAccepted` may just mean that
    // nobody has asked yet.
    if (!this.isInitialized) return SplashLaunchState.INITIALIZING
    return this.isTosAccepted ? SplashLaunchState.READY : SplashLaunchState.NEEDS_TOS
  }

  /**
   * A failed question counts as not accepted: the user sees the terms once more, and the start
   * goes on.
   */
  async loadTosAcceptedSafely(): Promise<void> {
    let isAccepted = false
    try {
      isAccepted = await firstValueFrom(this.askIfTosAccepted.call())
    } catch (error) {
      this.logger.error('Failed to load ToS accepted status during init', error)
    }
    runInAction(() => {
      this.wasTosAccepted = isAccepted
    })
  }

  /** Notes which experiment the app has taken up; the native side names it. */
  async handleExperimentVariant(): Promise<void> {
    try {
      const experiment = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.EXPERIMENT_ID, '')
      const submitted = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.SUBMITTED_EXPERIMENT_ID, '')
      // With "b" taken up and "a" noted, "b" is saved; the next start finds both equal and writes
      // nothing.
      if (!experiment || experiment === submitted) return
      await this.storage.saveValue(AsyncStorageKeys.SUBMITTED_EXPERIMENT_ID, experiment)
    } catch (error) {
      this.logger.error('Error handling experiment variant', error)
    }
  }

  private async start() {
    // Checked before any service or request; the error goes to the `catch` in `init`, which closes
    // the app.
    if (!settings.MARKETING_SDK_API_TOKEN) throw new Error('This build has no token for the attribution service')
    await this.attempt('Could not start the attribution service', () => this.initAttribution.call())
    const advertisingId = await this.attempt('Could not read the advertising id', () => this.getAdvertisingId.call())
    // When the id could not be read, nothing is written, and one stored earlier stays.
    if (advertisingId) await this.storage.saveValue(AsyncStorageKeys.ADVERTISING_ID, advertisingId)
    // Only for the log lines; the services get the real value or undefined.
    const adId = advertisingId || 'not available'
    // Before it is told anything. The phone registers for messages once its user is known.
    const { PUSHWOOSH_APP_ID: appId, FIREBASE_SENDER_ID: projectNumber } = settings
    // Not awaited, yet the call itself is made at once and so precedes `setTags` in `introduce`. A
    // later failure is caught inside `attempt` and leaves no unhandled rejection.
    this.attempt('Could not start the push service', () => this.initPush.call({ appId, projectNumber }))

    // Offered with the sign-in. After a normal answer the uuid inside the token is what counts;
    // without a token this one is used.
    const newUuid = await firstValueFrom(this.generateUuid.call())
    const request = { isAnon: true, customUUID: newUuid, email: '', password: '' }
    // Turns a rejection into a value, so the check below can tell the failures apart without a
    // `try` around the rest.
    const user = await firstValueFrom(this.authenticate.call(request)).catch(error => ({ error }))
    if ('error' in user) {
      // Any other failure ends the start here, with `isInitialized` still false and no user id
      // written.
      if (!hasBackendCode(user.error, NetworkErrorCodeMapping.USER_ALREADY_EXISTS))
        return this.giveUp('Unhandled auth error while initializing SDKs', user.error)
      this.logger.info('User already exists and needs to login', { uuid: newUuid, adId })
      return this.startWithoutToken(newUuid)
    }
    const uuid = extractUuidFromToken(user.accessToken)
    if (!uuid) return this.giveUp('Unable to extract uuid from token')
    this.logger.info('User is authenticated', { uuid, adId })
    // Comes before the first page is prepared, so the feature flags have been loaded or have
    // failed by the time the page shows.
    await this.introduce(uuid, advertisingId)
    await this.prepareFor(uuid, user.isUserAlreadyLoggedIn)
    // From here on `getLaunchState` stops answering `INITIALIZING`. The promise of `init` ends
    // later, after the remaining steps, so the two moments are not the same.
    runInAction(() => {
      this.isInitialized = true
    })
    await afterDrawing()
    this.loadTheRest()
    await this.attempt('Could not send the adjoe test group to Kestrava', () => this.sendTestGroup.call())
  }

  /**
   * Skips the user id, the feature flags and the later loads. Setting `wasTosAccepted` leads
   * straight to `READY`, without asking the backend about the terms. A failure of the payout cache
   * is not caught here and closes the app.
   */
  private async startWithoutToken(uuid: string) {
    await this.introduceToAppsFlyer(uuid)
    await this.payoutCache.execute()
    runInAction(() => {
      this.isUserLoggedInAlready = false
      this.wasTosAccepted = true
      this.isInitialized = true
    })
  }

  /** Tells the outside services who the user is. */
  private async introduce(uuid: string, advertisingId?: string) {
    // The tags are sent without waiting; the three steps below run one after another, each going
    // on when the one before has failed.
    this.attempt('Could not set push tags', () => platform.pushwoosh.setTags({ uuid }))
    await this.attempt('failed to set facebook user id', () => this.setFacebookUser.call(uuid))
    await this.attempt('Could not tell Kestrava the user', () => this.setAttributionUser.call(uuid))
    await this.attempt('Could not load the feature flags', () => this.featureFlags.init(uuid, advertisingId))
  }

  private introduceToAppsFlyer(uuid: string) {
    return this.attempt('Could not tell AppsFlyer the user', () => this.initAppsFlyer.call(uuid))
  }

  /** Only what the first page needs to know. */
  private async prepareFor(uuid: string, isLoggedInAlready: boolean) {
    // Set before the first `await`, as `loadTheRest` later decides by it what to request.
    runInAction(() => {
      this.isUserLoggedInAlready = isLoggedInAlready
    })
    const bundleVersion = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.BUNDLE_VERSION, '')
    if (bundleVersion) {
      await this.attempt('Could not set up the crash reporter', () => configureCrashlytics(uuid, bundleVersion))
    }
    // Not wrapped in `attempt`: if the id can't be stored, the start gives up.
    await this.storage.saveValue(AsyncStorageKeys.USER_ID, uuid)
    // Restores the account of somebody who comes back to it, before anything else is asked of it.
    if (!isLoggedInAlready) await this.onboarding.init()
    // These don't depend on each other and run side by side. The first two handle their own
    // failures; a rejection of either of the others ends the start.
    await Promise.all([
      this.introduceToAppsFlyer(uuid),
      this.loadTosAcceptedSafely(),
      this.offerwall.getAdjoeTestGroup(),
      this.payoutCache.execute(),
    ])
  }

  /** Draws itself in when it comes. */
  private loadTheRest() {
    // For a user who was signed in already, onboarding runs here in the background; for others
    // `prepareFor` has already awaited it, so it runs once per start either way.
    if (this.isUserLoggedInAlready) {
      this.onboarding.init()
      this.wallet.getAffiliateAndWelcomeBonusConfig()
      this.clickOffers.loadClickOffers()
    }
    this.payoutLocker.refresh()
    this.offerwall.enablePushwoosh()
    this.handleExperimentVariant()
  }

  /** A step that the app can do without: an outside service that fails keeps nobody from starting. */
  private async attempt<T>(failureText: string, step: () => ObservableInput<T>): Promise<T | undefined> {
    // The step is called inside the `try`, so an error thrown at once is caught like a rejection,
    // and `return await` keeps the rejection in here. Promises and observables both fit. Only the
    // first value is taken; an observable that ends without one counts as a failure.
    try {
      return await firstValueFrom(from(step()))
    } catch (error) {
      this.logger.error(failureText, error)
      return undefined
    }
  }

  /** The user may open the app again: the next start begins anew. */
  private giveUp(message: string, error?: unknown) {
    // Cleared so that the next `init` runs `start` again instead of returning this finished
    // promise.
    this.running = undefined
    this.logger.error(message, error)
    platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
    closeTheApp()
  }
}
