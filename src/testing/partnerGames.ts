import type { PartnerApp } from '@/core/partnerApp'
import { SIMULATED_APPS } from '@/platform/simulated/games'
import { type Progress, toStudioApp } from '@/platform/simulated/toStudioApp'
import { mapStudioAppToPartnerApp } from '@/util/games/mapStudioAppToPartnerApp'

/** A game as the simulated phone's offerwall has it, with all that it pays. */
export function findPartnerGame(name: string, progress?: Progress): PartnerApp {
  const game = SIMULATED_APPS.find(app => app.name === name)
  if (!game) throw new Error(`There is no game "${name}"`)
  return mapStudioAppToPartnerApp(toStudioApp(game, progress))
}
