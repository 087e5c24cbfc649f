import type { AppDependencies } from '@/app/registerDependencies'

export type Token = keyof AppDependencies
/** What a token stands for: for code below the layer that its class lives in. */
export type Dependency<K extends Token> = AppDependencies[K]

/** A class that lists the tokens of its constructor's arguments, if it has any. */
type Classes = Record<string, new (...needs: never[]) => unknown>

/** The same classes, if each can be constructed with what it lists: the compiler compares the two. */
type Checked<T> = {
  [K in keyof T]: new (
    ...needs: T[K] extends { needs: infer N extends readonly unknown[] } ? Resolved<N> : []
  ) => unknown
}
type Resolved<N extends readonly unknown[]> = {
  // A text, which no argument takes: the compiler's message shows it.
  -readonly [I in keyof N]: N[I] extends Token ? AppDependencies[N[I]] : `Nothing is registered under ${N[I] & string}`
}

export type Instances<T extends Classes> = { [K in keyof T]: InstanceType<T[K]> }

/** Makes every object of the app, each with the others that it needs. A later registration of a token wins. */
export class Container {
  private readonly makers = new Map<string, () => unknown>()
  private readonly instances = new Map<string, unknown>()
  private readonly underConstruction: string[] = []

  // Both may be given a module, whose classes come from files of their own: each is first read when it is needed.

  /** A new object at every resolution. */
  transients<T extends Classes>(classes: T & Checked<T>) {
    for (const token of Object.keys(classes)) this.makers.set(token, () => this.construct(classes[token]))
  }

  /** One object each, made when it is first asked for. */
  singletons<T extends Classes>(classes: T & Checked<T>) {
    for (const token of Object.keys(classes)) {
      this.instances.delete(token)
      this.makers.set(token, () => {
        if (!this.instances.has(token)) this.instances.set(token, this.construct(classes[token]))
        return this.instances.get(token)
      })
    }
  }

  /** The next to ask for one gets a new one. */
  forgetSingletons() {
    this.instances.clear()
  }

  /** Whatever the functions give, asked anew at every resolution: tests put their own objects in place of the app's. */
  factories(functions: Record<string, () => unknown>) {
    for (const [token, make] of Object.entries(functions)) this.makers.set(token, make)
  }

  resolve<K extends Token>(token: K): AppDependencies[K] {
    const make = this.makers.get(token)
    if (!make) throw new Error(`Nothing is registered under "${token}"`)
    if (this.underConstruction.includes(token)) {
      throw new Error(`Dependencies form a ring: ${[...this.underConstruction, token].join(' > ')}`)
    }
    this.underConstruction.push(token)
    try {
      return make() as AppDependencies[K]
    } finally {
      this.underConstruction.pop()
    }
  }

  private construct(type: Classes[string]): unknown {
    const { needs = [] } = type as { needs?: readonly Token[] }
    return new type(...(needs.map(token => this.resolve(token)) as never[]))
  }
}

export const container = new Container()
