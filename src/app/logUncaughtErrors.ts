/*
 * Hands whatever was thrown and caught nowhere to the logger as fatal, turned into an Error first
 * if it is something else.
 */
import { toLogTextWithCycles } from '@/core/failureText'
import { getLogger } from '@/core/moduleLogger'
import { onUncaughtError } from '@/platform/uncaughtErrors'

export function logUncaughtErrors() {
  onUncaughtError(thrown => getLogger().fatal('Uncaught global error', toError(thrown)))
}

/**
 * An Error passes through as it is and keeps its stack. Other objects become text through
 * toLogTextWithCycles, and so does null, whose typeof is 'object'. The rest goes through String: a
 * thrown 404 gives an Error with the message '404'.
 */
function toError(thrown: unknown): Error {
  if (thrown instanceof Error) return thrown
  return new Error(typeof thrown === 'object' ? toLogTextWithCycles(thrown) : String(thrown))
}
