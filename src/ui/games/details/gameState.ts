import type { PartnerApp } from '@/core/partnerApp'
import { getPostbackDaysLeft, isPostbackExpired } from '@/util/games/postback'

export interface GameState {
  app: PartnerApp
  isInstalled: boolean
  /** The game pays no more. */
  isExpired: boolean
  /** For how many days it still pays. */
  leftDays: number
}

export const getGameState = (app: PartnerApp): GameState => ({
  app,
  isInstalled: app.installDate !== '',
  isExpired: isPostbackExpired(app.installDate, app.postbackDuration),
  leftDays: getPostbackDaysLeft(app.installDate, app.postbackDuration),
})
