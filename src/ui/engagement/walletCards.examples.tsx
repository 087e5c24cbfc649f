/*
 * Shows the wallet cards for click offers and streak tasks in two situations: with entries that
 * point to nothing known, and with an offer that is in the store. For the second, the example puts
 * its own offer into the click offer store after mounting, and the cards find it from there.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { REVOLUT_SIGNUP_BONUS } from '@/core/engagement'
import { coverOf, iconOf, SIMULATED_APPS } from '@/platform/simulated/games'
import { keepSet } from '@/testing/keepSet'
import { makeWalletEntry } from '@/testing/records'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { fakeClickOffer } from '@/util/fakeClickOffers'
import { ClickOfferWalletCard } from './clickoffers/ClickOfferWalletCard'
import { RevolutSignupBonusWalletCard } from './clickoffers/RevolutSignupBonusWalletCard'
import { StreakTaskCompletedWalletCard } from './streaks/StreakTaskCompletedWalletCard'

const [game] = SIMULATED_APPS
/**
 * Made once for the module, because the check below looks for this very object in the store.
 */
const offer = fakeClickOffer({
  campaignName: REVOLUT_SIGNUP_BONUS,
  campaignCoverImage: coverOf(game),
  campaignLogoImage: iconOf(game),
  reward: { amount: 20, currency: 'EUR' },
})

export const examples = {
  'Nothing known of offer and game': () => (
    <View style={{ gap: 8 }}>
      <ClickOfferWalletCard item={makeWalletEntry()} />
      <StreakTaskCompletedWalletCard entry={makeWalletEntry()} />
    </View>
  ),
  'Offers known': function Offers() {
    const { clickOfferStore } = useDependencies()
    // What keepSet returns becomes the effect's cleanup, run when the example unmounts.
    useEffect(
      () =>
        keepSet(
          () => clickOfferStore.clickOffers.includes(offer),
          () => {
            // Puts the offer in front of a new array and keeps the offers that were there.
            clickOfferStore.clickOffers = [offer, ...clickOfferStore.clickOffers]
          },
        ),
      [clickOfferStore],
    )
    // The first card is tied to the offer by the id in its entry. The second gets no props, so it
    // depends on the store alone.
    return (
      <View style={{ gap: 8 }}>
        <ClickOfferWalletCard item={makeWalletEntry({ extra: { offerId: offer.offerId } })} />
        <RevolutSignupBonusWalletCard />
      </View>
    )
  },
}
