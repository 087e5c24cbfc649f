afterEach(() => {
  jest.useRealTimers()
})

/** Stops the phone's clock there until the test ends. What waits for its time to pass goes on as ever. */
export function setClock(now: Date) {
  jest.useFakeTimers({
    now,
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'clearImmediate',
      'queueMicrotask',
      'nextTick',
      'performance',
    ],
  })
}
