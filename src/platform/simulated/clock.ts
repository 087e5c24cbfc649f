/**
 * Lets the page's time run ahead. In a simulated game an hour of play takes a moment, and afterwards the app must find it
 * an hour later: else sessions overlap, and its cached answers are younger than the play that made them stale.
 */
export function runAhead(getAhead: () => number) {
  const { now } = Date
  const later = () => now() + getAhead()
  globalThis.Date = new Proxy(Date, {
    construct: (date, args, heir) => Reflect.construct(date, args.length ? args : [later()], heir),
    apply: date => new date(later()).toString(),
    get: (date, key) => (key === 'now' ? later : Reflect.get(date, key)),
  })
}
