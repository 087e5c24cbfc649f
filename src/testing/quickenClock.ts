const { setInterval: setRealInterval } = globalThis

/** Lets the app's waits pass so many times as fast, while its requests take as long as they do. */
export function quickenClock(speed = 20) {
  let ticking: ReturnType<typeof setInterval>
  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] })
    ticking = setRealInterval(() => jest.advanceTimersByTime(speed), 1)
  })
  afterEach(() => {
    clearInterval(ticking)
    jest.useRealTimers()
  })
}
