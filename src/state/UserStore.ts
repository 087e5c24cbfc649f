import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom, type Observable, retry } from 'rxjs'
import { BACKEND_ERROR_CODES } from '@/core/backendErrorCodes'
import { type EmailVerificationStatus, FraudStatus } from '@/core/backendRecords'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { hasBackendCode, RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { secondsToLive } from '@/data/api/tokens'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import { forgetStores, persistFields } from '@/data/persistFields'
import { showFraudDialog } from '@/data/showFraudDialog'
import { adjoeHelper } from '@/data/sources/adjoeHelper'
import type { ProfileEdit, UserProfile } from '@/data/sources/UserDataSource'
import type { UserData } from '@/data/UserData'
import type { CheckEmailVerificationStatusUseCase } from '@/domain/usecases/authentication/CheckEmailVerificationStatusUseCase'
import type { GetAccessTokenUseCase } from '@/domain/usecases/authentication/GetAccessTokenUseCase'
import type { SendProfileToAdjoeUseCase } from '@/domain/usecases/offerwall/SendProfileToAdjoeUseCase'
import type { AnonymizeUserUseCase } from '@/domain/usecases/user/AnonymizeUserUseCase'
import type { EditUserProfileUseCase } from '@/domain/usecases/user/EditUserProfileUseCase'
import type { GetUserProfileUseCase } from '@/domain/usecases/user/GetUserProfileUseCase'
import type { SetPromoMailForUserUseCase } from '@/domain/usecases/user/SetPromoMailForUserUseCase'
import type { UnAnonymizeUserUseCase } from '@/domain/usecases/user/UnAnonymizeUserUseCase'
import { platform } from '@/platform/platform'
import { OFFERWALL_TYPES, shouldReceiveThirdPartyOfferWalls } from '@/util/account/offerwalls'
import { closeTheApp } from '@/util/closeTheApp'
import { RequestStatus } from '@/util/requestStatus'
import { Load } from './Load'

/** An access token with less to live, in seconds, doesn't last for the login page of a payout provider. */
const EXPIRY_MARGIN = 180

/** The signed-in user, as the backend knows them. */
export class UserStore {
  static readonly needs = [
    'GetUserProfileUseCase',
    'EditUserProfileUseCase',
    'SetPromoMailForUserUseCase',
    'CheckEmailVerificationStatusUseCase',
    'GetAccessTokenUseCase',
    'LocalStorageStore',
    'SendProfileToAdjoeUseCase',
    'AnonymizeUserUseCase',
    'UnAnonymizeUserUseCase',
    'Logger',
    'UserData',
  ] as const

  user: UserProfile | null = null
  loading = false
  /** Null until it is known. */
  isEmailVerified: boolean | null = null
  /** As stored: "Bearer " and the token. */
  accessToken = ''
  isAuthTokenExpiring = false
  userGrantUsagePermission: boolean | undefined = undefined
  registrationRequired = true
  /** Of the campaign that brought the user. */
  userPromotion = ''
  timeZone = ''
  editProfileRequestResult = RequestStatus.NONE

  private edits = 0
  private readonly emailCheck = new Load()

  constructor(
    private readonly getProfile: GetUserProfileUseCase,
    private readonly editProfile: EditUserProfileUseCase,
    private readonly setPromoMail: SetPromoMailForUserUseCase,
    private readonly checkEmailVerification: CheckEmailVerificationStatusUseCase,
    private readonly getAccessToken: GetAccessTokenUseCase,
    private readonly storage: LocalStorageStore,
    private readonly sendProfile: SendProfileToAdjoeUseCase,
    private readonly anonymize: AnonymizeUserUseCase,
    private readonly unAnonymize: UnAnonymizeUserUseCase,
    private readonly logger: ILogger,
    private readonly userData: UserData,
  ) {
    makeAutoObservable(this, { user: observableRef })
    persistFields(this, 'userStore', ['isEmailVerified'], logger)
  }

  get isCheckingEmailVerification() {
    return this.emailCheck.isRunning
  }
  get hasEmailVerificationCheckFailed() {
    return this.emailCheck.hasFailed
  }
  get isGenderSet(): boolean {
    return Boolean(this.user?.gender) && String(this.user?.gender) !== 'unknown'
  }
  get isBirthdaySet(): boolean {
    return Boolean(this.user?.birthDate)
  }
  get countryIsoCode(): string {
    return this.user?.countryIso ?? ''
  }
  get registrationType() {
    return this.user?.registrationType
  }
  get hasAvailableOfferWalls(): boolean {
    return Boolean(this.user?.offerwalls?.length)
  }
  /** The games are the app's heart: they show unless the backend says otherwise. */
  get shouldReceiveAdjoeOfferWall(): boolean {
    if (!this.user?.offerwalls) return true
    return this.hasOfferwall(OFFERWALL_TYPES.ADJOE_PLAYTIME) || this.hasOfferwall(OFFERWALL_TYPES.ADJOE_ADVANCE)
  }
  get shouldReceiveFyberOfferWall(): boolean {
    return this.hasOfferwall(OFFERWALL_TYPES.FYBER)
  }
  get shouldReceiveTapjoyOfferWall(): boolean {
    return this.hasOfferwall(OFFERWALL_TYPES.TAPJOY)
  }
  get shouldReceiveThirdPartyOfferwalls(): boolean {
    return shouldReceiveThirdPartyOfferWalls(this.user)
  }

  hasUserEmail(): boolean {
    return Boolean(this.user?.email?.trim())
  }

  isUserFraud(): boolean {
    return (this.user?.fraudStatus ?? FraudStatus.NONE) >= FraudStatus.RESTRICTED
  }

  setUserPromotion(promotion: string) {
    this.userPromotion = promotion
  }

  /** Keeps the last profile when there is no new one. */
  async requestUserProfile(): Promise<void> {
    try {
      await this.takeUser(this.getProfile.call())
    } catch (error) {
      if (isRefusal(error)) this.showFraudMessage()
      this.logger.error('Error in getUserProfile inner:', error)
    }
  }

  async loadUserData(): Promise<void> {
    this.loading = true
    try {
      await this.requestUserProfile()
      await this.keepFraudStatus()
    } catch (error) {
      this.logger.error('Could not load user data in UserStore', error)
    }
    runInAction(() => {
      this.loading = false
    })
  }

  /** A failed check says nothing about the address, nor does one that was asked for before the user gave another. */
  requestEmailVerificationStatus(): Promise<void> {
    const { edits } = this
    return this.emailCheck.run<EmailVerificationStatus>(
      () => this.checkEmailVerification.call(),
      ({ verified }) => {
        if (edits === this.edits) this.isEmailVerified = verified
      },
      error => this.logger.error('Error in isUserEmailVerified:', error),
    )
  }

  /** Also sends the verification mail again. Nothing comes back when it fails. */
  async setPromoMailForUser(mail: string): Promise<unknown> {
    try {
      return await firstValueFrom(this.setPromoMail.call({ mail }))
    } catch (error) {
      this.logger.error('Error in setPromoMailForUser:', error)
      tellOfFailure(error)
      return undefined
    }
  }

  /** Fields that aren't named stay as they are. Resolves with whether the others were saved. */
  async editUserProfile(edit: Omit<ProfileEdit, 'inviteLink' | 'timeZone'>): Promise<boolean> {
    if (this.editProfileRequestResult === RequestStatus.LOADING) return false
    this.editProfileRequestResult = RequestStatus.LOADING
    try {
      const user = await firstValueFrom(this.editProfile.call({ ...edit, inviteLink: '', timeZone: this.timeZone }))
      runInAction(() => {
        if (edit.email && user.email !== this.user?.email) this.isEmailVerified = false
        this.user = user
        this.edits += 1
        this.editProfileRequestResult = RequestStatus.SUCCESSFUL
      })
    } catch (error) {
      this.logger.error('Error in editUserProfile:', error)
      runInAction(() => {
        this.editProfileRequestResult = RequestStatus.FAILURE
      })
      tellOfFailure(error)
      return false
    }
    await this.sendProfileToAdjoe()
    return true
  }

  /** Suspends the account. The next start makes a new user. */
  async anonymizeUser(): Promise<void> {
    try {
      await firstValueFrom(this.anonymize.call().pipe(retry(1)))
    } catch (error) {
      // It may be the first answer that got lost: a backend that has done it refuses the second request.
      if (!(error instanceof RxAxiosProviderException && error.isSuspension)) {
        if (isRefusal(error)) await this.showFraudMessage()
        this.logger.error('Error in anonymizeUser:---->', error)
        return
      }
    }
    await this.clearUserData()
  }

  async unAnonymizeUser(): Promise<void> {
    try {
      await this.takeUser(this.unAnonymize.call())
      // All that was refused waits for this, and needn't wait for the SDK.
      this.sendProfileToAdjoe()
    } catch (error) {
      if (isRefusal(error)) this.showFraudMessage()
      this.logger.error('Error in unAnonymizeUser inner:', error)
    }
  }

  /** Leaves nothing of the user on the phone, so that the next account doesn't begin with it, and closes the app. */
  async clearUserData(): Promise<void> {
    try {
      await this.userData.clear()
    } catch (error) {
      this.logger.error('Error clearing user data:', error)
    }
    closeTheApp()
    // Android may keep the app's process. Whoever opens the app then starts anew all the same.
    forgetStores()
  }

  /** Once for every installation, as soon as both gender and birth date are known. */
  async sendProfileToAdjoe(): Promise<void> {
    let isSent: boolean
    try {
      isSent = await this.storage.getLocalStorageDataValue(AsyncStorageKeys.ADJOE_PROFILE_ALREADY_SENT, false)
    } catch (error) {
      this.logger.error('Error fetching local storage data:', error)
      return
    }
    const { gender, birthDate } = this.user ?? {}
    if (isSent || !gender || !birthDate) return
    try {
      await firstValueFrom(this.sendProfile.call({ gender, birthDate }))
      await this.storage.saveValue(AsyncStorageKeys.ADJOE_PROFILE_ALREADY_SENT, true)
    } catch (error) {
      this.logger.error('Can not send profile to Adjoe', error)
    }
  }

  async requestAccessToken(): Promise<void> {
    try {
      const token = await firstValueFrom(this.getAccessToken.call())
      runInAction(() => {
        this.accessToken = token
      })
    } catch (error) {
      this.logger.error('Error getting PayPal login status', error)
    }
  }

  /** A token that can't be read, or names no end, counts as expiring. */
  async checkIsAuthTokenExpiring(): Promise<void> {
    await this.requestAccessToken()
    runInAction(() => {
      this.isAuthTokenExpiring = !(secondsToLive(this.accessToken) > EXPIRY_MARGIN)
    })
  }

  async loadStatusUsagePermission(): Promise<void> {
    this.loading = true
    try {
      const isGranted = await adjoeHelper.hasAcceptedAdjoeUsagePermission()
      runInAction(() => {
        this.userGrantUsagePermission = isGranted
      })
    } catch (error) {
      this.logger.error('Could not get usage permission status of user', error)
    }
    runInAction(() => {
      this.loading = false
    })
  }

  async showFraudMessage(): Promise<void> {
    try {
      await showFraudDialog()
    } catch (error) {
      this.logger.error('show fraud message', error)
    }
  }

  private hasOfferwall(provider: OFFERWALL_TYPES): boolean {
    return this.user?.offerwalls?.includes(provider) ?? false
  }

  private async takeUser(answer: Observable<UserProfile>) {
    const { edits } = this
    const user = await firstValueFrom(answer)
    runInAction(() => {
      // What was asked for before an edit doesn't hold what the user has just given.
      if (edits === this.edits) this.user = user
    })
  }

  /** Stored, so that the next start knows it before the profile is there. */
  private async keepFraudStatus() {
    const fraudStatus = this.user?.fraudStatus
    if (!fraudStatus) return
    this.logger.setFraudStatus(fraudStatus)
    await this.storage.saveValue(AsyncStorageKeys.USER_FRAUD_STATUS, String(fraudStatus))
  }
}

/** The sheet with the address stays open, so that the user can correct it or try again. */
function tellOfFailure(error: unknown) {
  const isInvalid = hasBackendCode(error, BACKEND_ERROR_CODES.INVALID_EMAIL)
  platform.notices.toast(i18n.t(isInvalid ? 'LOGIN_MAIL_INVALID_EMAIL' : 'GENERIC_ERROR_MESSAGE'), 'short')
}

const isRefusal = (error: unknown) =>
  error instanceof RxAxiosProviderException && error.code === 403 && !error.isSuspension
