import type { EventDimension, InAppEvent } from '@/core/analytics/eventVocabulary'
import { getLogger } from '@/core/moduleLogger'

/** A copy of a catalogue entry with values in some of its dimensions; a dimension that it lacks is not added. */
export function setValueOfDimension(event: InAppEvent, dimensionValues: readonly EventDimension[]): InAppEvent {
  const dimensions = event.dimensions.map(({ key, value }) => ({ key, value }))
  for (const { key, value } of dimensionValues) {
    const dimension = dimensions.find(each => each.key === key)
    if (dimension) dimension.value = value
    else {
      getLogger().error(`Dimension key ${key} does not exist in the predefined event ${event.name}_${event.action}`)
    }
  }
  return { ...event, dimensions }
}
