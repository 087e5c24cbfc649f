/*
 * Turns what happens in the app into reports for three receivers: analytics events, push service
 * events and offerwall events of the games SDK. The many small methods pick an event and name its
 * details, then go through `log`, `logInAppEvent`, `logPushwooshEvent` or `sendOfferwallEvent`,
 * where failures are caught and logged. The session count and the names of events sent once are
 * persisted, so methods that need them wait for `restored` first. The rest start their report at
 * once.
 */
import { makeAutoObservable, runInAction } from 'mobx'
import { defer, type Observable } from 'rxjs'
import type { DimensionValues } from '@/core/analytics/buildEvents'
import { CrmEvents } from '@/core/analytics/CrmEvents'
import type { EventDimension, InAppEvent } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import type { ILogger } from '@/core/ILogger'
import type { PartnerApp } from '@/core/partnerApp'
import { settings } from '@/core/settings'
import { persistFields } from '@/data/persistFields'
import type { LogInAppEventUseCase } from '@/domain/usecases/analytics/LogInAppEventUseCase'
import type { SendAdjoeTestGroupToKestravaUseCase } from '@/domain/usecases/attribution/SendAdjoeTestGroupToKestravaUseCase'
import type { PostEventPushWooshUseCase } from '@/domain/usecases/marketing/PostEventPushWooshUseCase'
import {
  OfferwallEventType,
  type SendAdjoeOfferwallEventUseCase,
} from '@/domain/usecases/offerwall/SendAdjoeOfferwallEventUseCase'
import { getAdUnitFromAdjoeCampaignType } from '@/util/analytics/campaignEvents'
import { logErrors } from '@/util/streams'

/** Who makes a game pay more, and how much more. */
export interface AdPromotion {
  provider: string
  /**
   * Written into the report as a multiple: 3 becomes `3x`.
   */
  factor: number
}

/**
 * The keys are the phases that `logLogin` accepts, so a new phase needs only an entry here.
 */
const LOGIN_EVENTS = {
  click: QVEvents.LOGIN_CLICK,
  start: QVEvents.LOGIN_START,
  finish: QVEvents.LOGIN_FINISH,
  cancel: QVEvents.LOGIN_CANCEL,
}

const SNACKBAR_EVENTS = {
  show: QVEvents.CLICK_OFFER_SNACKBAR_SHOW,
  click: QVEvents.CLICK_OFFER_SNACKBAR_CLICK,
  close: QVEvents.CLICK_OFFER_SNACKBAR_CLOSE,
}

/** Reports what the user sees and does. Nobody waits for a report, and a failed one is only logged. */
export class LoggingStore {
  static readonly needs = [
    'LogInAppEventUseCase',
    'PostEventPushWooshUseCase',
    'SendAdjoeOfferwallEventUseCase',
    'SendAdjoeTestGroupToKestravaUseCase',
    'Logger',
  ] as const

  /** Both count from the installation on. */
  numSessions = 0
  /**
   * Names of push events that went out through `logPushwooshEventOnce`; a name is added once and
   * not taken out again here.
   */
  sentOncePushwooshEvents: string[] = []

  /**
   * Settles when the stored values have been read. Using the two fields above before that would
   * mean working with their empty start values.
   */
  private readonly restored: Promise<void>

  constructor(
    private readonly logInAppEventsUseCase: LogInAppEventUseCase,
    private readonly postEventPushWooshUseCase: PostEventPushWooshUseCase,
    private readonly sendAdjoeOfferwallEventUseCase: SendAdjoeOfferwallEventUseCase,
    private readonly sendAdjoeTestGroupToKestravaUseCase: SendAdjoeTestGroupToKestravaUseCase,
    logger: ILogger,
  ) {
    makeAutoObservable(this)
    // Comes after `makeAutoObservable`, so the fields are already observable when they are handed
    // over to be persisted.
    this.restored = persistFields(this, 'loggingStore', ['numSessions', 'sentOncePushwooshEvents'], logger)
  }

  /**
   * `event` may be `undefined`, as when a lookup finds nothing; that is left to the use case. Note
   * that the use case takes `value` before the dimensions, the other way round than here.
   */
  logInAppEvent(event: InAppEvent | undefined, dimensionValues?: readonly EventDimension[], value?: number) {
    this.logInAppEventsUseCase
      .call(event, value, dimensionValues)
      .pipe(logErrors('failed to log in-app event'))
      .subscribe()
  }

