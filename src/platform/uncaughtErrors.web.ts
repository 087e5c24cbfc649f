/**
 * Listens for the window's error events and passes on the thrown value.
 */
export function onUncaughtError(handle: (thrown: unknown) => void) {
  addEventListener('error', ({ error }) => handle(error))
}
