import type { Dependencies } from './dependencies'

export type Token = keyof Dependencies
type Resolved<N extends readonly Token[]> = { -readonly [I in keyof N]: Dependencies[N[I]] }

/** A class that lists the tokens of its constructor's arguments, if it has any; the compiler compares the two. */
export interface Injectable<T, N extends readonly Token[]> {
  readonly needs?: N
  new (...needs: Resolved<N>): T
}

export class Container {
  private readonly makers = new Map<Token, () => unknown>()
  private readonly underConstruction: Token[] = []

  get tokens(): Token[] {
    return [...this.makers.keys()]
  }

  /** A new object at every resolution. */
  transient<K extends Token, const N extends readonly Token[]>(token: K, type: Injectable<Dependencies[K], N>) {
    this.makers.set(token, () => this.construct(type))
  }

  /** One object, made when it is first asked for. */
  singleton<K extends Token, const N extends readonly Token[]>(token: K, type: Injectable<Dependencies[K], N>) {
    let instance: Dependencies[K] | undefined
    this.makers.set(token, () => {
      instance ??= this.construct(type)
      return instance
    })
  }

  /** Whatever the function gives, asked anew at every resolution. */
  factory<K extends Token>(token: K, make: () => Dependencies[K]) {
    this.makers.set(token, make)
  }

  resolve<K extends Token>(token: K): Dependencies[K] {
    const make = this.makers.get(token)
    if (!make) throw new Error(`Nothing is registered under "${token}"`)
    if (this.underConstruction.includes(token)) {
      throw new Error(`Dependencies form a ring: ${[...this.underConstruction, token].join(' > ')}`)
    }
    this.underConstruction.push(token)
    try {
      return make() as Dependencies[K]
    } finally {
      this.underConstruction.pop()
    }
  }

  private construct<T, N extends readonly Token[]>(type: Injectable<T, N>): T {
    return new type(...((type.needs ?? []).map(token => this.resolve(token)) as Resolved<N>))
  }
}

export const container = new Container()
