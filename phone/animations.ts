import { readdirSync, readFileSync } from 'node:fs'
import vm from 'node:vm'

// biome-ignore lint/suspicious/noExplicitAny: the global object of another world, and whatever lies there
export type Foreign = any

/** A value on its way between two threads: each of them makes it anew out of its parts. */
class Packed {
  /** By which the animations' library knows one. It adds fields of its own: those here are private. */
  readonly __serializableRef = true
  readonly #kind: string
  readonly #value: Foreign
  #shared: Foreign

  constructor(kind: string, value: unknown) {
    this.#kind = kind
    this.#value = value
  }

  unpackForApp(app: Foreign): Foreign {
    if (this.#kind === 'Shareable') return this
    return this.#kind === 'Function' ? this.#value : this.copy(app, part => unpackForApp(part, app))
  }

  /** What the animations share must stay the same thing. */
  unpackForUI(ui: Foreign): Foreign {
    this.#shared ??= this.makeForUI(ui, part => unpackForUI(part, ui))
    return this.#shared
  }

  private makeForUI(ui: Foreign, unpack: (part: unknown) => unknown): Foreign {
    switch (this.#kind) {
      case 'Worklet':
        return ui.__valueUnpacker(this.copy(ui, unpack), 'Worklet')
      case 'Initializer':
        return ui.__valueUnpacker(this.copy(ui, unpack), 'Handle')
      case 'Function':
        return ui.__valueUnpacker(this, 'RemoteFunction', this.#value.name)
      case 'Shareable':
        return ui.__shareableHostUnpacker(...this.#value.map(unpack))
      default:
        return this.copy(ui, unpack)
    }
  }

  private copy(world: Foreign, unpack: (part: unknown) => unknown): Foreign {
    const value = this.#value
    if (this.#kind === 'Set') return new world.Set(value.map(unpack))
    if (Array.isArray(value)) return world.Array.from(value, unpack)
    if (!value || typeof value !== 'object') return value
    const copy = new world.Object()
    for (const key of Object.keys(value)) copy[key] = unpack(value[key])
    return copy
  }
}

const unpackForApp = (value: unknown, app: Foreign) => (value instanceof Packed ? value.unpackForApp(app) : value)
const unpackForUI = (value: unknown, ui: Foreign) => (value instanceof Packed ? value.unpackForUI(ui) : value)

const KINDS = [
  ...['', 'String', 'Number', 'Boolean', 'Undefined', 'Null', 'Array', 'Object', 'HostObject', 'TurboModuleLike'],
  ...['Set', 'Initializer', 'Function', 'Worklet'],
]
const createPackers = (prefix: string) =>
  Object.fromEntries(KINDS.map(kind => [prefix + kind, (value: unknown) => new Packed(kind, value)]))

const RESOURCES = 'node_modules/react-native-worklets/Common/cpp/worklets/Resources'

/** The library's own scripts, which a phone runs on that thread first. */
const readScripts = () =>
  readdirSync(RESOURCES)
    .flatMap(
      name => readFileSync(`${RESOURCES}/${name}`, 'utf8').match(/(?<=DELIMITER__\()[\s\S]*?(?=\)DELIMITER__)/g) ?? [],
    )
    .join('\n')

/**
 * Gives the app the thread on which a phone moves its views. What the app sends there runs in a world of its own, from
 * its text alone: whatever it needs beyond that is missing, as it would be on a phone.
 */
export function addAnimations(app: Foreign, run: (work: () => unknown) => unknown) {
  const ui: Foreign = vm.runInContext('globalThis', vm.createContext({}))
  const callUI = (worklet: Packed) => unpackForApp(run(unpackForUI(worklet, ui)), app)
  const callApp = (work: unknown, args: unknown) =>
    setImmediate(() => run(() => unpackForApp(work, app)(...(unpackForApp(args, app) ?? []))))

  Object.assign(ui, createPackers('_createSerializable'), {
    global: ui,
    __RUNTIME_KIND: 2,
    _toString: String,
    _scheduleHostFunctionOnJS: callApp,
    _scheduleRemoteFunctionOnJS: callApp,
    _getAnimationTimestamp: () => performance.now(),
    _updateProps() {},
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => run(() => draw(performance.now())), 16),
  })
  ui.eval(readScripts())

  app.__workletsModuleProxy = {
    ...createPackers('createSerializable'),
    createShareable: (_thread: number, initial: unknown, _isAtOnce: boolean, decorate: unknown) =>
      new Packed('Shareable', [initial, decorate]),
    scheduleOnUI: (worklet: Packed) => void setImmediate(() => callUI(worklet)),
    scheduleOnRuntimeWithId: (_thread: number, worklet: Packed) => void setImmediate(() => callUI(worklet)),
    runOnUISync: callUI,
    runOnRuntimeSyncWithId: (_thread: number, worklet: Packed) => callUI(worklet),
    getStaticFeatureFlag: () => false,
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  }
  app.__reanimatedModuleProxy = new Proxy({}, { get: () => () => undefined })
}
