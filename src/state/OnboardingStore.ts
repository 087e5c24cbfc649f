/*
 * Takes a new user through the steps before the games and chooses the screen that follows each.
 * Accepting the terms claims the welcome bonus, then leads to age and gender for some brands,
 * otherwise to the usage access check, which ends at home or at the permission screen. `init` has
 * to finish before that, because `welcomeBonusResponse` decides whether someone counts as
 * returning and skips these steps. Accepting and registering run inside `orSayThatItFailed`, which
 * turns an error into a toast; failures elsewhere are only logged.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom, type Observable } from 'rxjs'
import { NetworkErrorCodeMapping } from '@/core/backendErrorCodes'
import { RegistrationType } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { hasBackendCode } from '@/core/RxAxiosProviderException'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { registerUser } from '@/data/api/older/accountCalls'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import { persistFields } from '@/data/persistFields'
import type { CheckIfUsagePermissionHasChangedUseCase } from '@/domain/usecases/consent/CheckIfUsagePermissionHasChangedUseCase'
import type { DeclineToSUseCase } from '@/domain/usecases/consent/DeclineToSUseCase'
import type { ShowConsentWithdrawalFormUseCase } from '@/domain/usecases/consent/ShowConsentWithdrawalFormUseCase'
import type { ShowPrivacyPolicyUseCase } from '@/domain/usecases/consent/ShowPrivacyPolicyUseCase'
import type { UserAcceptedUsagePermissionUseCase } from '@/domain/usecases/consent/UserAcceptedUsagePermissionUseCase'
import type { UserDeclinedUsagePermissionUseCase } from '@/domain/usecases/consent/UserDeclinedUsagePermissionUseCase'
import type { SetTagsPushWooshUseCase } from '@/domain/usecases/marketing/SetTagsPushWooshUseCase'
import type { AcceptTosUseCase } from '@/domain/usecases/offerwall/AcceptTosUseCase'
import type { IsTosAcceptedUseCase } from '@/domain/usecases/offerwall/IsTosAcceptedUseCase'
import type { UsagePermissionAcceptedUseCase } from '@/domain/usecases/offerwall/UsagePermissionAcceptedUseCase'
import type { GetWelcomeBonusUseCase } from '@/domain/usecases/rewards/GetWelcomeBonusUseCase'
import type { RequestWelcomeBonusUseCase } from '@/domain/usecases/rewards/RequestWelcomeBonusUseCase'
import type { PushTags } from '@/platform/marketing'
import { platform } from '@/platform/platform'
import { calculateAgeToISODate } from '@/util/account/age'
import { isBrackwick, isDunnock, isSorrelby } from '@/util/brand'
import { ScreenNames } from '@/util/navigation/ScreenNames'
import { logErrors } from '@/util/streams'
import type { LoggingStore } from './LoggingStore'

/** What the store needs of the calling screen's navigation. */
export interface OnboardingNavigation {
  navigate(route: string): void
  reset(state: { index: number; routes: { name: string; params?: object }[] }): void
}

/**
 * Taken from what the use case emits, so it follows any change made there.
 */
type WelcomeBonus = ReturnType<GetWelcomeBonusUseCase['call']> extends Observable<infer T> ? T : never

/** Leads a new user from the terms over age, gender and usage access to the games, where a brand asks for them. */
export class OnboardingStore {
  /**
   * In the same order as the constructor's parameters; a dependency added or moved in one list has
   * to be added or moved in the other.
   */
  static readonly needs = [
    'LoggingStore',
    'GetWelcomeBonusUseCase',
    'RequestWelcomeBonusUseCase',
    'UsagePermissionAcceptedUseCase',
    'LocalStorageStore',
    'ShowPrivacyPolicyUseCase',
    'ShowConsentWithdrawalFormUseCase',
    'AcceptTosUseCase',
    'DeclineToSUseCase',
    'IsTosAcceptedUseCase',
    'UserDeclinedUsagePermissionUseCase',
    'UserAcceptedUsagePermissionUseCase',
    'CheckIfUsagePermissionHasChangedUseCase',
    'Logger',
    'SetTagsPushWooshUseCase',
  ] as const

  /** As start-up read it. */
  welcomeBonusResponse: WelcomeBonus | null = null

