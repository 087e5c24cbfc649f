import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import type { Sandbox } from '../sandbox/Sandbox'
import type { PhoneState } from '../src/platform/simulated/phoneState'
import { startOnMainPage, startSite } from './startSite'

const SIZES = [
  [412, 892],
  [360, 640],
]

/** How long a user takes from one button to the next, in milliseconds. */
const USUAL_PAUSE = 850

export interface Walker {
  page: Page
  sandbox: Sandbox
  /** Touches a button. Pages below the one in front may have one of the same name: the last one counts. */
  press(name: string | RegExp): Promise<void>
  /** Goes to the phone's home screen and comes back. */
  leave(): Promise<void>
  /** The same by way of another app, with what is to be pressed there. */
  visit(app: string, ...buttons: string[]): Promise<void>
  /** Waits for a text and keeps a picture of the page, as dist/walks/<name>/<width>/<number> <text>.png. */
  see(text: string | RegExp): Promise<void>
}

interface Options {
  /** Begins at the very first start; otherwise the main page is open already. */
  isNewUser?: boolean
  sizes?: number[][]
  phone?: Partial<PhoneState>
}

/** Goes a user's way through the app by touch, on a usual and on a small phone. */
export function walk(
  name: string,
  go: (walker: Walker) => Promise<void>,
  { isNewUser, phone, sizes = SIZES }: Options = {},
) {
  const walkOn = ([width, height]: number[]) =>
    test(`${width} × ${height}`, async t => {
      const start = isNewUser ? startSite : startOnMainPage
      const { page, sandbox } = await start(t, {}, { viewport: { width, height }, phone })
      let pictures = 0
      let pressedAt = 0
      const press = async (name: string | RegExp) => {
        // After a sheet has gone, a quicker touch at its place would count as the second of a double one.
        await page.waitForTimeout(Math.max(0, pressedAt + USUAL_PAUSE - Date.now()))
        await page.getByRole('button', { name }).last().tap()
        pressedAt = Date.now()
      }
      await go({
        page,
        sandbox,
        press,
        async leave() {
          await press('Home')
          await press('Fernplay')
        },
        async visit(app, ...buttons) {
          for (const name of ['Home', app, ...buttons, 'Back to the app']) await press(name)
        },
        see: async text => {
          await settle(page, page.getByText(text).last())
          pictures += 1
          const file = `${pictures} ${String(text).replace(/\W+/g, ' ').trim()}.png`
          await page.screenshot({ path: `dist/walks/${name}/${width}/${file}`, animations: 'disabled' })
        },
      })
    })
  // At the same time: most of it is waiting.
  describe(name, { concurrency: true }, () => sizes.forEach(walkOn))
}

/** Until what the user looks at has come to rest, with its pictures. */
async function settle(page: Page, place: Locator) {
  const element = await place.elementHandle()
  await element?.waitForElementState('stable')
  await page.waitForFunction(() => [...document.images].every(({ complete }) => complete))
}
