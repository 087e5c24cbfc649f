/*
 * Chooses the analytics event for a game's card, buttons and details screen from its campaign type
 * and whether it is unified. The card, confirm and navigate functions are told isUnified by the
 * caller, while those that take an app ask isUnifiedApp. Types without events of their own fall
 * back to playtime or unified ones, depending on the function.
 */
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { buttonEvents, QVEvents } from '@/core/analytics/QVEvents'
import {
  CAMPAIGN_TYPE_ADVANCE,
  CAMPAIGN_TYPE_ADVANCE_PLUS,
  CAMPAIGN_TYPE_PLAYTIME,
  type PartnerApp,
} from '@/core/partnerApp'
import { isUnifiedApp } from '../games/multiplierEvents'
import {
  getCampaignEventMap,
  getConfirmButtonEventMap,
  getNavigateButtonEventMap,
  getScreenShowEventMap,
  getScreenShowEventMapV2,
} from './campaignEventMaps'

const AD_UNITS: Partial<Record<string, string>> = {
  [CAMPAIGN_TYPE_PLAYTIME]: 'playtime',
  [CAMPAIGN_TYPE_ADVANCE_PLUS]: 'advancePlus',
  [CAMPAIGN_TYPE_ADVANCE]: 'advance',
}

export const getAdUnitFromAdjoeCampaignType = (campaignType?: string) => AD_UNITS[campaignType ?? ''] ?? 'unknown'

export function getCardShowEventFromCampaignType(campaignType: string | undefined, isUnified: boolean): InAppEvent {
  // Advance plus comes first, so isUnified doesn't change its card; a plain advance game gets the
  // playtime card.
  if (campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS) return QVEvents.ADVANCE_PLUS_CARD_SHOW
  return campaignType === CAMPAIGN_TYPE_PLAYTIME && isUnified ? QVEvents.UNIFIED_CARD_SHOW : QVEvents.PLAYTIME_CARD_SHOW
}

/** `action` is "click" or "show". */
export function getConfirmButtonEventFromCampaignType(
  campaignType: string | undefined,
  isUnified: boolean,
  action: string,
): InAppEvent {
  // TypeScript follows this constant back to campaignType, which is how it knows below that the
  // key is not undefined.
  const hasOwnEvents =
    campaignType === CAMPAIGN_TYPE_ADVANCE_PLUS || (campaignType === CAMPAIGN_TYPE_PLAYTIME && !isUnified)
  const events = getConfirmButtonEventMap()[hasOwnEvents ? campaignType : 'unified']
  // The fallback is for an action other than click or show, as the key above has an entry in the
  // table.
  return events?.[action] ?? QVEvents.PLAY_APP_UNIFIED_OFFER_WALL_CONFIRM_BUTTON_CLICK
}

/** `action` is "click" or "show". */
export function getNavigateButtonEventFromCampaignType(
  campaignType: string | undefined,
  isUnified: boolean,
  action: string,
): InAppEvent {
  const { clickEvent, showEvent } = buttonEvents('GAME_DETAILS_UNIFIED_NAVIGATE_TO_BUTTON')
  // For a unified game anything but click counts as show; in the line below, an unknown action or
  // type counts as click, and a missing type as playtime.
  if (isUnified) return action === 'click' ? clickEvent : showEvent
  return getNavigateButtonEventMap()[campaignType ?? CAMPAIGN_TYPE_PLAYTIME]?.[action] ?? clickEvent
}

export function getAppDetailsScreenShowEvent(app: PartnerApp): InAppEvent {
  if (isUnifiedApp(app)) return QVEvents.APP_DETAILS_UNIFIED_SCREEN_SHOW
  return getScreenShowEventMap()[app.campaignType ?? ''] ?? QVEvents.APP_DETAILS_PLAYTIME_SCREEN_SHOW
}

/** For the second design of the screen. */
export function getAppDetailsScreenShowEventV2(app: PartnerApp): InAppEvent {
  if (isUnifiedApp(app)) return QVEvents.APP_DETAILS_UNIFIED_SCREEN_SHOW_V2
  return getScreenShowEventMapV2()[app.campaignType ?? ''] ?? QVEvents.APP_DETAILS_PLAYTIME_SCREEN_SHOW_V2
}

export function getInstallLaunchButtonEvent(app: PartnerApp, isInstalled: boolean) {
  // A unified game skips the table, whatever its type, and shares the last line with types that
  // have no entry.
  const events = isUnifiedApp(app) ? undefined : getCampaignEventMap()[app.campaignType ?? '']
  if (events) return isInstalled ? events.launch : events.install
  return buttonEvents(isInstalled ? 'LAUNCH_UNIFIED_GAME_BUTTON' : 'INSTALL_UNIFIED_GAME_BUTTON')
}

/** For the second design of the screen. */
export function getInstallLaunchButtonEventV2(app: PartnerApp, isInstalled: boolean) {
  // Unlike in the first design, the campaign type plays no part in the choice.
  if (!isUnifiedApp(app)) {
    return buttonEvents(isInstalled ? 'GAME_DETAILS_V2_LAUNCH_BUTTON' : 'GAME_DETAILS_V2_INSTALL_BUTTON')
  }
  return isInstalled
    ? {
        showEvent: QVEvents.LAUNCH_UNIFIED_GAME_BUTTON_SHOW_V2,
        clickEvent: QVEvents.LAUNCH_UNIFIED_GAME_BUTTON_CLICK_V2,
      }
    : {
        showEvent: QVEvents.INSTALL_UNIFIED_GAME_BUTTON_SHOW_V2,
        clickEvent: QVEvents.INSTALL_UNIFIED_GAME_BUTTON_CLICK_V2,
      }
}
