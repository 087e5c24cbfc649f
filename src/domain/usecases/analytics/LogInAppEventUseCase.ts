/*
 * Fills the caller's dimension values into an event, checks the result and hands it to the
 * analytics repository. The checks run in order and the first one that fails decides the message.
 * A refusal arrives as an error of the returned stream, so callers have to subscribe to learn of
 * it.
 */
import { EMPTY, type Observable, throwError } from 'rxjs'
import {
  EventActions,
  type EventDimension,
  EventDimensionKeys,
  EventValueUnits,
  type InAppEvent,
} from '@/core/analytics/eventVocabulary'
import { isPredefinedEvent } from '@/core/analytics/QVEvents'
import { getLogger } from '@/core/moduleLogger'
import type { AnalyticsRepository } from '@/data/repositories/AnalyticsRepository'
import { setValueOfDimension } from '@/util/analytics/setValueOfDimension'
import { addContextToErrors } from '@/util/streams'

/** The gate before the analytics: it lets through what agrees with the catalogue of events. */
export class LogInAppEventUseCase {
  static readonly needs = ['AnalyticsRepository'] as const

  constructor(private readonly analyticsRepository: AnalyticsRepository) {}

  /** Checks and publishes at the call; the stream tells how it went. */
  call(event?: InAppEvent, value?: number, dimensionValues?: readonly EventDimension[]): Observable<unknown> {
    const filled = event && dimensionValues ? setValueOfDimension(event, dimensionValues) : event
    // Has to come before the other checks, which could refuse the event. EMPTY completes without a
    // value, so a caller that waits with firstValueFrom or lastValueFrom needs a default.
    if (filled?.action === EventActions.NO_OP) return EMPTY
    if (!filled || !isPredefinedEvent(filled)) return refuse('Not a predefined event')

    const { name, action, dimensions, valueUnit } = filled
    const element = dimensions.find(({ key }) => key === EventDimensionKeys.KV_ELEMENT)
    // Names that begin with kv_ may go without the element; their title then ends in "unknown".
    if (!element && !name.startsWith('kv_')) return refuse('Event dimension kv_element is missing')
    // A value and a unit go together. The comparison is with undefined because 0 is a proper
    // value: 0 with COUNT passes, 0 with NONE is refused.
    if (valueUnit === EventValueUnits.NONE) {
      if (value !== undefined) return refuse('Event value is set but unit is NONE. Please remove the value.')
    } else if (value === undefined) {
      return refuse('Event value is not set but unit is not NONE. Please set the value.')
    }

    // Names the event in the log and in errors. An element with an empty value also becomes
    // "unknown", because || is used and not ??.
    const title = `${name}_${action}_${element?.value || 'unknown'}`
    getLogger().debug(title)
    return this.analyticsRepository
      .logInAppEvent(filled, value)
      .pipe(addContextToErrors(`failed to log in-app event ${title}`))
  }
}

function refuse(reason: string): Observable<never> {
  return throwError(() => new Error(reason))
}
