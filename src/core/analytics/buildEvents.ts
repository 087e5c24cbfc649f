import { EventActions, type EventContexts, EventNames, EventValueUnits, type InAppEvent } from './eventVocabulary'

/** By key, in the order in which they are published. */
export type DimensionValues = Readonly<Record<string, string>>

export const buildEvent = (
  name: EventNames,
  action: EventActions,
  context: EventContexts,
  description: string,
  dimensions: DimensionValues,
  valueDescription = '',
  valueUnit = valueDescription ? EventValueUnits.COUNT : EventValueUnits.NONE,
): InAppEvent => ({
  name,
  action,
  dimensions: Object.entries(dimensions).map(([key, value]) => ({ key, value })),
  valueDescription,
  valueUnit,
  context,
  description,
})

/** The element, further dimensions, and what the event's number counts if it carries one. */
type Definition = string | readonly [element: string, dimensions: DimensionValues, counted?: string]

type EventKey<K extends string> = K extends `${string}_${'BUTTON' | 'CARD'}` ? `${K}_${'CLICK' | 'SHOW'}` : K

/** Which word of a key stands for which name. */
const NAMES: Partial<Record<string, EventNames>> = {
  ...EventNames,
  BANNER: EventNames.CARD,
  DETAILS: EventNames.BUTTON,
  LEVEL: EventNames.PROGRESSION,
  LOGIN: EventNames.KV_LOGIN,
  SHEET: EventNames.BOTTOMSHEET,
}

/** Which word of a key stands for which action, and how its description ends. */
const ACTIONS: Partial<Record<string, readonly [EventActions, string]>> = {
  SHOW: [EventActions.SHOW, 'is shown'],
  CLICK: [EventActions.CLICK, 'is clicked'],
  CLOSE: [EventActions.CANCEL, 'is closed'],
  START: [EventActions.START, 'process is started'],
  CANCEL: [EventActions.CANCEL, 'process is cancelled'],
  REVIEW: [EventActions.REVIEW, 'process is in review'],
  FINISH: [EventActions.FINISH, 'process is finished'],
  PROVIDE: [EventActions.PROVIDE, 'is provided'],
  GRANT: [EventActions.GRANT, 'is granted'],
  CONFIRM: [EventActions.CONFIRM, 'is confirmed'],
  IMPRESSION: [EventActions.IMPRESSION, 'is seen'],
  REACHED: [EventActions.REACHED, 'is reached'],
}

/** Reads name, action and description out of the key: of the words that could tell, the last one does. */
function eventOfKey(key: string, context: EventContexts, definition: Definition): InAppEvent {
  const words = key.split('_')
  const name = NAMES[words.findLast(word => NAMES[word]) ?? '']
  const actionAt = words.findLastIndex(word => ACTIONS[word])
  const [action, ending] = ACTIONS[words[actionAt]] ?? []
  if (!name || !action) throw new Error(`The key ${key} does not tell what happened to what`)

  const subject = words
    .filter((_, index) => index !== actionAt)
    .join(' ')
    .toLowerCase()
    // Boosts are called by their kind first.
    .replace(/^boost (weekend|evening|triple)/, '$1 boost')
  const description = `${subject.charAt(0).toUpperCase()}${subject.slice(1)} ${ending}`
  const [element, dimensions, counted] = typeof definition === 'string' ? [definition] : definition
  return buildEvent(name, action, context, description, { kv_element: element, ...dimensions }, counted)
}

export function buildEvents<K extends string>(context: EventContexts, definitions: Record<K, Definition>) {
  const entries = Object.entries<Definition>(definitions).flatMap(([key, definition]) => {
    const keys = /_(BUTTON|CARD)$/.test(key) ? [`${key}_CLICK`, `${key}_SHOW`] : [key]
    return keys.map(each => [each, eventOfKey(each, context, definition)])
  })
  return Object.fromEntries(entries) as Readonly<Record<EventKey<K>, InAppEvent>>
}
