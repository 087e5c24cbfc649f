/*
 * Collects sample states of the game cards, each under a title that says what to look at. The
 * games come from the test data, and where a component reads from stores, these are filled by a
 * prepare function. Simple cards get their data straight through props, while the full list runs
 * inside a simulated phone.
 */
import { runInAction } from 'mobx'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { OnPhone } from '@/testing/OnPhone'
import { Prepared } from '@/testing/Prepared'
import { findPartnerGame, PAID_BY_THE_MINUTE } from '@/testing/partnerGames'
import { ExtraRewardList } from '@/ui/engagement/extrarewards/ExtraRewardList'
import { AppCard } from './AppCard'
import { AppLockerHeader } from './AppLockerHeader'
import { AppCardBadgeV2 } from './appCardBadges'
import { EmailCollecterEntryCard } from './EmailCollecterEntryCard'
import { GameList } from './GameList'
import { GameListItem } from './GameListItem'

const nothing = () => undefined
/**
 * The examples below pick games by their place, so the order matters. The arrow function keeps map
 * from passing the index as a second argument, which the lookup would take for something else.
 */
const games = ['Dragon & Dough', 'Sugar Volcano', 'Comet Cats', 'Mosswood Keep', 'Turbo Carrots'].map(name =>
  findPartnerGame(name),
)

/**
 * The cards bring side margins of their own. This gives them 16 more on either side.
 */
const InList = ({ children }: { children: ReactNode }) => <View style={{ marginHorizontal: -16 }}>{children}</View>

/**
 * Returns a component and not an element, so the stores are prepared when the example is rendered,
 * not when this module loads.
 */
const card = (game: PartnerApp) => () => (
  <InList>
    <Prepared
      prepare={({ exchangeRateStore }) =>
        runInAction(() => {
          // At this rate 1000 coins are worth 1 USD. Both fields change in one action, so
          // observers don't see the rate without the sign that it has loaded.
          exchangeRateStore.exchangeRate = { rate: 0.001, currency: 'USD' }
          exchangeRateStore.hasLoaded = true
        })
      }
    >
      <GameListItem item={game} index={0} onPressCard={nothing} onPressDetails={nothing} />
    </Prepared>
  </InList>
)

/**
 * Begins with the spinner and then switches, as the bar fills just after loading has ended. The
 * progress fits the amounts: 3100 / 5000 = 0.62.
 */
function Locker() {
  const [isLoading, setIsLoading] = useState(true)
  setTimeout(() => setIsLoading(false), 500)
  return <AppLockerHeader progress={0.62} amount={3100} requiredAmount={5000} isLoading={isLoading} />
}

export const examples = {
  'Pays by the minute': card(games[2]),
  'Pays more for some minutes': card(findPartnerGame('Owl Post Express', {}, PAID_BY_THE_MINUTE)),
  'Promoted, with a long name': card({ ...games[3], name: 'Die abenteuerliche Verteidigung der Moosburg' }),
  'All reasons at once': () => (
    <InList>
      <AppCard
        app={games[1]}
        badge={<AppCardBadgeV2 app={games[1]} />}
        bottomView={undefined}
        onPressCard={nothing}
        isLoading={false}
      />
    </InList>
  ),
  'Not yet there': () => (
    <InList>
      <AppCard app={games[0]} badge={undefined} bottomView={undefined} onPressCard={nothing} isLoading />
    </InList>
  ),
  'Until cash can be had': () => <Locker />,
  'Coins for an address': () => (
    <Prepared
      prepare={({ emailCollectorStore }) =>
        runInAction(() => {
          // Appears twice on the card, in the description and on the button.
          emailCollectorStore.reward = 500
          // Lies far more than two days back, so that the close button shows as well.
          emailCollectorStore.cardShownDate = new Date('2024-05-01')
        })
      }
    >
      <ExtraRewardList>
        <EmailCollecterEntryCard />
      </ExtraRewardList>
    </Prepared>
  ),
  'All games': () => (
    <OnPhone
      prepare={({ offerWallStore }) =>
        runInAction(() => {
          // Set in the store and not passed as a prop, since the list takes its games from there.
          offerWallStore.allPartnerApps = games
        })
      }
    >
      <GameList />
    </OnPhone>
  ),
}
