/*
 * Shows the task list of one game before installation, in progress, with bonuses, with long words
 * and out of time.
 */
import { findPartnerGame, installedFor } from '@/testing/partnerGames'
import { AdvancePlusTasks } from './AdvancePlusTasks'

/**
 * Finished tasks are given by their description, so these texts have to match those of the tasks
 * exactly.
 */
const progress = installedFor(0.3, {
  finished: { 'Reach bakery level 5': new Date().toISOString(), 'Reach bakery level 20': new Date().toISOString() },
})
const game = findPartnerGame('Dragon & Dough', progress)
/**
 * Reuses the same progress. Level 20 is finished there and makes the paid bonus; the other two are
 * the running and the missed one. The empty tasks leave the bonuses alone in the list.
 */
const gameWithBonuses = findPartnerGame('Dragon & Dough', progress, {
  tasks: [],
  bonusTasks: [
    ['Reach bakery level 20', 800, 2400, 6],
    ['Bake 500 pretzels', 1200, 3600, 54],
    ['Open on the first day', 3600, 7200, 1],
  ],
})
/**
 * One word too long to break at a space, beside a six-digit reward, shows how the row copes with
 * little room.
 */
const longGame = findPartnerGame('Dragon & Dough', installedFor(0), {
  tasks: [['Erreiche die Drachenbäckereimeisterprüfung', 123_456]],
  bonusTasks: [['Erreiche die Drachenbäckereimeisterprüfung in der zwölften Saison', 200, 2400, 6]],
})

export const examples = {
  'Not installed': () => (
    <AdvancePlusTasks app={findPartnerGame('Dragon & Dough')} isInstalled={false} isExpired={false} />
  ),
  Installed: () => <AdvancePlusTasks app={game} isInstalled isExpired={false} />,
  'Bonuses paid, running and missed': () => <AdvancePlusTasks app={gameWithBonuses} isInstalled isExpired={false} />,
  'Long words': () => <AdvancePlusTasks app={longGame} isInstalled isExpired={false} />,
  'Out of time': () => <AdvancePlusTasks app={game} isInstalled isExpired />,
}
