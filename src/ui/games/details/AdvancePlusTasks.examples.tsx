import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { AdvancePlusTasks } from './AdvancePlusTasks'

const HOUR = 3_600_000
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString()
const bonus = { isBoostedEvent: true, timedCoins: 2400, boostedEventExpiresAt: inHours(5.5) }

const makeGame = (...sequentialEvents: ReturnType<typeof makeAdvancePlusEvent>[]) =>
  makePartnerApp({
    campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
    advancePlusConfig: {
      sequentialEvents,
      bonusEvents: [],
      highestBonusEventCoins: 0,
      highestSequentialEventCoins: 0,
    },
  })

const game = makeGame(
  makeAdvancePlusEvent({ description: 'Reach bakery level 5', coins: 200, rewardedAt: inHours(-3) }),
  makeAdvancePlusEvent({ description: 'Reach bakery level 12', coins: 600 }),
  makeAdvancePlusEvent({ description: 'Reach bakery level 20', coins: 1200, ...bonus }),
  makeAdvancePlusEvent({ description: 'Bake 500 pretzels', coins: 3600 }),
)
const gameWithBonuses = makeGame(
  makeAdvancePlusEvent({ description: 'Reach bakery level 5', coins: 200, ...bonus, rewardedAt: inHours(-3) }),
  makeAdvancePlusEvent({ description: 'Reach bakery level 12', coins: 600, ...bonus }),
  makeAdvancePlusEvent({ description: 'Bake 500 pretzels', coins: 3600, ...bonus, isBoostedEventExpired: true }),
)
const longGame = makeGame(
  makeAdvancePlusEvent({ description: 'Erreiche die Drachenbäckereimeisterprüfung in der zwölften Saison', ...bonus }),
  makeAdvancePlusEvent({ description: 'Erreiche die Drachenbäckereimeisterprüfung', coins: 123_456 }),
)

export const examples = {
  'Not installed': () => <AdvancePlusTasks app={game} isInstalled={false} isExpired={false} />,
  Installed: () => <AdvancePlusTasks app={game} isInstalled isExpired={false} />,
  'Bonuses paid, running and missed': () => <AdvancePlusTasks app={gameWithBonuses} isInstalled isExpired={false} />,
  'Long words': () => <AdvancePlusTasks app={longGame} isInstalled isExpired={false} />,
  'Out of time': () => <AdvancePlusTasks app={game} isInstalled isExpired />,
}
