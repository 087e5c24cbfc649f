/*
 * Shows the reminder, the content and the overlay of a click offer with one made-up offer. Only
 * the reminder takes it from the store, where an effect has to put it first; the others get it as
 * a prop. The overlays have no callbacks here, so their buttons don't take them away.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import type { ClickOffer } from '@/core/engagement'
import { coverOf, iconOf, SIMULATED_APPS } from '@/platform/simulated/games'
import { keepSet } from '@/testing/keepSet'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { fakeClickOffer } from '@/util/fakeClickOffers'
import { ClickOfferContent } from './ClickOfferContent'
import { ClickPromoOverlay } from './ClickPromoOverlay'
import { StatusSnackbar } from './StatusSnackbar'

/**
 * Mixes what HtmlView has to tell apart: a class after an unknown one, a list within a numbered
 * list, a link and a rule. The placeholders are among those that decorateText fills in.
 */
const TEXT = `<body><h1>Open an account and get %reward.amount% %reward.coin.name%</h1>
<p>Three steps, <b>ten minutes</b>, no fees. <span class="note disclaimer">Only for new customers.</span></p>
<ol><li>Follow the link and sign up with your phone number.</li><li>Prove who you are.</li>
<li>Pay once with your <a href="https://bank.example">new card</a> at:<ul><li>any shop</li><li>any caf&eacute;</li></ul></li></ol><hr>
<div class="disclaimer">The reward comes up to 30 days after the first payment. One for each person.</div></body>`

const [game] = SIMULATED_APPS
export const offer = fakeClickOffer({
  campaignName: 'Signup Bonus',
  campaignCoverImage: coverOf(game),
  campaignLogoImage: iconOf(game),
  reward: { amount: 10_000, currency: 'coins' },
  translation: { descriptionShort: 'for a new account', descriptionLong: TEXT },
})

export const examples = {
  Reminder: function Reminder() {
    const { clickOfferStore } = useDependencies()
    // The first function tells whether the reminder is already there, the second brings it about:
    // it adds the offer to the store's list and then denies it, as "not now" in the overlay does.
    useEffect(
      () =>
        keepSet(
          () => clickOfferStore.showSnackbar === offer,
          () => {
            clickOfferStore.clickOffers = [...clickOfferStore.clickOffers, offer]
            clickOfferStore.denyClick(offer)
          },
        ),
      [clickOfferStore],
    )
    return (
      <View style={{ height: 110, marginHorizontal: -16 }}>
        <StatusSnackbar />
      </View>
    )
  },
  Content: () => (
    <View style={{ height: 560, marginHorizontal: -16 }}>
      <ClickOfferContent clickOffer={offer} />
    </View>
  ),
  // Framed is a constant declared further down, which works because it is read only when the
  // example renders.
  Overlay: () => <Framed offer={offer} />,
  'Overlay after a payout': () => <Framed offer={offer} isAfterPayout />,
}

/** The gallery gives each example a portal of its own. */
const Framed = ({ offer, isAfterPayout = false }: { offer: ClickOffer; isAfterPayout?: boolean }) => (
  <View style={{ height: 892, margin: -16 }}>
    <ClickPromoOverlay clickOffer={offer} showPayoutSuccess={isAfterPayout} />
  </View>
)
