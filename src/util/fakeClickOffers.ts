/*
 * Creates placeholder offers, singly or as a list, with fixed texts, a generated id and a random
 * reward from 1 to 9999 coins.
 */
import { type ClickOffer, ClickOfferStatus } from '@/core/engagement'
import { generateUuid } from './generateUuid'

const EMPTY_IMAGE = 'data:image/gif;base64,R0lGODlhAQABAAAAACw='

/** An offer to fill a list with while the real ones load. */
export function fakeClickOffer(overrides: Partial<ClickOffer> = {}): ClickOffer {
  // The name and link are built from this id, so overriding offerId alone leaves them with the
  // generated one.
  const offerId = generateUuid()
  return {
    offerId,
    campaignName: `Offer ${offerId}`,
    campaignCoverImage: EMPTY_IMAGE,
    campaignLogoImage: EMPTY_IMAGE,
    affiliateLink: `https://example.com/${offerId}`,
    placements: ['placeholder'],
    reward: { currency: 'coins', amount: 1 + Math.floor(Math.random() * 9999) },
    translation: { descriptionShort: 'An offer', descriptionLong: 'The description of an offer' },
    status: ClickOfferStatus.AVAILABLE,
    ...overrides,
  }
}

export function fakeClickOffers(count: number): ClickOffer[] {
  return Array.from({ length: count }, () => fakeClickOffer())
}
