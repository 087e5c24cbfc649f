/*
 * Shows both cashback cards, one above the other, for the same pending and paid coins, so that the
 * two designs can be compared state by state.
 */
import { runInAction } from 'mobx'
import { Prepared } from '@/testing/Prepared'
import { findPartnerGame, installedFor } from '@/testing/partnerGames'
import { IAPCard } from './IAPCard'
import { IAPCardExpGameDetails } from './IAPCardExpGameDetails'

const game = (pending: number, completed: number) =>
  findPartnerGame(
    'Sugar Volcano',
    installedFor(1, {
      purchases: [
        { at: Date.now(), coins: pending },
        { at: Date.now() - 3_600_000, coins: completed },
      ],
    }),
  )

/**
 * Returns a function, so the game and the times of its purchases are made when an example is
 * rendered, not when the module loads.
 */
const cards = (pending: number, completed: number) => () => (
  <Prepared
    prepare={({ exchangeRateStore }) =>
      runInAction(() => {
        // Set in one action together with hasLoaded, so observers see both changes at once. At
        // this rate 1,000 coins are worth one dollar.
        exchangeRateStore.exchangeRate = { rate: 0.001, currency: 'USD' }
        exchangeRateStore.hasLoaded = true
      })
    }
  >
    <IAPCardExpGameDetails app={game(pending, completed)} />
    <IAPCard
      app={game(pending, completed)}
      isIAPQuestEnabled
      isPayoutLocked={false}
      onPressHowItWorks={() => undefined}
    />
  </Prepared>
)

export const examples = {
  'Nothing bought': cards(0, 0),
  'On its way': cards(500, 0),
  'Paid, and more on its way': cards(500, 2500),
  Paid: cards(0, 2500),
  'All paid': cards(0, 6000),
}
