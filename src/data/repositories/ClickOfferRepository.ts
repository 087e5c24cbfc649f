/*
 * Fetches click offers and reports clicks on them through the remote source.
 */
import { lastValueFrom } from 'rxjs'
import type { ClickOffer } from '@/core/engagement'
import type { Contract } from '@/util/streams'
import type { ClickOfferDataSource } from '../sources/ClickOfferDataSource'

export class ClickOfferRepositoryImpl {
  static readonly needs = ['ClickOfferDataSource'] as const

  constructor(private readonly remote: ClickOfferDataSource) {}

  getClickOffers = () => this.remote.getClickOffers()
  /**
   * Subscribes at once, so the click is sent even if nobody awaits the promise. A source that
   * completes without a value rejects it.
   */
  performClick = async (offer: Pick<ClickOffer, 'offerId'>) => lastValueFrom(this.remote.performClick(offer))
}

export type ClickOfferRepository = Contract<ClickOfferRepositoryImpl>
