import { isLeft } from 'fp-ts/Either'
import * as t from 'io-ts'
import { type MonoTypeOperatorFunction, map } from 'rxjs'
import { describeValidationErrors } from '@/core/backendRecords'
import { getLogger } from '@/core/moduleLogger'

// Shapes name only what the app reads and can't do without: whatever else an answer holds comes through.

export const Coins = t.type({ amount: t.number })

/** Turns an answer of another shape into a failure, before a store takes it for the user's money. */
export function expectShape<T>(shape: t.Mixed): MonoTypeOperatorFunction<T> {
  return map(answer => {
    const result = shape.decode(answer)
    if (isLeft(result)) throw new Error(`Unexpected answer: ${describeValidationErrors(result.left)}`)
    return answer
  })
}

/** The records of a list that have the shape: a broken one isn't worth the others. No list at all is an empty one. */
export function keepReadable<T>(shape: t.Mixed, list: T[] | null | undefined): T[] {
  const readable = (list ?? []).filter(record => shape.is(record))
  const missing = (list ?? []).length - readable.length
  if (missing > 0) getLogger().warn(`Left out ${missing} records that could not be read`)
  return readable
}
