const { setInterval: setRealInterval } = globalThis
const SPEED = 20

/** Lets the app's waits pass twenty times as fast, while its requests take as long as they do. */
export function quickenClock() {
  let ticking: ReturnType<typeof setInterval>
  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] })
    ticking = setRealInterval(() => jest.advanceTimersByTime(SPEED), 1)
  })
  afterEach(() => {
    clearInterval(ticking)
    jest.useRealTimers()
  })
}
