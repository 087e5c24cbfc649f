import type { Platform } from '../platform'
import type { UsageEvent } from '../usageStatistics'
import { createDevice } from './device'
import { offeredGames, SIMULATED_APPS, type SimulatedApp } from './games'
import { createMarketing } from './marketing'
import { createOfferwall } from './offerwall'
import { loadState, type PhoneState, saveState } from './phoneState'
import { createShell } from './shell'
import type { Progress } from './toStudioApp'
import { createUsageStatistics } from './usageStatistics'

export interface Call {
  service: string
  operation: string
  args: unknown[]
}

export interface PhoneOptions {
  /** Where the phone's state outlives the page; without it a new phone is new. */
  storage?: Storage
  /** Most preferred first, for example "de-CH". */
  languages?: readonly string[]
  /** How many games the offerwall has. */
  gameCount?: number
  /** In which the offerwall has put the user. */
  testGroup?: number
}

type Operation = (...args: never[]) => unknown

const KEPT_CALLS = 2000
/** Android's numbers for an activity that comes to the front, leaves it, and is stopped. */
const RESUMED = 1
const PAUSED = 2
const STOPPED = 23

/** A phone to try the app on and to test it with: it plays along, remembers, keeps a record and fails on demand. */
export class SimulatedPhone {
  readonly state: PhoneState
  readonly platform: Platform
  /** The partner games of the offerwall. */
  readonly offered: SimulatedApp[]
  readonly testGroup: number
  /** What the app asked of the phone, in order. */
  readonly calls: Call[] = []

  private readonly answers = new Map<string, Operation>()

  constructor(private readonly options: PhoneOptions = {}) {
    this.state = loadState(options.storage)
    this.offered = offeredGames(options.gameCount)
    this.testGroup = options.testGroup ?? 3
    const services: Platform = {
      ...createShell(this),
      ...createDevice(this),
      ...createOfferwall(this),
      ...createMarketing(this),
      usageStatistics: createUsageStatistics(this),
    }
    this.platform = Object.fromEntries(
      Object.entries(services).map(([name, service]) => [name, this.observe(name, service)]),
    ) as unknown as Platform
  }

  /** Takes an operation's place, for example with `fails("…")`, `late(…)` or `never`. */
  answer<S extends keyof Platform, O extends keyof NonNullable<Platform[S]>>(
    service: S,
    operation: O,
    answer: NonNullable<Platform[S]>[O] & Operation,
  ) {
    this.answers.set(`${service}.${String(operation)}`, answer)
  }

  /** The arguments of every call of one operation. */
  callsOf(service: keyof Platform, operation: string): unknown[][] {
    return this.calls.filter(call => call.service === service && call.operation === operation).map(({ args }) => args)
  }

  get languages(): readonly string[] {
    const { languages = ['en-US'] } = this.options
    return this.state.language ? [this.state.language, ...languages] : languages
  }

  save() {
    saveState(this.state, this.options.storage)
  }

  install(app: SimulatedApp) {
    this.state.installed[app.packageName] ??= new Date().toISOString()
    this.save()
  }

  /** Records a game as having been in the foreground, up to now unless another end is given. */
  play(packageName: string, seconds: number, end = Date.now()) {
    const event = (eventType: number, timeStamp: number): UsageEvent => ({ packageName, eventType, timeStamp })
    this.state.usageEvents.push(event(RESUMED, end - seconds * 1000), event(PAUSED, end), event(STOPPED, end))
    this.save()
  }

  sessionsOf(packageName: string): { end: number; seconds: number }[] {
    const sessions: { end: number; seconds: number }[] = []
    let start = 0
    for (const event of this.state.usageEvents) {
      if (event.packageName !== packageName) continue
      if (event.eventType === RESUMED) start = event.timeStamp
      if (event.eventType === PAUSED) sessions.push({ end: event.timeStamp, seconds: (event.timeStamp - start) / 1000 })
    }
    return sessions
  }

  secondsPlayed(packageName: string): number {
    return this.sessionsOf(packageName).reduce((sum, { seconds }) => sum + seconds, 0)
  }

  progressOf({ packageName }: SimulatedApp): Progress {
    const { installed, finishedTasks, purchases } = this.state
    return {
      installedAt: installed[packageName],
      sessions: this.sessionsOf(packageName),
      finished: finishedTasks[packageName],
      purchases: purchases[packageName],
    }
  }

  /** By its package name or by the id of its campaign. */
  findApp(name: string): SimulatedApp {
    const app = this.knownApps.find(({ packageName }) => name === packageName || name === `campaign-${packageName}`)
    if (!app) throw new Error(`The phone knows no app "${name}"`)
    return app
  }

  get installedApps(): SimulatedApp[] {
    return this.knownApps.filter(({ packageName }) => this.state.installed[packageName])
  }

  private get knownApps(): SimulatedApp[] {
    return [...this.offered, ...SIMULATED_APPS.filter(({ campaign }) => !campaign)]
  }

  private observe(service: string, operations: object): object {
    return new Proxy(operations, {
      get: (target, operation: string) => {
        const own = Reflect.get(target, operation)
        if (typeof own !== 'function') return own
        return (...args: never[]) => {
          this.calls.push({ service, operation, args })
          if (this.calls.length > KEPT_CALLS) this.calls.shift()
          return (this.answers.get(`${service}.${operation}`) ?? own).apply(target, args)
        }
      },
    })
  }
}

/** Answers for `SimulatedPhone.answer`. */
export const fails = (message: string, code?: string) => () =>
  Promise.reject(Object.assign(new Error(message), { code }))
export const late =
  <T>(milliseconds: number, value: T) =>
  () =>
    new Promise<T>(resolve => setTimeout(resolve, milliseconds, value))
export const never = () => new Promise<never>(() => {})