  logPushwooshEvent(event: string, attributes?: Record<string, string>) {
    this.postEventPushWooshUseCase
      .call({ event, attributes })
      .pipe(logErrors('Could not log pushwoosh event'))
      .subscribe()
  }

  /** Once for every installation. */
  async logPushwooshEventOnce(event: string, attributes?: Record<string, string>) {
    // Without this wait the list would still be empty right after a start, and an event from an
    // earlier session would go out again.
    await this.restored
    if (this.sentOncePushwooshEvents.includes(event)) return
    this.logPushwooshEvent(event, attributes)
    // There is no `await` between the check and this line, so of two calls at the same time the
    // second already finds the name. It is noted without waiting for the outcome of the sending.
    runInAction(() => this.sentOncePushwooshEvents.push(event))
  }

  /** Goes out when somebody listens; ends without a value when it fails. */
  sendOfferwallEvent(type: OfferwallEventType): Observable<void> {
    // `defer` puts off the call until someone subscribes, and turns an error thrown by the call
    // itself into one of the stream, where `logErrors` can see it.
    return defer(() => this.sendAdjoeOfferwallEventUseCase.call({ type })).pipe(
      logErrors(`failed to send adjoe offerwall event: ${type}`),
    )
  }

  async logNewSession() {
    await this.restored
    // After an `await` the method is no longer inside its MobX action, so the change needs one of
    // its own.
    runInAction(() => {
      this.numSessions += 1
    })
    // Follows the increment without a pause, so the count can't move on in between. A stored 1
    // becomes 2 and is reported; a stored 2 becomes 3 and isn't.
    if (this.numSessions === 2) this.logInAppEvent(QVEvents.SECOND_SESSION)
  }

  logAdjoeTestGroup() {
    this.sendAdjoeTestGroupToKestravaUseCase
      .call()
      .pipe(logErrors('failed to send adjoe test group to kestrava'))
      .subscribe()
  }

  logOnboardingStarted() {
    this.logPushwooshEvent(CrmEvents.ONBOARDING_STARTED)
  }

  logToSShown() {
    // The stream does nothing by itself: without `subscribe` the event would not be sent. The two
    // are independent, so one may fail without the other.
    this.sendOfferwallEvent(OfferwallEventType.AGB_SHOWN).subscribe()
    this.sendOfferwallEvent(OfferwallEventType.FIRST_IMPRESSION).subscribe()
  }

  /**
   * Goes to all three receivers, and also counts as the end of the onboarding. That last event is
   * sent only once, even if the permission is granted again.
   */
  logUsagePermissionGranted() {
    this.logInAppEvent(QVEvents.USAGE_PERMISSION_GRANT)
    this.logPushwooshEvent(CrmEvents.USAGE_PERMISSION_GIVEN)
    this.sendOfferwallEvent(OfferwallEventType.USAGE_PERMISSION_ACCEPTED).subscribe()
    this.logOnboardingCompleted()
  }

  logOnboardingCompleted() {
    this.logPushwooshEventOnce(CrmEvents.ONBOARDING_COMPLETED)
  }

  logRegistrationStart() {
    this.logInAppEvent(QVEvents.REGISTRATION_START)
    this.logPushwooshEvent(CrmEvents.REGISTRATION_STARTED)
  }

  logRegistrationFinish() {
    // The 0 is a value of its own, and `undefined` only fills the place of the dimensions.
    this.logInAppEvent(QVEvents.REGISTRATION_FINISH, undefined, 0)
    this.logPushwooshEvent(CrmEvents.REGISTRATION_COMPLETED)
  }

  logLogin(phase: keyof typeof LOGIN_EVENTS, method: string) {
    this.log(LOGIN_EVENTS[phase], { kv_method: method })
  }

  logAgeProvide(age: number) {
    // Dimensions carry text, so the number is converted; only `value` is sent as a number.
    this.log(QVEvents.REGISTRATION_AGE_PROVIDE, { age: String(age) })
  }

  logGenderProvide(gender: string) {
    this.log(QVEvents.REGISTRATION_GENDER_PROVIDE, { gender })
  }

