/*
 * Decides whether the card asking for an e-mail address shows, sends the address to be verified
 * and announces the coins paid for it. The init method refreshes the user first, then the card's
 * stored state and the promised reward, and last, for a verified address, fetches the messages
 * about what was paid. The getters derive visibility from those fields and from the user store, so
 * they follow a change in either. Failures of the backend meet in handlePromoMailError, which
 * chooses between silence, a toast and the app-wide error.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { BACKEND_ERROR_CODES } from '@/core/backendErrorCodes'
import { MessageQueueChannel, type QueueMessage } from '@/core/engagement'
import type { ILogger } from '@/core/ILogger'
import { i18n } from '@/core/i18n/i18n'
import { RxAxiosProviderException } from '@/core/RxAxiosProviderException'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import type { GetMessagesUseCase } from '@/domain/usecases/engagement/GetMessagesUseCase'
import type { GetPromoMailRewardUseCase } from '@/domain/usecases/rewards/GetPromoMailRewardUseCase'
import { platform } from '@/platform/platform'
import { getDaysBetween } from '@/util/dates'
import { isValidEmail } from '@/util/payout/isValidEmail'
import type { BottomSheetStore } from './BottomSheetStore'
import type { ErrorStore } from './ErrorStore'
import type { UserStore } from './UserStore'

/** Offers coins for an e-mail address that takes promotional mail. */
export class EmailCollectorStore {
  /**
   * The names stand in the order of the constructor's parameters; a change to one list needs the
   * same change in the other.
   */
  static readonly needs = [
    'LocalStorageStore',
    'UserStore',
    'BottomSheetStore',
    'GetPromoMailRewardUseCase',
    'ErrorStore',
    'GetMessagesUseCase',
    'Logger',
  ] as const

  /** The user closed the offer's card. */
  isDismissed = false
  /** When the card showed for the first time. */
  cardShownDate: Date | null = null
  /** In coins; 0 while unknown. */
  reward = 0
  /** What the backend has paid for the address. */
  messagesData: QueueMessage[] = []
  /** Refusals after which there is nothing left for the user to do. */
  readonly IGNORED_BAD_REQUEST_CODES = [
    BACKEND_ERROR_CODES.EMAIL_ALREADY_SET,
    BACKEND_ERROR_CODES.BONUS_ALREADY_RECEIVED,
    BACKEND_ERROR_CODES.REVOLUT_REVTAG_NAME_MISMATCH,
  ].map(String)

  constructor(
    private readonly storage: LocalStorageStore,
    private readonly userStore: UserStore,
    private readonly bottomSheet: BottomSheetStore,
    private readonly getReward: GetPromoMailRewardUseCase,
    private readonly errors: ErrorStore,
    private readonly getMessages: GetMessagesUseCase,
    private readonly logger: ILogger,
  ) {
    // Date and messages are tracked by reference: observers notice a new object assigned to the
    // field, not a change made inside the old one.
    makeAutoObservable(this, { cardShownDate: observableRef, messagesData: observableRef })
  }

  /**
   * Gives 0 while no date is loaded, so the card counts as new until then. The clock is not
   * observable: an observed value is worked out again when init assigns a new date object, not
   * when a day passes.
   */
  get daysSinceCardShown(): number {
    return this.cardShownDate ? getDaysBetween(this.cardShownDate, new Date()) : 0
  }

  /**
   * Shown on Monday, the card can be closed from Wednesday on, when the difference reaches 2.
   */
  get shouldShowCloseButton(): boolean {
    return this.daysSinceCardShown >= 2
  }

  /**
   * True for differences of 0 and 1. In whole days it turns false just when the close button
   * appears.
   */
  get isDay1(): boolean {
    return this.daysSinceCardShown <= 1
  }

  get isPromotionEmailSubscribed(): boolean {
    return this.userStore.user?.promotionMailSubscribed ?? false
  }

  get shouldShowCard(): boolean {
    return this.shouldShowCardInProfile && !this.isDismissed
  }

  /**
   * A verification status that is not known yet counts as unverified, and a missing user as not
   * subscribed, so the card shows in both cases. The dismissal plays no part here; shouldShowCard
   * adds it.
   */
  get shouldShowCardInProfile(): boolean {
    return !this.isPromotionEmailSubscribed && this.userStore.isEmailVerified !== true
  }

  /**
   * Never rejects for a failed step: it logs and stops, so a storage failure in loadCard also
   * leaves the reward unasked. A failed reward request is handled in fetchPromoMailReward and does
   * not stop the rest.
   */
  async init(): Promise<void> {
    try {
      await this.userStore.requestEmailVerificationStatus()
      await this.userStore.loadUserData()
      await this.loadCard()
      await this.fetchPromoMailReward()
    } catch (error) {
      this.logger.error('EmailCollectorStore init failed:', error)
      return
    }
    if (this.userStore.isEmailVerified) await this.showReceivedReward()
  }

