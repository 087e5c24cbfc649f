/*
 * Checks the table of analytics events in three ways: every entry has the dimensions and units it
 * needs, sample keys yield the right name and action, and an event is recognised by that pair
 * alone.
 */
import { EventDimensionKeys, EventValueUnits } from './eventVocabulary'
import { isPredefinedEvent, QVEvents } from './QVEvents'

const { KV_ELEMENT, KV_AD_SDK, KV_AD_UNIT, KV_AD_PLACEMENT, KV_AD_BUNDLE_ID } = EventDimensionKeys
/**
 * Dimensions that an ad event needs, by its action. An action not listed, such as "load" or
 * "open", needs only the SDK.
 */
const NEEDED_BY_ADS: Partial<Record<string, string[]>> = {
  show: [KV_AD_SDK, KV_AD_UNIT, KV_AD_PLACEMENT, KV_AD_BUNDLE_ID],
  click: [KV_AD_SDK, KV_AD_UNIT, KV_AD_PLACEMENT, KV_AD_BUNDLE_ID],
  start: [KV_AD_SDK, KV_AD_UNIT],
}

test('every entry has the form that publishing relies on', () => {
  const entries = Object.entries(QVEvents)
  // Without this an empty table would pass, since the loop below would check nothing.
  expect(entries).not.toHaveLength(0)
  for (const [key, { name, action, dimensions, valueUnit, valueDescription }] of entries) {
    const dimensionKeys = dimensions.map(dimension => dimension.key)
    const needed = name === 'kv_ad' ? (NEEDED_BY_ADS[action] ?? [KV_AD_SDK]) : [KV_ELEMENT]
    const known: string[] = Object.values(EventDimensionKeys)
    // The key stands on both sides so that a failure prints which entry is incomplete.
    expect({ key, missing: needed.filter(each => !dimensionKeys.includes(each)) }).toEqual({ key, missing: [] })
    // Only keys with the "kv_" prefix must be in the vocabulary; the app's own, such as
    // `promotion`, pass.
    expect(dimensionKeys.filter(each => each.startsWith('kv_') && !known.includes(each))).toEqual([])
    // Unit and description go together: "none" demands an empty description, any other unit a
    // filled one.
    expect({ key, counts: valueUnit !== EventValueUnits.NONE }).toEqual({ key, counts: valueDescription !== '' })
  }
})

test('a key tells what happened to what', () => {
  expect(QVEvents.BOOST_WEEKEND_CONFIRM_BUTTON_CLICK).toEqual({
    name: 'button',
    action: 'click',
    dimensions: [{ key: 'kv_element', value: 'confirmWeekendBoost' }],
    valueDescription: '',
    valueUnit: 'none',
    context: 'discover',
    description: 'Weekend boost confirm button is clicked',
  })
  expect(QVEvents.FACE_VERIFICATION_REVIEW).toMatchObject({ name: 'verification', action: 'review' })
  // CLICK and CLOSE are both action words; the last one counts, and CLOSE stands for "cancel".
  expect(QVEvents.CLICK_OFFER_SNACKBAR_CLOSE).toMatchObject({ name: 'snackbar', action: 'cancel' })
  // DETAILS would mean a button, but CARD comes later and wins. The action need not be the key's
  // last word.
  expect(QVEvents.GAME_DETAILS_V2_QUEST_CARD_SHOW_NO_QUESTS).toMatchObject({ name: 'card', action: 'show' })
})

test('an event is known by its name and action', () => {
  const { DISCOVER_SCREEN_SHOW, ADJOE_AD_LOAD } = QVEvents
  const withoutElement = { ...DISCOVER_SCREEN_SHOW, dimensions: [] }
  expect(isPredefinedEvent(withoutElement)).toBe(true)
  // Name and action each occur in the table, but no entry has both together.
  expect(isPredefinedEvent({ name: DISCOVER_SCREEN_SHOW.name, action: ADJOE_AD_LOAD.action })).toBe(false)
})
