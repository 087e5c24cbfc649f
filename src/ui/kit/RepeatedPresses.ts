import { useLayoutEffect } from 'react'
import { moveFocus } from '@/platform/focus'
import { ignoreRelease } from '@/platform/ignoreRelease'

/** In points: a finger doesn't come down twice at the very same one. */
const SAME_PLACE = 30
/** Milliseconds from one press to the next. Whoever waits longer has seen what lies there now. */
const NEXT_PRESS = 800
/** Milliseconds after a change. Who is still pressing then means what lies there now, however fast. */
const LONGEST_DOUBT = 2000

export interface Press {
  /** Of the press itself, in milliseconds from whenever: a slow phone hears of it late. */
  time: number
  /** Where a finger came down. */
  place?: { pageX: number; pageY: number }
  /** What a key or a screen reader has pressed. */
  target?: unknown
}

let changes = 0
let changedAt = 0
let ledTo: unknown

/**
 * What lies under the finger no longer does: something comes over the page, shows something else or goes. To be said as
 * soon as it is decided, as a slow phone draws it much later.
 */
export function noteChange() {
  changes += 1
  changedAt = performance.now()
}

/** Says so as well when it is drawn: who presses in between presses what was there before. */
export function useNotedChange(isOpen: boolean, content?: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another content is a change as well
  useLayoutEffect(() => {
    if (!isOpen) return
    const change = () => {
      noteChange()
      // The finger that is down may have come for what was there.
      ignoreRelease()
    }
    change()
    return change
  }, [isOpen, content])
}

/** Takes the keyboard and the screen reader there. Their user, who hasn't moved, may still be pressing what was there before. */
export function leadTo(element: Parameters<typeof moveFocus>[0]) {
  ledTo = element
  moveFocus(element)
}

/** Tells the second press of an impatient user from one that means what has just come or been uncovered there. */
export class RepeatedPresses {
  private last?: Press & { changesBefore: number }

  isMistaken = (press: Press): boolean => {
    const { last } = this
    const isRepeated = last !== undefined && press.time - last.time <= NEXT_PRESS && isAtSamePlace(last, press)
    const changesBefore = isRepeated ? last.changesBefore : changes
    this.last = { ...press, changesBefore }
    return changesBefore !== changes && performance.now() - changedAt <= LONGEST_DOUBT
  }
}

function isAtSamePlace(last: Press, { place, target }: Press): boolean {
  if (!place) return target === last.target || target === ledTo
  return (
    last.place !== undefined && Math.hypot(place.pageX - last.place.pageX, place.pageY - last.place.pageY) <= SAME_PLACE
  )
}
