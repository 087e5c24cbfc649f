/** The time of this world. It runs ahead once the simulated phone's does, where an hour of play takes a moment. */
export class Clock {
  /** Milliseconds. */
  ahead = 0
  private plans: { at: number; run(at: number): void }[] = []

  now(): number {
    return Date.now() + this.ahead
  }

  /** Does something when so many milliseconds have passed. */
  later(delay: number, run: (at: number) => void) {
    this.plans.push({ at: this.now() + delay, run })
  }

  /** Nobody sees a plan's effect before asking, so that is early enough to carry it out. */
  catchUp() {
    const isDue = ({ at }: { at: number }) => at <= this.now()
    const due = this.plans.filter(isDue).sort((one, other) => one.at - other.at)
    this.plans = this.plans.filter(plan => !isDue(plan))
    for (const { at, run } of due) run(at)
  }

  /** The local calendar day some days from now, as "2024-05-01". */
  day(daysFromNow = 0): string {
    const date = new Date(this.now())
    return toDay(date.setDate(date.getDate() + daysFromNow))
  }
}

/** The local calendar day of a point in time. */
export function toDay(time: number | string): string {
  return new Date(time).toLocaleDateString('sv')
}
