/*
 * Maps a catalogue event to the shape the attribution SDK takes and hands it to the publisher.
 * Events named KV_AD become ad events with fixed attributes; the others become app events that
 * carry their action as a dimension. The value is then written onto the event just built, and a
 * failure on the way reaches the caller through the stream.
 */
import { type Observable, throwError } from 'rxjs'
import {
  EventActions,
  EventDimensionKeys,
  EventNames,
  EventValueUnits,
  type InAppEvent,
} from '@/core/analytics/eventVocabulary'
import type { KestravaAdEvent, KestravaEvent, KestravaValue } from '@/platform/kestrava'
import type { Contract } from '@/util/streams'
import type { InAppEventPublishingDataSource } from '../sources/InAppEventPublishingDataSource'

const { CLICK, SHOW, START } = EventActions

/**
 * The units with a counterpart in the SDK; a value in another unit is left off the event.
 */
const KV_UNITS: Partial<Record<EventValueUnits, KestravaValue['unit']>> = {
  [EventValueUnits.SECONDS]: 'seconds',
  [EventValueUnits.MILLISECONDS]: 'milliseconds',
  [EventValueUnits.COUNT]: 'count',
}

/** Turns the catalogue's events into those of the attribution SDK. */
export class AnalyticsRepositoryImpl {
  static readonly needs = ['InAppEventPublishingDataSource'] as const

  constructor(private readonly publisher: InAppEventPublishingDataSource) {}

  /**
   * The event is built at the call, not on subscription. The mappers throw on an incomplete event,
   * and the catch turns that into a stream that fails.
   */
  logInAppEvent(event: InAppEvent, value?: number): Observable<unknown> {
    try {
      const kvEvent = event.name === EventNames.KV_AD ? getKvAdEvent(event) : getKvAppEvent(event)
      this.applyValue(kvEvent, event, value)
      return this.publisher.publishEvent(kvEvent)
    } catch (error) {
      return throwError(() => error)
    }
  }

  applyValue(kvEvent: KestravaEvent, { valueUnit }: InAppEvent, value?: number) {
    const unit = KV_UNITS[valueUnit]
    // Compared with undefined so that 0 still counts: 0 in SECONDS becomes an amount of 0 with the
    // unit 'seconds'.
    if (value !== undefined && unit) kvEvent.value = { amount: value, unit }
  }
}

export type AnalyticsRepository = Contract<AnalyticsRepositoryImpl>

function getKvAppEvent({ name, action, dimensions }: InAppEvent): KestravaEvent {
  if (!action) throw new Error('Missing action')
  return { kind: 'app', name, dimensions: [{ key: 'kv_action', value: action }, ...dimensions] }
}

/** The SDK's ad events have a fixed set of attributes; which of them must be there depends on the action. */
function getKvAdEvent(event: InAppEvent): KestravaAdEvent {
  const { action } = event
  // The key is looked up only for the listed actions, and then its absence throws. START thus
  // needs an ad unit but leaves placement and bundleId undefined, while CLICK and SHOW need all
  // three.
  const getFor = (actions: EventActions[], key: EventDimensionKeys) =>
    actions.includes(action) ? getDimensionValueForKey(event, key) : undefined
  return {
    kind: 'ad',
    action,
    adSdkName: getDimensionValueForKey(event, EventDimensionKeys.KV_AD_SDK),
    placement: getFor([CLICK, SHOW], EventDimensionKeys.KV_AD_PLACEMENT),
    adUnit: getFor([CLICK, SHOW, START], EventDimensionKeys.KV_AD_UNIT),
    bundleId: getFor([CLICK, SHOW], EventDimensionKeys.KV_AD_BUNDLE_ID),
  }
}

function getDimensionValueForKey({ name, action, dimensions }: InAppEvent, key: EventDimensionKeys): string {
  // With duplicate keys the first one wins. Only the presence of the dimension is checked, not its
  // text.
  const dimension = dimensions.find(known => known.key === key)
  if (!dimension) throw new Error(`${name} with action ${action} is missing dimension for key: ${key}`)
  return dimension.value
}
