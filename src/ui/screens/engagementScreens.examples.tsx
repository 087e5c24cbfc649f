/*
 * Examples of the screens about invitations, click offers and streaks, each a function under its
 * label. Every one draws its screen inside OnPhone, which is handed what the screen needs
 * beforehand: route params, a prepare step that fills the stores, both, or neither.
 */
import { runInAction } from 'mobx'
import { fillStreaks, streakGames } from '@/testing/fillStreaks'
import { OnPhone } from '@/testing/OnPhone'
import { offer } from '@/ui/engagement/clickoffers/clickOffers.examples'
import { AffiliateScreen } from './AffiliateScreen'
import { ClickOfferDetailsScreen } from './ClickOfferDetailsScreen'
import { StreakDetailsScreen } from './StreakDetailsScreen'
import { StreakMainScreen } from './StreakMainScreen'
import { StreakTutorialScreen } from './StreakTutorialScreen'

/**
 * Assigned over the affiliate store's fields in one action, so that observers react once to all
 * three.
 */
const INVITATION = { coins: '500', percentage: '10', affiliateLink: 'https://invite.example/fernplay/a-friend' }

/**
 * Gives back a component instead of an element: the id is bound here, and nothing is drawn until
 * the example is. An id that no streak has, as in the last example, shows the page without its
 * streak.
 */
const streakOf = (streakAppId: string) => () => (
  <OnPhone prepare={fillStreaks} params={{ streakAppId }}>
    <StreakDetailsScreen />
  </OnPhone>
)

export const examples = {
  'Invite a friend': () => (
    <OnPhone prepare={({ affiliateStore }) => runInAction(() => Object.assign(affiliateStore, INVITATION))}>
      <AffiliateScreen />
    </OnPhone>
  ),
  'A click offer': () => (
    <OnPhone params={{ clickOffer: offer }}>
      <ClickOfferDetailsScreen />
    </OnPhone>
  ),
  'Streaks explained': () => (
    <OnPhone>
      <StreakTutorialScreen />
    </OnPhone>
  ),
  Streaks: () => (
    <OnPhone prepare={fillStreaks}>
      <StreakMainScreen />
    </OnPhone>
  ),
  'A streak': streakOf(streakGames[0].packageName),
  'A streak, done for today': streakOf(streakGames[1].packageName),
  'A streak that is gone': streakOf('gone'),
}
