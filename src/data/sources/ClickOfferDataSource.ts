/*
 * Lists the click offers and reports a click on one of them. The list comes from the body of the
 * answer, while a click is judged by the HTTP status alone: 200 yields true, an answer with 204
 * yields false.
 */
import { map } from 'rxjs'
import type { ClickOffer } from '@/core/engagement'
import type { Contract } from '@/util/streams'
import { pathTo } from '../api/pathTo'
import { list, type RxRemoteProvider } from '../api/RxAxiosProvider'

export class ClickOfferDataSourceImpl {
  static readonly needs = ['ApiProvider'] as const

  constructor(private readonly api: RxRemoteProvider) {}

  getClickOffers = () => this.api.get<ClickOffer[]>('/offerwall/v2/click-offers').pipe(list())
  /** Whether the backend counted the click. */
  performClick = ({ offerId }: Pick<ClickOffer, 'offerId'>) =>
    this.api.get<unknown>(pathTo`/offerwall/v1/click-offers/click/${offerId}`).pipe(map(({ status }) => status === 200))
}

export type ClickOfferDataSource = Contract<ClickOfferDataSourceImpl>