  constructor(
    private readonly loggingStore: LoggingStore,
    private readonly getWelcomeBonus: GetWelcomeBonusUseCase,
    private readonly requestWelcomeBonus: RequestWelcomeBonusUseCase,
    private readonly usagePermissionAccepted: UsagePermissionAcceptedUseCase,
    private readonly storage: LocalStorageStore,
    private readonly showPrivacyPolicy: ShowPrivacyPolicyUseCase,
    private readonly showConsentWithdrawalForm: ShowConsentWithdrawalFormUseCase,
    private readonly acceptTos: AcceptTosUseCase,
    private readonly declineTos: DeclineToSUseCase,
    private readonly isTosAccepted: IsTosAcceptedUseCase,
    private readonly userDeclinedUsagePermission: UserDeclinedUsagePermissionUseCase,
    private readonly userAcceptedUsagePermission: UserAcceptedUsagePermissionUseCase,
    private readonly checkUsagePermission: CheckIfUsagePermissionHasChangedUseCase,
    private readonly logger: ILogger,
    private readonly setTags: SetTagsPushWooshUseCase,
  ) {
    // Only replacing the whole response is observed, not a change inside it, so a new answer has
    // to be assigned as a new object.
    makeAutoObservable(this, { welcomeBonusResponse: observableRef })
    persistFields<OnboardingStore>(this, 'onboardingStore', [], logger)
  }

  /**
   * False also while no answer has come or when reading it failed. Such a user takes the long way,
   * and `takeWelcomeBonus` copes if the backend has already given the bonus.
   */
  get hasReceivedWelcomeBonus(): boolean {
    return this.welcomeBonusResponse?.welcomeBonusReceived ?? false
  }

  get getWelcomeBonusAmount(): number {
    return this.welcomeBonusResponse?.value?.amount ?? 0
  }

  async init(): Promise<void> {
    await this.fetchWelcomeBonus()
  }

  /**
   * An error counts as not accepted, and so does a stream that ends without a value, since
   * `firstValueFrom` rejects then.
   */
  async hasToSAccepted(): Promise<boolean> {
    try {
      return await firstValueFrom(this.isTosAccepted.call())
    } catch (error) {
      this.logger.error('failed to check if ToS is accepted', error)
      return false
    }
  }

  async onToSScreenShown(): Promise<void> {
    this.loggingStore.logToSShown()
    this.loggingStore.logOnboardingStarted()
    // The amount is read at this moment: if `init` hasn't finished, the tag says 0.
    this.tag({ registration_status: false, welcome_bonus: this.getWelcomeBonusAmount })
  }

  async onUserClickedAcceptTermsOfService(navigation: OnboardingNavigation): Promise<void> {
    await this.orSayThatItFailed('failed to accept terms of service', async () => {
      // Comes first and is awaited, so no bonus is claimed for terms that could not be accepted.
      await firstValueFrom(this.acceptTos.call())
      if (this.hasReceivedWelcomeBonus) return this.navigateToHomeScreen(navigation)
      // Claiming doesn't touch `welcomeBonusResponse`. `hasReceivedWelcomeBonus` therefore stays
      // false for the rest of this run, and going home below writes no marks to storage.
      await this.takeWelcomeBonus()
      if (this.clientNeedsAgeAndGender()) return navigation.navigate(ScreenNames.AGE_AND_GENDER)
      await this.goOnToUsagePermission(navigation)
    })
  }

  onUserClickedDeclineTermsOfService() {
    this.declineTos.call().pipe(logErrors('failed to decline ToS')).subscribe()
  }

  /**
   * Leads nowhere by itself; the way on is chosen in `onUserReturnedFromUsagePermissionScreen`.
   */
  onUserClickedAcceptUsagePermission() {
    this.userAcceptedUsagePermission.call().pipe(logErrors('accept usage permission use case failed')).subscribe()
  }

  /**
   * The screen changes when the use case emits, not at the press. Unlike the other ways home this
   * one navigates and doesn't reset the history.
   */
  onUserClickedDeclineUsagePermission(navigation: OnboardingNavigation) {
    this.userDeclinedUsagePermission
      .call()
      .pipe(logErrors('decline usage permission use case failed'))
      .subscribe(() => navigation.navigate(ScreenNames.DRAWER_STACK))
  }

  /**
   * Asks for the permission anew, because the user may have granted or refused it on that screen
   * whatever was pressed before.
   */
  onUserReturnedFromUsagePermissionScreen(navigation: OnboardingNavigation) {
    this.usagePermissionAccepted
      .call()
      .pipe(logErrors('failed to check usage permission after returning from permissions screen'))
      .subscribe(isGranted =>
        isGranted ? this.onUserGrantedUsagePermission(navigation) : this.onUserDidNotGrantUsagePermission(navigation),
      )
  }

  /**
   * Goes past `navigateToHomeScreen`, so the storage marks for a bonus already received are not
   * written on this way.
   */
  onUserGrantedUsagePermission(navigation: OnboardingNavigation) {
    resetToHomeScreen(navigation)
  }

  /** The games can be seen without it. */
  onUserDidNotGrantUsagePermission(navigation: OnboardingNavigation) {
    resetToHomeScreen(navigation)
  }

  onShowPrivacyPolicy() {
    this.showPrivacyPolicy.call().pipe(logErrors('failed to show privacy policy')).subscribe()
  }

  onShowConsentWithdrawalForm() {
    this.showConsentWithdrawalForm.call().pipe(logErrors('failed to show consent withdrawal form')).subscribe()
  }