  logAdjoeAdLoad(milliseconds: number) {
    this.logInAppEvent(QVEvents.ADJOE_AD_LOAD, undefined, milliseconds)
  }

  logAdjoeAdStart(campaigns: number, campaignType?: string) {
    // The number of campaigns is the value of the event, while the ad unit is derived from the
    // campaign type, which may be missing.
    this.log(QVEvents.ADJOE_AD_START, { kv_ad_unit: getAdUnitFromAdjoeCampaignType(campaignType) }, campaigns)
  }

  logAdjoeAdShow(app: PartnerApp, index: number, promotion: AdPromotion | undefined, placement: string) {
    // The place in the list is sent as the value, counted from 0. Showing and clicking share
    // `describeAd`, so both reports describe a game in the same way.
    this.log(QVEvents.ADJOE_AD_SHOW, describeAd(app, promotion, placement), index)
  }

  logAdjoeAdClick(app: PartnerApp, index: number, promotion: AdPromotion | undefined, placement: string) {
    this.log(QVEvents.ADJOE_AD_CLICK, describeAd(app, promotion, placement), index)
  }

  logGameClicked(app: PartnerApp) {
    this.logPushwooshEvent(CrmEvents.GAME_CLICKED, { game_id: app.packageName })
  }

  logInstallClicked(app: PartnerApp) {
    this.logPushwooshEvent(CrmEvents.INSTALL_CLICKED, { game_id: app.packageName })
  }

  logLaunchAppButtonClick(bundleId: string) {
    this.log(QVEvents.ACTIVE_LAUNCH_APP_BUTTON_CLICK, { kv_ad_bundle_id: bundleId })
  }

  logOfferwallViewed() {
    this.logPushwooshEventOnce(CrmEvents.OFFERWALL_VIEWED)
  }

  /** Tells once that the user can get the one partner game that has a campaign of its own. */
  logOnPartnerAppsLoaded(apps: PartnerApp[]) {
    // The package name comes from the settings; when none is set, nothing is reported, whatever
    // games there are.
    const game = settings.BOARD_GAME_PACKAGE_ID
    if (game && apps.some(({ packageName }) => packageName === game)) this.logPushwooshEventOnce('cmboard_available')
  }

  logClickOfferSnackbar(kind: keyof typeof SNACKBAR_EVENTS, provider: string) {
    this.log(SNACKBAR_EVENTS[kind], { provider })
  }

  logEmailRequestBottomsheetShow(context: string) {
    this.log(QVEvents.EMAIL_REQUEST_BOTTOMSHEET_SHOW, { context })
  }

  /**
   * Name and id are optional because a voucher may lack them; `describeVoucher` fills the gaps,
   * for the click as well.
   */
  logWalletCardShow(voucherType: string, name?: string, id?: string | number) {
    this.log(QVEvents.WALLET_CARD_SHOW, describeVoucher(voucherType, name, id))
  }

  logWalletCardClick(voucherType: string, name?: string, id?: string | number) {
    this.log(QVEvents.WALLET_CARD_CLICK, describeVoucher(voucherType, name, id))
  }

  /**
   * The push service learns only the product type; category, provider and value go to analytics
   * alone. A mere click on an option isn't told to the push service at all.
   */
  logPayoutConfirm(category: string, provider: string, productType: string, value: number) {
    const option = { category_name: category, provider_name: provider, kv_product_type: productType }
    this.log(QVEvents.PAYOUT_OPTION_CONFIRM, option, value)
    this.logPushwooshEvent(CrmEvents.PAYOUT_OPTION_REQUESTED, { type: productType })
  }

  logPayoutClick(category: string, provider: string, value: number) {
    this.log(QVEvents.PAYOUT_OPTION_CLICK, { category_name: category, provider_name: provider }, value)
  }

  logPayoutMerchantShow(productType: string, value: number) {
    this.log(QVEvents.PAYOUT_MERCHANT_SHOW, { kv_product_type: productType }, value)
  }

  logPayoutMerchantImpression(payoutCategory: string, category: string, value: number, productType: string) {
    // Two different categories are sent side by side, so swapping the first two arguments would go
    // unnoticed by the compiler: both are strings.
    const merchant = { payout_category: payoutCategory, category, kv_product_type: productType }
    this.log(QVEvents.PAYOUT_MERCHANT_IMPRESSION, merchant, value)
  }

