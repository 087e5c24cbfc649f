const RUNS = 15

/**
 * How many times as long an operation takes as a plain loop over the same data. Both run in turn and count with their
 * best time, so that a busy machine slows both.
 */
export function compareSpeed(operation: () => void, loop: () => void): number {
  const best = [operation, loop].map(() => Number.POSITIVE_INFINITY)
  for (let run = 0; run < RUNS; run++) {
    for (const [which, work] of [operation, loop].entries()) {
      const start = performance.now()
      work()
      best[which] = Math.min(best[which], performance.now() - start)
    }
  }
  return best[0] / best[1]
}
