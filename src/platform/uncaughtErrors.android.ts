/**
 * Replaces React Native's global error handler, so `handle` alone receives the error.
 */
export function onUncaughtError(handle: (thrown: unknown) => void) {
  ErrorUtils.setGlobalHandler(handle)
}
