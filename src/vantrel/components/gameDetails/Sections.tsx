/*
 * Picks the sections of a game by its campaign type and orders them. Playtime games get an
 * optional quick win card above their milestones; advance plus games get bonus and main tasks;
 * other types get nothing. shouldPlaceMainTasksFirst does two jobs, as it moves the main tasks up
 * and marks the bonus section as expired.
 */
import { CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME, type PartnerApp } from '@/core/partnerApp'
import type { NormalizedAdvancePlusEvent } from '@/util/games/advancePlusEvents'
import type { GameFigures } from '@/util/games/gameDetails'
import { PlaytimeMilestonesSection, PlaytimeQuickWinCard } from './playtimeSections'
import { BonusTasksSection, MainTasksSection } from './taskSections'

interface Props {
  game: PartnerApp
  figures: GameFigures
  onInfoPress: (event: NormalizedAdvancePlusEvent) => void
}

/** How a game pays: by the minute or by the task. Bonuses come first, until all of them are over. */
export function Sections({ game, figures, onInfoPress }: Props) {
  const { getCurrencyText, boostedBonusEvents, mainTaskEvents, shouldPlaceMainTasksFirst } = figures
  if (game.campaignType === CAMPAIGN_TYPE_PLAYTIME) {
    return (
      <>
        {figures.showPlaytimeQuickWin && <PlaytimeQuickWinCard coinsPerMinute={figures.playtimeCoinsPerMinute} />}
        <PlaytimeMilestonesSection app={game} getCurrencyText={getCurrencyText} />
      </>
    )
  }
  if (game.campaignType !== CAMPAIGN_TYPE_ADVANCE_PLUS) return null

  // An empty installDate stands for a game that isn't installed.
  const common = { getCurrencyText, onInfoPress, isInstalled: game.installDate !== '' }
  // Built once and placed in one of two spots below. Without main tasks it is false, which React
  // renders as nothing.
  const mainTasks = mainTaskEvents.length > 0 && <MainTasksSection {...common} events={mainTaskEvents} />
  return (
    <>
      {shouldPlaceMainTasksFirst && mainTasks}
      {boostedBonusEvents.length > 0 && (
        <BonusTasksSection {...common} events={boostedBonusEvents} isExpired={shouldPlaceMainTasksFirst} />
      )}
      {!shouldPlaceMainTasksFirst && mainTasks}
    </>
  )
}
