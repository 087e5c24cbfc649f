/*
 * Tables from a campaign's type to the analytics events of its buttons and screens. Each getter
 * builds its table anew, and a type without an entry gives undefined, so the caller has to bring a
 * fallback. Button tables lead on by action or by install and launch, screen tables straight to
 * the event.
 */
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { type ButtonKey, buttonEvents, QVEvents } from '@/core/analytics/QVEvents'
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME } from '@/core/partnerApp'

/** By what the backend calls the type of a campaign, which may be one that the app doesn't know. */
type ByCampaignType<T> = Partial<Record<string, T>>
/**
 * The keys in use are click and show; another action finds nothing.
 */
type ByAction = Partial<Record<string, InAppEvent>>
type ButtonEvents = ReturnType<typeof buttonEvents>

/**
 * Renames the pair from buttonEvents so that an action's name can serve as the key.
 */
function byAction(key: ButtonKey): ByAction {
  const { clickEvent, showEvent } = buttonEvents(key)
  return { click: clickEvent, show: showEvent }
}

export const getNavigateButtonEventMap = (): ByCampaignType<ByAction> => ({
  [CAMPAIGN_TYPE_PLAYTIME]: byAction('GAME_DETAILS_PLAYTIME_NAVIGATE_TO_BUTTON'),
  [CAMPAIGN_TYPE_ADVANCE_PLUS]: byAction('GAME_DETAILS_ADVANCE_PLUS_NAVIGATE_TO_BUTTON'),
  [CAMPAIGN_TYPE_ADVANCE]: byAction('GAME_DETAILS_ADVANCE_NAVIGATE_TO_BUTTON'),
})

export const getScreenShowEventMap = (): ByCampaignType<InAppEvent> => ({
  [CAMPAIGN_TYPE_PLAYTIME]: QVEvents.APP_DETAILS_PLAYTIME_SCREEN_SHOW,
  [CAMPAIGN_TYPE_ADVANCE]: QVEvents.APP_DETAILS_ADVANCE_SCREEN_SHOW,
  [CAMPAIGN_TYPE_ADVANCE_PLUS]: QVEvents.APP_DETAILS_ADVANCE_PLUS_SCREEN_SHOW,
})

export const getScreenShowEventMapV2 = (): ByCampaignType<InAppEvent> => ({
  [CAMPAIGN_TYPE_PLAYTIME]: QVEvents.APP_DETAILS_PLAYTIME_SCREEN_SHOW_V2,
  [CAMPAIGN_TYPE_ADVANCE]: QVEvents.APP_DETAILS_ADVANCE_SCREEN_SHOW_V2,
  [CAMPAIGN_TYPE_ADVANCE_PLUS]: QVEvents.APP_DETAILS_ADVANCE_PLUS_SCREEN_SHOW_V2,
})

/**
 * What comes out for install or launch is the whole click and show pair, not one event as with
 * byAction.
 */
export const getCampaignEventMap = (): ByCampaignType<{ install: ButtonEvents; launch: ButtonEvents }> => ({
  [CAMPAIGN_TYPE_PLAYTIME]: {
    install: buttonEvents('INSTALL_PLAYTIME_GAME_BUTTON'),
    launch: buttonEvents('LAUNCH_PLAYTIME_GAME_BUTTON'),
  },
  [CAMPAIGN_TYPE_ADVANCE]: {
    install: buttonEvents('INSTALL_ADVANCE_GAME_BUTTON'),
    launch: buttonEvents('LAUNCH_ADVANCE_GAME_BUTTON'),
  },
  [CAMPAIGN_TYPE_ADVANCE_PLUS]: {
    install: buttonEvents('INSTALL_ADVANCE_PLUS_GAME_BUTTON'),
    launch: buttonEvents('LAUNCH_ADVANCE_PLUS_GAME_BUTTON'),
  },
})

/**
 * There is no entry for CAMPAIGN_TYPE_ADVANCE, and unified is a key of its own rather than a
 * campaign type: getConfirmButtonEventFromCampaignType asks for it when a game has no events of
 * its own.
 */
export const getConfirmButtonEventMap = (): ByCampaignType<ByAction> => ({
  [CAMPAIGN_TYPE_PLAYTIME]: byAction('PLAY_APP_PLAYTIME_OFFER_WALL_CONFIRM_BUTTON'),
  [CAMPAIGN_TYPE_ADVANCE_PLUS]: byAction('PLAY_APP_ADVANCE_PLUS_OFFER_WALL_CONFIRM_BUTTON'),
  unified: byAction('PLAY_APP_UNIFIED_OFFER_WALL_CONFIRM_BUTTON'),
})
