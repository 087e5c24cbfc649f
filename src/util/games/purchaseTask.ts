/*
 * Finds the bonus task that stands for a purchase in a game and tells whether there is one, its
 * text and its coins. All exports rest on the same search, which runs anew at each call and keeps
 * nothing between them.
 */
import { type AdvancePlusEvent, CAMPAIGN_TYPE_ADVANCE_PLUS, type PartnerApp } from '@/core/partnerApp'
import { getShownBonusEvents } from './advancePlusEvents'
import { isCompletedTask } from './tasks'

/** The task for a purchase in the game: its first open bonus task without a boost. */
function getPurchaseTask(app: PartnerApp): AdvancePlusEvent | undefined {
  return getShownBonusEvents(app).find(event => !isCompletedTask(event) && !event.isBoostedEvent)
}

export const checkIfIapEventAvailable = (app: PartnerApp): boolean => !!getPurchaseTask(app)
export const getIapEventDescription = (app: PartnerApp): string => getPurchaseTask(app)?.description ?? ''
export const getIapEventCoins = (app: PartnerApp): number => getPurchaseTask(app)?.coins ?? 0

/**
 * Unlike the three above, this looks at the campaign type first: a game of another type is
 * reported as not available, with 0 coins and no text, whatever tasks it has.
 */
export function getIapEventDetails(app: PartnerApp) {
  const task = app.campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS ? getPurchaseTask(app) : undefined
  return {
    status: task ? 'available' : 'not_available',
    rewardAmount: task?.coins ?? 0,
    description: task?.description ?? '',
  }
}
