/*
 * Runs the built bundle in a Node context with globals that stand in for the phone: a clock,
 * native modules, Expo, animations and a view manager. The constructor puts them in place and
 * evaluates the bundle last, since it finds them there as it starts. Timers, events and the
 * opening and closing of a screen then enter the app through run, which passes errors to onFault
 * and does nothing after end(). What the app draws gathers in views.
 */
import { isNativeError } from 'node:util/types'
import vm from 'node:vm'
import { addAnimations, type Foreign } from './animations'
import { readBundle } from './build'
import { playExpo } from './expo'
import { playModules, type Surroundings } from './modules'
import { Views } from './Views'

/** A task of React; what it returns is its rest. */
type Task = () => Task | undefined

type Outside = Omit<Surroundings, 'emit' | 'run'>

/** The built app in a world of its own, which has what React Native finds on a phone, and nothing else. */
export class AppProcess {
  readonly views: Views
  /**
   * The context's own global object: whatever is assigned to it is a global variable for the app.
   */
  private readonly app: Foreign = vm.runInContext('globalThis', vm.createContext({}))
  /**
   * Filled by the bundle as it registers modules by name. Each entry is a getter, called at each
   * use.
   */
  private readonly callable: Record<string, () => Foreign> = {}
  private isRunning = true
  /** React Native wants numbers that end in 1. */
  private screen = 1

  constructor(private readonly outside: Outside) {
    const { app } = this
    const { phone, onFault } = outside
    const run = (work: () => unknown) => this.run(work)
    this.views = new Views(onFault)
    Object.assign(app, {
      ...this.createClock(),
      TextEncoder,
      HermesInternal: { hasPromise: () => true },
      // Messages below level 3 are dropped; from 3 on they count as faults.
      nativeLoggingHook: (text: string, level: number) => level < 3 || onFault(text),
      RN$Bridgeless: true,
      RN$handleException: (error: unknown) => this.fail(error),
      RN$registerCallableModule: (name: string, get: () => Foreign) => {
        this.callable[name] = get
      },
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      nativeFabricUIManager: this.views.manager,
      nativeModuleProxy: playModules({ ...outside, run, emit: (...event) => this.emit(...event) }),
      expo: playExpo(phone),
    })
    // An error from outside this world is one as well.
    Object.defineProperty(app.Error, Symbol.hasInstance, {
      // Each context has an Error of its own, so instanceof would deny errors made by Node's side;
      // isNativeError recognises both. Subclasses inherit this method and keep the usual check,
      // else every error would pass for one of theirs.
      value(this: unknown, error: unknown) {
        return this === app.Error ? isNativeError(error) : Function.prototype[Symbol.hasInstance].call(this, error)
      },
    })
    addAnimations(app, run)
    run(() => app.eval(`${readBundle()}\n//# sourceURL=app.js`))
  }

  /** Android starts the app's activity. */
  openScreen() {
    const options = { rootTag: this.screen, initialProps: {}, fabric: true }
    this.run(() => this.app.RN$AppRegistry.runApplication('fernplayProduction', options))
  }

  /** Android ends the activity, while the process lives on. */
  closeScreen() {
    this.run(() => this.app.RN$stopSurface(this.screen))
    // 1, 11, 21: the next screen gets a new number that still ends in 1. The old one has to be
    // stopped first.
    this.screen += 10
  }

  emit(event: string, ...details: unknown[]) {
    this.run(() => this.callable.RCTDeviceEventEmitter().emit(event, ...details))
  }

  end() {
    // Timers that are already set still fire, but run then drops their work.
    this.isRunning = false
  }

  private createClock() {
    const now = () => performance.now()
    // Number turns Node's timer object into its id, which clearTimeout accepts as well.
    const timer =
      (start: typeof setTimeout) =>
      (work: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) =>
        Number(start(() => this.run(() => work(...args)), delay))
    const later = timer(setTimeout)
    // A task and its rests share one place. Each new timer writes its id there, so cancelling with
    // the place handed out at first stops whichever part is waiting now.
    const schedule = (task: Task, place = { id: 0 }) => {
      place.id = later(() => {
        const rest = task()
        if (rest) schedule(rest, place)
      })
      return place
    }
    return {
      setTimeout: later,
      clearTimeout,
      setInterval: timer(setInterval as typeof setTimeout),
      clearInterval,
      requestAnimationFrame: (draw: (time: number) => void) => later(() => draw(now()), 16),
      cancelAnimationFrame: clearTimeout,
      nativePerformanceNow: now,
      nativeRuntimeScheduler: {
        unstable_scheduleCallback: (_priority: number, task: Task) => schedule(task),
        unstable_cancelCallback: ({ id }: { id: number }) => clearTimeout(id),
        unstable_shouldYield: () => false,
        unstable_requestPaint() {},
        unstable_now: now,
      },
    }
  }

  private run(work: () => unknown): unknown {
    if (!this.isRunning) return undefined
    try {
      return work()
    } catch (error) {
      this.fail(error)
      return undefined
    }
  }

  private fail(error: unknown) {
    // Errors of either context give their stack; anything else thrown, such as a string, becomes
    // plain text.
    this.outside.onFault(isNativeError(error) ? String(error.stack) : String(error))
    // Tells React Native that the error has been dealt with.
    return true
  }
}
