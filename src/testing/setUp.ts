import './settings'
import { configure } from '@testing-library/dom'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'

// As in the entry points, before any other module of the app loads.
installPlatform(new SimulatedPhone().platform)

// A busy machine is slow, not broken.
configure({ asyncUtilTimeout: 10_000 })

// jsdom has no layout: the window and all that is in it are as large as a phone.
const contentRect = { x: 0, y: 0, top: 0, left: 0, right: 412, bottom: 892, width: 412, height: 892 }
for (const part of ['client', 'offset']) {
  Object.defineProperty(HTMLElement.prototype, `${part}Width`, { configurable: true, get: () => contentRect.width })
  Object.defineProperty(HTMLElement.prototype, `${part}Height`, { configurable: true, get: () => contentRect.height })
}
// What scrolls is long: a list needn't draw more to fill it.
Object.defineProperty(HTMLElement.prototype, 'scrollHeight', { configurable: true, get: () => 20 * contentRect.height })
HTMLElement.prototype.getBoundingClientRect = () => ({ ...contentRect, toJSON: () => contentRect })
window.ResizeObserver ??= class {
  constructor(private readonly onResize: ResizeObserverCallback) {}
  observe(target: Element) {
    queueMicrotask(() => this.onResize([{ target, contentRect } as unknown as ResizeObserverEntry], this))
  }
  unobserve() {}
  disconnect() {}
}

const nobody = { addEventListener() {}, removeEventListener() {}, addListener() {}, removeListener() {} }
window.matchMedia ??= () => ({ matches: false, ...nobody }) as never

// Nor does it play animations: an element that comes or goes has done so at once.
for (const [event, delay] of [
  ['onanimationstart', 0],
  ['onanimationend', 1],
] as const) {
  Object.defineProperty(HTMLElement.prototype, event, {
    set(handler?: () => void) {
      setTimeout(() => handler?.call(this), delay)
    },
  })
}

// Once a connection is lost, jsdom waits for the time-out all the same, and the tests with it.
const { send } = XMLHttpRequest.prototype
XMLHttpRequest.prototype.send = function (content) {
  this.addEventListener('loadend', () => {
    this.timeout = 0
  })
  send.call(this, content)
}

// Reanimated marks what it moves in tests. Drawings hand the marks on to the page, where React complains about them. It
// also does when a part of the app arrives by itself. And a request that outlives its test finds no backend any more.
const { error } = console
console.error = (...args) => {
  const isKnown = (arg: unknown) => /^jest(Inline|Animated)|^A suspended resource finished/.test(String(arg))
  if (!args.some(arg => isKnown(arg) || arg?.type === 'XMLHttpRequest')) error(...args)
}
