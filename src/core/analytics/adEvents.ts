/*
 * Defines the ad events as a ready table. They are made by `buildEvent` when the module loads and
 * so enter `builtEvents` at once, while events defined in groups are made on first reading. An
 * event that describes its number gets the unit "count", unless it names another, as the load
 * events do with milliseconds; without a description it carries no number.
 */
import { buildEvent } from './buildEvents'
import { EventActions, EventContexts, EventNames, EventValueUnits } from './eventVocabulary'

const { KV_AD } = EventNames
const { DISCOVER } = EventContexts

/**
 * The bars separate the values from which the caller picks one. Where these constants are spread
 * into an event, their place sets the order of its dimensions, which is the order of publishing.
 */
const UNIT = { kv_ad_unit: 'playtime|advancePlus|advance' }
const ADJOE = { kv_ad_sdk: 'adjoe' }
const ALTERNATIVE = { kv_ad_sdk: 'tapjoy|fyber|bitlabs' }
/**
 * It lacks the "kv_ad_" prefix, so the attribution SDK does not read it; it is there for the app's
 * own analytics.
 */
const PROMOTION = {
  promotion: 'Set for active promotions as provider_factor e.g. adjoe_3x or none if no promotion is active',
}

/** The attribution SDK's own ad events; it reads the four "kv_ad_" dimensions and no other. */
export const adEvents = {
  ADJOE_AD_OPEN: buildEvent(KV_AD, EventActions.OPEN, DISCOVER, 'Adjoe campaigns are about to be shown', ADJOE),
  ADJOE_AD_START: buildEvent(
    KV_AD,
    EventActions.START,
    DISCOVER,
    'Adjoe campaigns are received',
    { ...UNIT, ...ADJOE },
    'amount of ads user received for ad unit',
  ),
  ADJOE_AD_SHOW: buildEvent(
    KV_AD,
    EventActions.SHOW,
    DISCOVER,
    'Adjoe ad is shown',
    {
      kv_ad_bundle_id: 'bundle id of the app',
      ...UNIT,
      ...ADJOE,
      kv_ad_placement: 'where the ad is shown e.g. discover',
      ...PROMOTION,
    },
    'index of the app in the list',
  ),
  ADJOE_AD_CLICK: buildEvent(
    KV_AD,
    EventActions.CLICK,
    DISCOVER,
    'Adjoe ad is clicked',
    { ...UNIT, ...ADJOE, kv_ad_placement: 'discover', kv_ad_bundle_id: 'id of the app', ...PROMOTION },
    'index of the app in the list',
  ),
  ADJOE_AD_LOAD: buildEvent(
    KV_AD,
    EventActions.LOAD,
    DISCOVER,
    'Adjoe campaigns were loaded successfully',
    ADJOE,
    'time in milliseconds it took to load the list',
    EventValueUnits.MILLISECONDS,
  ),
  ALTERNATIVE_AD_LOAD: buildEvent(
    KV_AD,
    EventActions.LOAD,
    DISCOVER,
    'Alternative ad was loaded successfully',
    ALTERNATIVE,
    'time in milliseconds it took to load the ad',
    EventValueUnits.MILLISECONDS,
  ),
  ALTERNATIVE_AD_OPEN: buildEvent(KV_AD, EventActions.OPEN, DISCOVER, 'Alternative ad is opened', ALTERNATIVE),
  ALTERNATIVE_AD_START: buildEvent(KV_AD, EventActions.START, DISCOVER, 'Alternative ad is started', {
    ...ALTERNATIVE,
    ...UNIT,
  }),
}
