import { makeAutoObservable, observableRef } from 'mobx'
import { EventDimensionKeys } from '@/core/analytics/eventVocabulary'
import { QVEvents } from '@/core/analytics/QVEvents'
import { type PayoutId, PayoutStatus, type WalletEntriesData } from '@/core/backendRecords'
import { type ClickOffer, ClickOfferStatus } from '@/core/engagement'
import type { ILogger } from '@/core/ILogger'
import { AsyncStorageKeys } from '@/core/storageKeys'
import type { LocalStorageStore } from '@/data/LocalStorageStore'
import { persistFields } from '@/data/persistFields'
import type { ClickOfferRepository } from '@/data/repositories/ClickOfferRepository'
import { platform } from '@/platform/platform'
import { getRandom } from '@/util/getRandom'
import { PayoutType } from '@/util/payout/payoutTypes'
import { Load } from './Load'
import type { LoggingStore } from './LoggingStore'

/** The places where a click offer may appear. */
export enum Placement {
  PAYOUT_PAYPAL = 'payout-paypal',
  PAYOUT_TANGO = 'payout-tango',
  PAYOUT_ZBD = 'payout-zbd',
  PAYOUT_HYPERWALLET_PAYPAL = 'payout-hyperwallet-paypal',
}

const PLACEMENTS: Partial<Record<string, Placement>> = {
  [PayoutType.PAYPAL]: Placement.PAYOUT_PAYPAL,
  [PayoutType.TANGO]: Placement.PAYOUT_TANGO,
  [PayoutType.ZBD]: Placement.PAYOUT_ZBD,
  [PayoutType.HYPERWALLET_PAYPAL]: Placement.PAYOUT_HYPERWALLET_PAYPAL,
}

/** Partners whose links pay coins: which of them there are, and which one the user is reminded of. */
export class ClickOfferStore {
  static readonly needs = ['ClickOfferRepository', 'LocalStorageStore', 'LoggingStore', 'Logger'] as const

  clickOffers: ClickOffer[] = []
  /** The offer that the user put off; empty for none. */
  showSnackbarForClickOfferId = ''
  showOverlayForClickOfferId = ''
  /** Whether the offer also has to tell that a payout worked. */
  isOverlayAfterPayout = false
  /** It tells so before the user, with the app in front. */
  isPayoutSeen = false

  private readonly load = new Load()

  constructor(
    private readonly repository: ClickOfferRepository,
    private readonly storage: LocalStorageStore,
    private readonly logging: LoggingStore,
    private readonly logger: ILogger,
  ) {
    makeAutoObservable(this, { clickOffers: observableRef })
    persistFields(this, 'clickOfferStore', ['showSnackbarForClickOfferId'], logger)
  }

  get isLoading() {
    return this.load.isRunning
  }
  get showSnackbar() {
    return this.getClickOfferById(this.showSnackbarForClickOfferId)
  }
  /** None that is done by now: it isn't drawn, and whoever waited for it to go would wait for ever. */
  get showOverlay() {
    const offer = this.getClickOfferById(this.showOverlayForClickOfferId)
    return offer?.status === ClickOfferStatus.DONE ? null : offer
  }

  loadClickOffers(): Promise<void> {
    return this.load.run(
      () => this.repository.getClickOffers(),
      offers => {
        this.clickOffers = offers
      },
      error => this.logger.error('Could not load click offers', error),
    )
  }

  async onForeground(): Promise<void> {
    if (await this.storage.getLocalStorageDataValue(AsyncStorageKeys.LOGGED_IN, false)) this.loadClickOffers()
  }

  getClickOfferByName(name: string): ClickOffer | null {
    return (name && this.clickOffers.find(({ campaignName }) => campaignName === name)) || null
  }

  hasClickOfferByName(name: string): boolean {
    return this.getClickOfferByName(name) !== null
  }

  getClickOfferById(id: string): ClickOffer | null {
    return (id && this.clickOffers.find(({ offerId }) => offerId === id)) || null
  }

  getRandomClickOfferByPlacement(placement: Placement): ClickOffer | null {
    return getRandom(this.getOffersAt(placement)) ?? null
  }

  hasClickOfferForPlacement(placement: Placement): boolean {
    return this.getOffersAt(placement).length > 0
  }

  getRandomClickOfferForPayoutType(type: string): ClickOffer | null {
    const placement = this.getPlacementForPayoutType(type)
    return placement && this.getRandomClickOfferByPlacement(placement)
  }

  getPlacementForPayoutType(type: string): Placement | null {
    return PLACEMENTS[type] ?? null
  }

  /** After some payouts an offer shows in place of the news that it worked; this says whether one does. */
  onPayoutRequestSuccessful({ type }: Pick<PayoutId, 'type'>): boolean {
    const offer = this.getRandomClickOfferForPayoutType(type)
    if (!offer) return false
    this.openOverlay(offer)
    this.isOverlayAfterPayout = true
    return true
  }

  onWalletEntryClicked({ extra }: Pick<WalletEntriesData, 'extra'>) {
    const offer = this.getClickOfferById(extra?.offerId ?? '')
    if (offer && extra?.status === PayoutStatus.PENDING) this.openOverlay(offer)
  }

  openOverlay({ offerId }: ClickOffer) {
    this.showOverlayForClickOfferId = offerId
    this.isOverlayAfterPayout = false
    this.isPayoutSeen = false
  }

  noteOverlaySeen() {
    this.isPayoutSeen = this.isOverlayAfterPayout
  }

  denyClick(offer?: ClickOffer | null) {
    if (offer) this.showSnackbarForClickOfferId = offer.offerId
  }

  /** The click counts only if the backend knows of it, so a failed report fails this before the link opens. */
  async openLinkForClickOffer(offer?: ClickOffer | null): Promise<void> {
    if (!offer) return
    const { affiliateLink, offerId, campaignName } = offer
    await this.repository.performClick(offer)
    this.dismissSnackbar()
    this.logger.info('Clicked Click-Offer', { affiliate_link: affiliateLink, offer_id: offerId })
    this.logging.logInAppEvent(QVEvents.CLICKOFFER_AFFILIATE_LINK_OPENED, [
      { key: EventDimensionKeys.KV_ELEMENT, value: campaignName },
    ])
    await platform.links.open(affiliateLink)
  }

  dismissSnackbar() {
    this.showSnackbarForClickOfferId = ''
  }

  /** Whoever puts it away before it has come up hasn't read it. */
  dismissOverlay(isRead = true) {
    this.showOverlayForClickOfferId = ''
    this.isPayoutSeen &&= isRead
  }

  /** What the user has already done isn't offered again. */
  private getOffersAt(placement: Placement) {
    return this.clickOffers.filter(
      ({ placements, status }) => placements?.includes(placement) && status !== ClickOfferStatus.DONE,
    )
  }
}
