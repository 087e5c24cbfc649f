import { EventActions, type EventContexts, EventNames, EventValueUnits, type InAppEvent } from './eventVocabulary'

/** By key, in the order in which they are published. */
export type DimensionValues = Readonly<Record<string, string>>

/** Those that were needed until now. */
export const builtEvents: InAppEvent[] = []

export function buildEvent(
  name: EventNames,
  action: EventActions,
  context: EventContexts,
  description: string,
  dimensions: DimensionValues,
  valueDescription = '',
  valueUnit = valueDescription ? EventValueUnits.COUNT : EventValueUnits.NONE,
): InAppEvent {
  const event = {
    name,
    action,
    dimensions: Object.entries(dimensions).map(([key, value]) => ({ key, value })),
    valueDescription,
    valueUnit,
    context,
    description,
  }
  builtEvents.push(event)
  return event
}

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

type Events<K extends string> = Readonly<Record<EventKey<K>, InAppEvent>>

interface Group {
  context: EventContexts
  definitions: Record<string, Definition>
}

/** The events of one part of the app, for `joinEvents`. */
export const buildEvents = <K extends string>(context: EventContexts, definitions: Record<K, Definition>) =>
  ({ context, definitions }) as unknown as Events<K>

type Joined<T> = (T extends unknown ? (part: T) => void : never) extends (all: infer A) => void ? A : never

/** One table of all events. Each is made when it is first read: the app starts with two or three of the five hundred. */
export function joinEvents<A extends Record<string, InAppEvent>, T extends object[]>(ready: A, ...groups: T) {
  const events: Record<string, InAppEvent> = { ...ready }
  let keys: string[] | undefined

  const get = (_: object, key: string) => {
    if (events[key] || typeof key !== 'string') return events[key]
    const stem = key.replace(/(?<=_(BUTTON|CARD))_(CLICK|SHOW)$/, '')
    for (const { context, definitions } of groups as unknown as Group[]) {
      const definition = definitions[stem] ?? definitions[key]
      if (definition) events[key] = eventOfKey(key, context, definition)
    }
    return events[key]
  }
  const ownKeys = () => {
    keys ??= [
      ...Object.keys(ready),
      ...(groups as unknown as Group[]).flatMap(({ definitions }) => Object.keys(definitions).flatMap(toKeys)),
    ]
    return keys
  }
  const getOwnPropertyDescriptor = (_: object, key: string) => ({
    enumerable: true,
    configurable: true,
    value: get(_, key),
  })
  return new Proxy({}, { get, ownKeys, getOwnPropertyDescriptor }) as Joined<A | T[number]>
}

const toKeys = (key: string) => (/_(BUTTON|CARD)$/.test(key) ? [`${key}_CLICK`, `${key}_SHOW`] : [key])
