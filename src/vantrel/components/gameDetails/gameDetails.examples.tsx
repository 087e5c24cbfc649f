import { View } from 'react-native'
import type { AdvancePlusEvent } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { getNormalizedAdvancePlusEvents } from '@/util/games/advancePlusEvents'
import { getIAPData } from '@/util/games/cashback'
import { ExpiredBonusSnackbar } from './ExpiredBonusSnackbar'
import { CashbackCard } from './IAPCard'
import { PlaytimeMilestonesSection } from './playtimeSections'
import { BonusTasksSection, MainTasksSection } from './taskSections'

const done = { rewardedAt: '2024-05-01T10:00:00Z' }
const makeBonus = (description: string, hours: number, changes: Partial<AdvancePlusEvent> = {}) =>
  makeAdvancePlusEvent({
    description,
    isBoostedEvent: true,
    timedCoins: 2400,
    timedCoinsDurationInMin: 360,
    boostedEventExpiresAt: new Date(Date.now() + hours * 3_600_000).toISOString(),
    ...changes,
  })

const section = (events: AdvancePlusEvent[], isInstalled = true) => ({
  events: getNormalizedAdvancePlusEvents(events, '', []),
  isInstalled,
  getCurrencyText: (coins: number) => `$${(coins / 1000).toFixed(1)}`,
  onInfoPress: () => undefined,
})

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

export const examples = {
  'Bonus tasks': () => (
    <BonusTasksSection
      {...section([
        makeBonus('A minute and a half left', 0.025),
        makeBonus('Less than a day', 5.5),
        makeBonus('Less than three days', 53),
        makeBonus('Many days', 100),
        makeBonus('Over', 0, { isBoostedEventExpired: true }),
        makeBonus('Reach bakery level 20', 10, done),
      ])}
      isExpired={false}
    />
  ),
  'Bonus tasks, not installed': () => (
    <BonusTasksSection {...section([makeBonus('Reach bakery level 20', 0)], false)} isExpired={false} />
  ),
  'Bonus tasks, all over': () => (
    <BonusTasksSection {...section([makeBonus('Bake 500 pretzels', 0, { isBoostedEventExpired: true })])} isExpired />
  ),
  'Main tasks': () => (
    <MainTasksSection
      {...section([
        makeAdvancePlusEvent(done),
        makeAdvancePlusEvent({
          description: 'Erreiche die Bäckermeisterprüfung im Königreich der Drachen',
          coins: 600,
        }),
        makeAdvancePlusEvent({ description: 'Unlock the Honey Mill', coins: 1_234_567 }),
      ])}
    />
  ),
  Milestones: () => (
    <PlaytimeMilestonesSection
      app={makePartnerApp({ rewardConfig: [{ level: 1, seconds: 3600, value: 360, ...done }] })}
      getCurrencyText={coins => (coins ? '$0.4' : '')}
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
