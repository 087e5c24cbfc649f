/*
 * Collects named samples of the game details parts, built from simulated games. Small helpers at
 * the top create a game with chosen tasks, the props that both task sections share and a cashback
 * card. Events and cashback figures go through the same functions that derive them elsewhere, so
 * the samples depend on those rules and on the time of day they are opened. The callbacks do
 * nothing.
 */
import { View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import type { Campaign } from '@/platform/simulated/games'
import { findPartnerGame, installedFor } from '@/testing/partnerGames'
import { getDerivedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { getIAPData } from '@/util/games/cashback'
import { ExpiredBonusSnackbar } from './ExpiredBonusSnackbar'
import { CashbackCard } from './IAPCard'
import { PlaytimeMilestonesSection } from './playtimeSections'
import { BonusTasksSection, MainTasksSection } from './taskSections'

/**
 * Taken once when the module loads and used as the finishing time of every task passed to play.
 */
const now = new Date().toISOString()
/**
 * The names after the rewards become the keys of finished, so they are repeated exactly as in the
 * task list. Without any, finished is an empty object.
 */
const play = (rewards: Partial<Campaign>, ...finished: string[]) =>
  findPartnerGame(
    'Dragon & Dough',
    installedFor(1, { finished: Object.fromEntries(finished.map(task => [task, now])) }),
    rewards,
  )
/**
 * The two amounts are fixed so that samples differ by name and hours. The names fit a game
 * installed 24 hours ago: 24.1 hours leave 6 minutes, 30 leave 6 hours, 78 leave 54, and 6 are
 * long over.
 */
const bonus = (name: string, hours: number): [string, number, number, number] => [name, 800, 2400, hours]

const section = (game: PartnerApp) => ({
  isInstalled: game.installDate !== '',
  // A stand-alone formatter that needs no exchange rate: 2,400 coins read as $2.4.
  getCurrencyText: (coins: number) => `$${(coins / 1000).toFixed(1)}`,
  onInfoPress: () => undefined,
})
/**
 * Takes both the install state and the events from the same game, so they can't disagree.
 */
const bonuses = (game: PartnerApp) => ({ ...section(game), events: getDerivedAdvancePlusEvents(game).bonusEvents })

/**
 * One finished task, one with a long name in another language and one with a seven-digit amount,
 * to test wrapping and width.
 */
const tasks = play(
  {
    tasks: [
      ['Reach bakery level 5', 200],
      ['Erreiche die Bäckermeisterprüfung im Königreich der Drachen', 600],
      ['Unlock the Honey Mill', 1_234_567],
    ],
  },
  'Reach bakery level 5',
)

/**
 * Returns a function, so the card is built when the sample is rendered. The limit of 5,000 coins
 * at 0.001 is worth $5, and the sample with 6,000 paid goes beyond it.
 */
const cashback = (pending: number, completed: number) => () => (
  <CashbackCard
    cashback={getIAPData(
      {
        exchangeRate: 100,
        maxLimitPerCampaignCoins: 5000,
        pendingRewards: { totalCoins: pending },
        completedRewards: { totalCoins: completed },
      },
      { rate: 0.001 },
    )}
    onPressHowItWorks={() => undefined}
  />
)

/**
 * The bonus samples pass isExpired by hand, as it isn't derived from the events here; it is set
 * just where the single bonus is over.
 */
export const examples = {
  'Bonus tasks': () => (
    <BonusTasksSection
      {...bonuses(
        play(
          {
            bonusTasks: [
              bonus('A few minutes left', 24.1),
              bonus('Less than a day', 30),
              bonus('Less than three days', 78),
              bonus('Many days', 124),
              bonus('Over', 6),
              bonus('Reach bakery level 20', 30),
            ],
          },
          'Reach bakery level 20',
        ),
      )}
      isExpired={false}
    />
  ),
  'Bonus tasks, not installed': () => (
    <BonusTasksSection {...bonuses(findPartnerGame('Dragon & Dough'))} isExpired={false} />
  ),
  'Bonus tasks, all over': () => (
    <BonusTasksSection {...bonuses(play({ bonusTasks: [bonus('Bake 500 pretzels', 6)] }))} isExpired />
  ),
  'Main tasks': () => (
    <MainTasksSection {...section(tasks)} events={getDerivedAdvancePlusEvents(tasks).sequentialEvents} />
  ),
  // The session ends at the moment of rendering and lasts 4,000 seconds, a little under 67
  // minutes.
  Milestones: () => (
    <PlaytimeMilestonesSection
      app={findPartnerGame('Comet Cats', installedFor(1, { sessions: [{ end: Date.now(), seconds: 4000 }] }))}
      getCurrencyText={coins => `$${coins / 1000}`}
    />
  ),
  Cashback: cashback(0, 0),
  'Cashback on its way': cashback(300, 0),
  'Cashback, some of it on its way': cashback(300, 1000),
  'Cashback at its limit': cashback(0, 6000),
  'The bonus is over': () => (
    <View style={{ height: 200 }}>
      <ExpiredBonusSnackbar onClose={() => undefined} />
    </View>
  ),
}