  /** Resolves once it is safe to ask for the permission elsewhere: each answer overwrites the one compared here. */
  async checkIfUsagePermissionHasChanged(): Promise<void> {
    // An error is logged and the promise still resolves, so that whoever waits for this check
    // isn't held up by its failure.
    try {
      await firstValueFrom(this.checkUsagePermission.call())
    } catch (error) {
      this.logger.error('failed to check if the usage permission has changed', error)
    }
  }

  async onAgeAndGenderSubmitted(navigation: OnboardingNavigation, ageRange: string, gender: string): Promise<void> {
    await this.orSayThatItFailed('Could not register user with age and gender', async () => {
      // Awaited before the event and the tag, so both go out only for a registration that went
      // through. If the permission check further down fails, the user sees the toast and the next
      // press registers again.
      await registerUser('', gender, calculateAgeToISODate(this.ageRangeToAge(ageRange)))
      this.loggingStore.logRegistrationFinish()
      this.tag({ registration_status: true })
      await this.goOnToUsagePermission(navigation)
    })
  }

  /** Never fails. */
  async fetchWelcomeBonus(): Promise<void> {
    try {
      const answer = await firstValueFrom(this.getWelcomeBonus.call())
      // After an `await` the code no longer runs inside the method's own action, so the change
      // needs one of its own. On an error the earlier answer stays.
      runInAction(() => {
        this.welcomeBonusResponse = answer
      })
    } catch (error) {
      this.logger.error('Could not get welcome bonus', error)
    }
  }

  /** The middle of a range such as "18-24"; "55+" is 55. */
  ageRangeToAge(ageRange: string): number {
    // "18-24" gives (18 + 24) / 2 = 21, and "25-34" gives 29.5, rounded down to 29. "55+" has a
    // single part, so `to` takes the value of `from`. Text without a number gives NaN, which the
    // default doesn't replace.
    const [from, to = from] = ageRange
      .replace('+', '')
      .split('-')
      .map(age => Number.parseInt(age, 10))
    return Math.floor((from + to) / 2)
  }

  /**
   * Someone whose bonus was already there at start-up is a returning user, so the marks for login
   * and bonus dialog are set before leaving. The writes are not awaited.
   */
  navigateToHomeScreen(navigation: OnboardingNavigation) {
    if (this.hasReceivedWelcomeBonus) {
      this.storage.setLocalStorageValue(AsyncStorageKeys.WAS_START_BONUS_DIALOG_SHOWN, true)
      this.storage.setLocalStorageValue(AsyncStorageKeys.LOGGED_IN, true)
      this.storage.setLocalStorageValue(AsyncStorageKeys.LOGIN_METHOD, RegistrationType.ANONYMOUS)
    }
    resetToHomeScreen(navigation)
  }

  /**
   * Where this is true, accepting the terms stops at the age screen, and the usage check waits for
   * `onAgeAndGenderSubmitted`.
   */
  clientNeedsAgeAndGender(): boolean {
    return isDunnock || isSorrelby || isBrackwick
  }

  /**
   * Only the code for a bonus already received is passed over; other errors go on to
   * `orSayThatItFailed`. Example: the bonus is claimed, then the permission check fails. At the
   * next press the claim is refused with that code, and without this the user could never get
   * further.
   */
  private async takeWelcomeBonus() {
    try {
      await firstValueFrom(this.requestWelcomeBonus.call())
    } catch (error) {
      // The user has been here before, and something after this step failed.
      if (!hasBackendCode(error, NetworkErrorCodeMapping.WELCOME_BONUS_RECEIVED)) throw error
    }
  }

  /**
   * Doesn't catch errors itself, so it has to be called inside `orSayThatItFailed`, as both
   * callers do.
   */
  private async goOnToUsagePermission(navigation: OnboardingNavigation) {
    if (await firstValueFrom(this.usagePermissionAccepted.call())) this.navigateToHomeScreen(navigation)
    else navigation.navigate(ScreenNames.REGISTER_USAGE_PERMISSION)
  }

  /** The user stays on the screen and can try again. */
  private async orSayThatItFailed(message: string, step: () => Promise<void>) {
    try {
      // Without `await` a rejected step would slip past the `catch`. The steps change the screen
      // as their last act, so a failure before that leaves the user where they were.
      await step()
    } catch (error) {
      this.logger.error(message, error)
      platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
    }
  }

  /**
   * Runs in the background: a tag that can't be set must not hold up onboarding.
   */
  private tag(tags: PushTags) {
    this.setTags.call({ tags }).pipe(logErrors('failed to set push tags')).subscribe()
  }
}

/**
 * Resets instead of navigating: home becomes the only route in the history, so going back can't
 * lead into onboarding again.
 */
function resetToHomeScreen(navigation: OnboardingNavigation) {
  const home = { name: ScreenNames.DRAWER_STACK, params: { screen: ScreenNames.GAMES_STACK } }
  navigation.reset({ index: 0, routes: [home] })
}
