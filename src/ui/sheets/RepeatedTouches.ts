/** In points: a finger doesn't come down twice at the very same one. */
const SAME_PLACE = 30
/** Milliseconds from one touch to the next. Whoever waits longer has seen what lies there now. */
const NEXT_TOUCH = 800

export interface Touch {
  pageX: number
  pageY: number
  /** Of the touch itself, in milliseconds from whenever. */
  timestamp: number
}

let sheetChanges = 0

/** Whatever lay under the finger no longer does: a sheet comes up, shows something else or goes. */
export function noteSheetChange() {
  sheetChanges += 1
}

/** Tells the second touch of an impatient finger from one that means what a sheet has just shown or uncovered there. */
export class RepeatedTouches {
  private last?: Touch & { changesBefore: number }

  isMistaken(touch: Touch): boolean {
    const { last } = this
    const isRepeated =
      last !== undefined &&
      touch.timestamp - last.timestamp <= NEXT_TOUCH &&
      Math.hypot(touch.pageX - last.pageX, touch.pageY - last.pageY) <= SAME_PLACE
    const changesBefore = isRepeated ? last.changesBefore : sheetChanges
    const { pageX, pageY, timestamp } = touch
    this.last = { pageX, pageY, timestamp, changesBefore }
    return changesBefore !== sheetChanges
  }
}
