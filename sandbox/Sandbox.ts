import type { AddressInfo } from 'node:net'
import { type ServerType, serve } from '@hono/node-server'
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { Clock } from './Clock'
import { CONFIGURATION } from './configuration'
import { addControls } from './controls'
import { addPages } from './pages'
import { addRoutes } from './routes'
import { User } from './User'

export interface RecordedRequest {
  method: string
  /** With its query, as the app wrote it. */
  path: string
  headers: Record<string, string>
  body: unknown
}

export interface Failure {
  /** Without a status the request is never answered. */
  status?: number
  /** A text goes out as it is, such as the page of a gateway. */
  body?: unknown
  headers?: Record<string, string>
  /** The backend still does what it was asked: only its answer gets lost. */
  isDone?: boolean
}

/** The stand-in backend: one small world, a record of what it was asked, and failures on demand. */
export class Sandbox {
  readonly clock = new Clock()
  readonly users = new Map<string, User>()
  readonly requests: RecordedRequest[] = []
  readonly configuration = { ...CONFIGURATION }
  /** How long its access tokens live, in seconds. */
  tokenLifetime = 3600
  /** Who asked last. */
  latestUser?: User

  private readonly failures = new Map<string, Failure>()
  private readonly app = new Hono()
  private server?: ServerType

  constructor() {
    this.app.use(cors({ origin: '*', exposeHeaders: ['x-request-id', 'date'] }))
    this.app.use(async (context, next) => {
      await next()
      context.res.headers.set('Date', new Date(this.clock.now()).toUTCString())
    })
    addControls(this.app, this)
    this.app.use(async (context, next) => {
      const { method, url } = context.req
      const path = url.replace(/^https?:\/\/[^/]+/, '')
      const text = await context.req.text()
      this.requests.push({ method, path, headers: context.req.header(), body: parse(text) })
      this.clock.catchUp()
      const failure = this.findFailure(path)
      if (!failure || failure.isDone) await next()
      if (!failure) return
      if (!failure.status) return new Promise<never>(() => {})
      const body = typeof failure.body === 'string' ? failure.body : JSON.stringify(failure.body ?? {})
      context.res = new Response(failure.status === 204 ? null : body, {
        status: failure.status,
        headers: { 'Content-Type': 'application/json', ...failure.headers },
      })
    })
    addPages(this.app)
    addRoutes(this.app, this)
  }

  /** Port 0 takes any that is free. Resolves with the backend's address. */
  listen(port = 0): Promise<string> {
    return new Promise((resolve, reject) => {
      this.server = serve({ fetch: this.app.fetch, port }, (info: AddressInfo) =>
        resolve(`http://localhost:${info.port}`),
      )
      this.server.on('error', reject)
    })
  }

  async close() {
    const server = this.server
    if (!server) return
    const closed = new Promise(resolve => server.close(resolve))
    // What is being answered may end; what never would is cut off.
    const cut = setTimeout(() => 'closeAllConnections' in server && server.closeAllConnections(), 200)
    await closed
    clearTimeout(cut)
  }

  /** Every request whose path begins so fails until `recover`. */
  fail(pathPrefix: string, failure: Failure) {
    this.failures.set(pathPrefix, failure)
  }

  recover() {
    this.failures.clear()
  }

  requestsTo(path: string): RecordedRequest[] {
    return this.requests.filter(request => request.path === path)
  }

  /** A restarted backend has forgotten its users, but phones still hold their tokens. */
  welcome(uuid: string): User {
    const user = this.users.get(uuid) ?? new User(this.clock)
    this.users.set(uuid, user)
    this.latestUser = user
    return user
  }

  /** The one user of a test. */
  get user(): User {
    this.clock.catchUp()
    if (!this.latestUser) throw new Error('Nobody has signed in yet')
    return this.latestUser
  }

  private findFailure(path: string): Failure | undefined {
    return [...this.failures].find(([prefix]) => path.startsWith(prefix))?.[1]
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text || undefined
  }
}
