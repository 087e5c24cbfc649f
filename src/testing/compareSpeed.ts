const RUNS = 15

/**
 * How many times as long an operation takes as a plain loop over the same data. Both run in turn and count with their
 * best time, of which only that counts in which the processor was theirs: a busy machine often takes it away.
 */
export function compareSpeed(operation: () => void, loop: () => void): number {
  const best = [operation, loop].map(() => Number.POSITIVE_INFINITY)
  for (let run = 0; run < RUNS; run++) {
    for (const [which, work] of [operation, loop].entries()) {
      const start = process.cpuUsage()
      work()
      const { user, system } = process.cpuUsage(start)
      best[which] = Math.min(best[which], user + system)
    }
  }
  return best[0] / best[1]
}