  async dismissCard(): Promise<void> {
    // Set before saving, so the card goes at once even if storage fails. In that case the next
    // loadCard puts back what storage says.
    this.isDismissed = true
    try {
      await this.storage.saveValue(AsyncStorageKeys.HAS_EMAIL_COLLECTOR_CARD_BEEN_DISMISSED, 'true')
    } catch (error) {
      this.logger.error('Failed to persist dismiss state:', error)
    }
  }

  async onEmailCollectorConfirm(email: string): Promise<void> {
    if (!isValidEmail(email)) {
      platform.notices.toast(i18n.t('LOGIN_MAIL_INVALID_EMAIL'), 'short')
      return
    }
    // Of a refused address the user store has told the user already.
    const answer = await this.userStore.setPromoMailForUser(email)
    // A plain Error carries no status, so handlePromoMailError only logs it and the user gets no
    // second message.
    if (answer === undefined) {
      await this.handlePromoMailError(new Error('Failed to set promo mail for user'))
    } else if (this.userStore.isEmailVerified) {
      // An address that is verified already skips the step of waiting for the mail.
      this.bottomSheet.setBottomSheetContent(BottomSheetContentState.EMAIL_VERIFICATION_SUCCESS)
    } else {
      const content = BottomSheetContentState.EMAIL_COLLECTOR_EMAIL_VERIFICATION
      this.bottomSheet.setBottomSheetContentWithPayLoad(content, { email })
    }
  }

  /**
   * Sends the same request as the confirmation but leaves the open sheet as it is and ignores the
   * answer.
   */
  async sendEmailVerificationAgain(email: string): Promise<void> {
    await this.userStore.setPromoMailForUser(email)
  }

  async fetchPromoMailReward(): Promise<void> {
    try {
      const { amount } = await firstValueFrom(this.getReward.call())
      this.setReward(amount)
    } catch (error) {
      // Back to "unknown", so that an amount from an earlier call does not stay on show. A stream
      // that ends without a value lands here too, since firstValueFrom then rejects.
      this.setReward(0)
      await this.handlePromoMailError(error)
    }
  }

  /**
   * Logs every error, then picks what the user learns. A 500 goes to ErrorStore, a 400 for an
   * invalid address gets its own toast, a 400 with an ignored code gets nothing, and what remains,
   * a 404 for example, gets the general toast. Codes are compared as text, so 121 and "121" match
   * alike.
   */
  async handlePromoMailError(error: unknown): Promise<void> {
    this.logger.error('EmailCollectorStore error occurred', error)
    if (!(error instanceof RxAxiosProviderException) || error.code === undefined) return
    if (error.code === 500) {
      this.errors.setError(error)
    } else if (error.code === 400 && error.backendCode === BACKEND_ERROR_CODES.INVALID_EMAIL) {
      platform.notices.toast(i18n.t('LOGIN_MAIL_INVALID_EMAIL'), 'short')
    } else if (error.code !== 400 || !this.IGNORED_BAD_REQUEST_CODES.includes(String(error.backendCode))) {
      platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'short')
    }
  }

  private async loadCard() {
    const { HAS_EMAIL_COLLECTOR_CARD_BEEN_DISMISSED, EMAIL_COLLECTOR_CARD_SHOWN_DATE } = AsyncStorageKeys
    const isDismissed = await this.storage.getLocalStorageDataValue(HAS_EMAIL_COLLECTOR_CARD_BEEN_DISMISSED, '')
    const shownAt = await this.storage.getLocalStorageDataValue(EMAIL_COLLECTOR_CARD_SHOWN_DATE, '')
    const cardShownDate = shownAt ? new Date(shownAt) : new Date()
    // After an await the code is no longer inside an action, so both fields are set in a new one
    // and observers see them change together.
    runInAction(() => {
      this.isDismissed = isDismissed === 'true'
      this.cardShownDate = cardShownDate
    })
    // Written just when nothing was stored, so later starts keep counting from the first showing.
    if (!shownAt) await this.storage.saveValue(EMAIL_COLLECTOR_CARD_SHOWN_DATE, cardShownDate.toISOString())
  }

  /**
   * Has its own catch, so a failure here does not make init reject. Without messages no sheet
   * opens, and messagesData is filled before the sheet is asked for.
   */
  private async showReceivedReward() {
    try {
      const messages = await firstValueFrom(this.getMessages.call(MessageQueueChannel.PROMO_MAIL))
      if (messages.length === 0) return
      runInAction(() => {
        this.messagesData = messages
      })
      this.bottomSheet.setBottomSheetContentWithQueue(BottomSheetContentState.EMAIL_COLLECTOR_REWARD_SUCCESS)
    } catch (error) {
      this.logger.error('Failed to fetch email collector reward messages', error)
    }
  }

  /**
   * A method of its own because it is an action and may thus be called after an await.
   */
  private setReward(amount: number) {
    this.reward = amount
  }
}
