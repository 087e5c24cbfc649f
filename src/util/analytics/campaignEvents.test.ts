/*
 * Checks which analytics event is chosen for a game's card, buttons and details screen, by its
 * campaign type and whether it is unified. Events are turned back into their keys in QVEvents, and
 * the expected keys are put together from the words in the rows.
 */
import { QVEvents } from '@/core/analytics/QVEvents'
import type { PartnerApp } from '@/core/partnerApp'
import * as choose from './campaignEvents'

/**
 * Looks the event up by identity, so a copy of a catalogue entry gives undefined.
 */
const keyOf = (event: unknown) => Object.entries(QVEvents).find(([, each]) => each === event)?.[0]

// The last three columns are the words filled into the keys for card, confirm and navigate. They
// can differ within a row because the fallbacks do: without a type the card and the navigate
// button count as playtime, the confirm button as unified.
test.each([
  ['offerwall', false, 'PLAYTIME', 'PLAYTIME', 'PLAYTIME'],
  ['offerwall', true, 'UNIFIED', 'UNIFIED', 'UNIFIED'],
  ['advance', false, 'PLAYTIME', 'UNIFIED', 'ADVANCE'],
  ['advance_plus', false, 'ADVANCE_PLUS', 'ADVANCE_PLUS', 'ADVANCE_PLUS'],
  ['advance_plus', true, 'ADVANCE_PLUS', 'ADVANCE_PLUS', 'UNIFIED'],
  [undefined, false, 'PLAYTIME', 'UNIFIED', 'PLAYTIME'],
])('the card of a game of type %s (unified: %s)', (type, isUnified, card, confirm, navigate) => {
  expect(keyOf(choose.getCardShowEventFromCampaignType(type, isUnified))).toBe(`${card}_CARD_SHOW`)
  for (const action of ['click', 'show']) {
    const ending = `BUTTON_${action.toUpperCase()}`
    const confirmEvent = choose.getConfirmButtonEventFromCampaignType(type, isUnified, action)
    expect(keyOf(confirmEvent)).toBe(`PLAY_APP_${confirm}_OFFER_WALL_CONFIRM_${ending}`)
    const navigateEvent = choose.getNavigateButtonEventFromCampaignType(type, isUnified, action)
    expect(keyOf(navigateEvent)).toBe(`GAME_DETAILS_${navigate}_NAVIGATE_TO_${ending}`)
  }
})

test('what no choice knows counts as a click on a unified game', () => {
  const { PLAY_APP_UNIFIED_OFFER_WALL_CONFIRM_BUTTON_CLICK, GAME_DETAILS_UNIFIED_NAVIGATE_TO_BUTTON_CLICK } = QVEvents
  expect(choose.getConfirmButtonEventFromCampaignType('offerwall', false, 'open')).toBe(
    PLAY_APP_UNIFIED_OFFER_WALL_CONFIRM_BUTTON_CLICK,
  )
  // A type without an entry ends in the click event even though show was asked for.
  expect(choose.getNavigateButtonEventFromCampaignType('', false, 'show')).toBe(
    GAME_DETAILS_UNIFIED_NAVIGATE_TO_BUTTON_CLICK,
  )
})

// In the last row an unknown type gets the playtime screen but the unified buttons.
test.each([
  ['offerwall', false, 'PLAYTIME', 'PLAYTIME'],
  ['advance', false, 'ADVANCE', 'ADVANCE'],
  ['advance_plus', false, 'ADVANCE_PLUS', 'ADVANCE_PLUS'],
  ['advance_plus', true, 'UNIFIED', 'UNIFIED'],
  ['other', false, 'PLAYTIME', 'UNIFIED'],
])('the details of a game of type %s (unified: %s)', (campaignType, isUnified, screen, button) => {
  const eventConfigs = { timeRewardMultiplierConfig: { isPlaytimeWithMultiplier: isUnified } }
  // The cast allows an app with just the two fields that the rows vary.
  const app = { campaignType, eventConfigs } as PartnerApp
  expect(keyOf(choose.getAppDetailsScreenShowEvent(app))).toBe(`APP_DETAILS_${screen}_SCREEN_SHOW`)
  expect(keyOf(choose.getAppDetailsScreenShowEventV2(app))).toBe(`APP_DETAILS_${screen}_SCREEN_SHOW_V2`)
  for (const [isInstalled, verb] of [[false, 'INSTALL'] as const, [true, 'LAUNCH'] as const]) {
    const first = choose.getInstallLaunchButtonEvent(app, isInstalled)
    expect([first.showEvent, first.clickEvent].map(keyOf)).toEqual([
      `${verb}_${button}_GAME_BUTTON_SHOW`,
      `${verb}_${button}_GAME_BUTTON_CLICK`,
    ])
    const second = choose.getInstallLaunchButtonEventV2(app, isInstalled)
    // Without the multiplier the second design has the same buttons for each campaign type.
    expect([second.showEvent, second.clickEvent].map(keyOf)).toEqual(
      isUnified
        ? [`${verb}_UNIFIED_GAME_BUTTON_SHOW_V2`, `${verb}_UNIFIED_GAME_BUTTON_CLICK_V2`]
        : [`GAME_DETAILS_V2_${verb}_BUTTON_SHOW`, `GAME_DETAILS_V2_${verb}_BUTTON_CLICK`],
    )
  }
})
