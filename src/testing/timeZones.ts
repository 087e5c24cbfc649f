import { runInThisContext } from 'node:vm'

const ZONES = ['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland']

/** Runs the tests once with the phone in each of these places. */
export function describeInTimeZones(name: string, tests: (zone: string) => void) {
  // Tests see a copy of the environment; only the real one moves the clock.
  const { env } = runInThisContext('process') as typeof process
  const before = env.TZ
  describe.each(ZONES)(`${name} in %s`, zone => {
    beforeAll(() => {
      env.TZ = zone
    })
    afterAll(() => {
      if (before === undefined) delete env.TZ
      else env.TZ = before
    })
    tests(zone)
  })
}
