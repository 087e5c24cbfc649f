/*
 * Gives each test the built app on a server, a sandbox as backend and a browser context, all of
 * its own and closed by the test's after hooks. The app learns the backend's address from
 * /settings.js, which the server writes from the settings, so the sandbox must listen before pages
 * are served. Only the browser is shared; it closes after all tests. startOnMainPage goes through
 * startSite too, with a phone that has the introduction behind it.
 */
import '../src/testing/noon'
import { readFile } from 'node:fs/promises'
import type { AddressInfo } from 'node:net'
import { extname, join } from 'node:path'
import { after, type TestContext } from 'node:test'
import { type ServerType, serve } from '@hono/node-server'
import type { Browser, BrowserContextOptions, Page } from 'playwright-core'
import { Sandbox } from '../sandbox/Sandbox'
import type { PhoneState } from '../src/platform/simulated/phoneState'
import { launchBrowser } from './browser'

const BUILD = 'dist/web'
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' }

/**
 * Holds the promise, not the browser, so that tests starting at the same time share one launch.
 */
let browser: Promise<Browser> | undefined
after(async () => (await browser)?.close())

interface Options extends BrowserContextOptions {
  /** What the phone has been through before. */
  phone?: Partial<PhoneState>
}

/** The built app on a phone of its own, with a backend of its own, until the test ends. */
export async function startSite(
  test: TestContext,
  settings: Record<string, string> = {},
  { phone = {}, ...options }: Options = {},
) {
  const sandbox = new Sandbox()
  test.after(() => sandbox.close())
  const apiUrl = await sandbox.listen()
  const defaults = {
    API_URL: apiUrl,
    ZENDESK_BASE_URL: `${apiUrl}/hc`,
    ANIMATION_URL: `${apiUrl}/animations`,
    MARKETING_SDK_API_TOKEN: 'simulated',
  }
  // The test's settings come last and win over the defaults.
  const { server, address } = await servePages({ ...defaults, ...settings })
  test.after(() => server.close())
  browser ??= launchBrowser()
  const context = await (await browser).newContext({
    viewport: { width: 412, height: 892 },
    hasTouch: true,
    ...options,
  })
  test.after(() => context.close())
  // Runs before the page's own scripts on every load, so it must be added before goto. The ??=
  // keeps what the phone has been through since: a reload doesn't set it back.
  await context.addInitScript(state => {
    localStorage['simulated-phone'] ??= JSON.stringify(state)
  }, phone)
  const page: Page = await context.newPage()
  await page.goto(address)
  return { page, sandbox }
}

/** The same for somebody whom the app knows: it is open on its main page. */
export async function startOnMainPage(test: TestContext, settings?: Record<string, string>, options?: Options) {
  // A test can override either of these, as its own phone comes last.
  const phone = { isTosAccepted: true, isUsageAccessGranted: true, ...options?.phone }
  const site = await startSite(test, settings, { ...options, phone })
  await site.page.getByRole('tab', { selected: true }).waitFor()
  return site
}

function servePages(settings: Record<string, string>): Promise<{ server: ServerType; address: string }> {
  const answer = async (request: Request) => {
    const { pathname } = new URL(request.url)
    if (pathname === '/settings.js') {
      return new Response(`globalThis.APP_SETTINGS = ${JSON.stringify(settings)}`, {
        headers: { 'Content-Type': TYPES['.js'] },
      })
    }
    const file = pathname === '/' ? '/index.html' : pathname
    // A file that can't be read becomes a 404 instead of an error in the server.
    const content = await readFile(join(BUILD, file)).catch(() => undefined)
    if (!content) return new Response('Not found', { status: 404 })
    return new Response(new Uint8Array(content), {
      headers: { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' },
    })
  }
  return new Promise(resolve => {
    // Port 0 lets the system pick a free one, so sites can run side by side. The number is known
    // only once the server listens, hence the promise.
    const server: ServerType = serve({ fetch: answer, port: 0 }, (info: AddressInfo) =>
      resolve({ server, address: `http://localhost:${info.port}` }),
    )
  })
}