  logPayoutCategoryCardClick(name: string, id: string, value: number, type: string) {
    this.log(QVEvents.PAYOUT_SELECT_CATEGORY_CARD_CLICK, { type, category_id: id, category_name: name }, value)
  }

  logPayoutCategoryCardShow(name: string, id: string, value: number, type: string) {
    this.log(QVEvents.PAYOUT_SELECT_CATEGORY_CARD_SHOW, { type, category_id: id, category_name: name }, value)
  }

  logPayoutOptionCardClick(voucherType: string, option: string, merchant: string, category: string, value: number) {
    // Merchant and option are merged into one dimension by `describeOption`, while the category
    // stays separate.
    const card = { voucher_type: voucherType, ...describeOption(merchant, option), category }
    this.log(QVEvents.PAYOUT_SELECT_OPTION_CARD_CLICK, card, value)
  }

  logPayoutOptionWithTypeCardClick(
    payoutType: string,
    option: string,
    merchant: string,
    category: string,
    value: number,
  ) {
    // Sends the same event as the method above; only the key of the type differs, `payout_type`
    // instead of `voucher_type`. Evaluations have to expect both.
    const card = { payout_type: payoutType, ...describeOption(merchant, option), category }
    this.log(QVEvents.PAYOUT_SELECT_OPTION_CARD_CLICK, card, value)
  }

  logPayoutOptionCardShow(voucherType: string, option: string, merchant: string, category: string, value: number) {
    const card = { voucher_type: voucherType, ...describeOption(merchant, option), category }
    this.log(QVEvents.PAYOUT_SELECT_OPTION_CARD_SHOW, card, value)
  }

  logPayoutConfirmPageShow(productType: string) {
    this.log(QVEvents.PAYOUT_CONFIRM_SCREEN_SHOW, { kv_product_type: productType })
  }

  logSelectMerchantCardClick(category: string) {
    this.log(QVEvents.PAYOUT_SELECT_MERCHANT_CARD_CLICK, { merchant_category: category })
  }

  logAlternativeAdLoad(adSdk: string, milliseconds: number) {
    this.log(QVEvents.ALTERNATIVE_AD_LOAD, { kv_ad_sdk: adSdk }, milliseconds)
  }

  logAlternativeAdOpen(adSdk: string) {
    this.log(QVEvents.ALTERNATIVE_AD_OPEN, { kv_ad_sdk: adSdk })
  }

  /**
   * Lets the callers write dimensions as a plain object: `{ age: '30' }` becomes `[{ key: 'age',
   * value: '30' }]`. The order of the keys is kept.
   */
  private log(event: InAppEvent, dimensions: DimensionValues, value?: number) {
    this.logInAppEvent(
      event,
      Object.entries(dimensions).map(([key, text]) => ({ key, value: text })),
      value,
    )
  }
}

/**
 * A game promoted by `adjoe` with factor 3 gives `adjoe_3x`, and one without promotion gives
 * `none`, so the dimension is there in either case. These helpers may stand below the class, since
 * they are used only when its methods run.
 */
const describeAd = (app: PartnerApp, promotion: AdPromotion | undefined, placement: string) => ({
  kv_ad_unit: getAdUnitFromAdjoeCampaignType(app.campaignType),
  kv_ad_placement: placement,
  kv_ad_bundle_id: app.packageName,
  promotion: promotion ? `${promotion.provider}_${promotion.factor}x` : 'none',
})

/**
 * `||` and not `??`, so that an empty name or an id of 0 also becomes `unknown`. A numeric id such
 * as 12 is sent as the text `12`.
 */
const describeVoucher = (type: string, name?: string, id?: string | number) => ({
  voucher_type: type,
  voucher_name: name || 'unknown',
  voucher_id: String(id || 'unknown'),
})

/**
 * Merchant `Shop` and option `Card` give `Shop<_>Card`. The separator is part of the reported
 * value, so changing it would split old and new reports into different groups.
 */
const describeOption = (merchant: string, option: string) => ({ merchant_and_option: `${merchant}<_>${option}` })
