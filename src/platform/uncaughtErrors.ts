/** Hands over whatever the app throws and nobody catches. */
export function onUncaughtError(handle: (thrown: unknown) => void) {
  ErrorUtils.setGlobalHandler(handle)
}
