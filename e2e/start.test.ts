/*
 * Covers the ways in which the app can begin: the first steps of a new user, a link, a failed
 * sign-in, another brand and a large window. The new user goes through walk, by touch and with
 * pictures; the other tests get a site of their own from startSite or startOnMainPage and act on
 * the page directly.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { startOnMainPage, startSite } from './startSite'
import { walk } from './walk'

const greetingOn = (page: Page) => page.getByRole('heading', { name: /welcome/i })

walk(
  'a new user gets to the main page, and starts there from then on',
  async ({ page, sandbox, press, see }) => {
    await see('Welcome!')
    await press('Get Started')
    await see('Please read and accept our')
    // What is no button can be pressed with the keyboard too.
    await page.getByRole('link', { name: 'Terms of Service' }).press('Enter')
    await see('This data is linked to my device')
    // Refusing the terms is no dead end: a page explains it and leads back to the same choice.
    await press('Reject')
    await see('To continue, please')
    await press('Go back')
    await press('Accept')
    await see('Let Us Reward You')
    // Unlike the terms, this offer can be refused and the steps go on.
    await press('Reject')
    await see('We Need Your Permission')
    await press('Grant Permission')
    await page.getByRole('switch', { name: 'Permit usage access' }).tap()
    await press('Back to the app')
    await see('Tell us about yourself')
    await page.getByRole('radio', { name: '25-34' }).tap()
    // Without exact, "Male" would also match "Female", as names are compared by part and
    // regardless of case.
    await page.getByRole('radio', { name: 'Male', exact: true }).press('Space')
    await press('Continue')
    await see('Found Your Games!')
    await press('Got It')
    const discover = page.getByRole('tab', { name: 'Discover', selected: true })
    await discover.waitFor()

    await page.reload()
    await discover.waitFor()
    // count() doesn't wait, so it is asked only once the main page is there.
    assert.equal(await page.getByText('Found Your Games!').count(), 0)
    // One account for both starts: the reload has not created another.
    assert.equal(sandbox.requestsTo('/auth/v1/create').length, 1)
  },
  { isNewUser: true },
)

test('a link opens the app on its tab', async t => {
  const { page } = await startOnMainPage(t)
  await page.goto(`${page.url()}?link=fernplay://app/payouts`)
  await page.getByRole('tab', { name: 'Rewards', selected: true }).waitFor()
})

test('a failed sign-in shows a toast and closes the app, which can be opened again', async t => {
  const { page, sandbox } = await startSite(t)
  await greetingOn(page).waitFor()
  // With the storage emptied on reload, the app has no account to go on with and must ask for one,
  // which now fails.
  sandbox.fail('/auth/v1/create', { status: 500 })
  // Not while the app runs: it would save again what it still knows.
  await page.addInitScript(() => localStorage.clear())
  await page.reload()
  await page.getByRole('status').waitFor()
  const icon = page.getByRole('button', { name: 'Fernplay' })
  await icon.waitFor()
  await page.screenshot({ path: 'dist/closed.png' })
  // Before the icon is touched, as opening the app signs in again.
  sandbox.recover()
  await icon.click()
  await greetingOn(page).waitFor()
})

test('the same build serves another brand', async t => {
  // The brand comes with the settings that the page loads, so the files in dist/web stay the same.
  const { page } = await startSite(t, { FLAVOR: 'tillmoss' })
  await page
    .getByText(/tillmoss/i)
    .first()
    .waitFor()
})

test('on a large window the app measures a phone', async t => {
  const { page } = await startSite(t, {}, { viewport: { width: 1400, height: 1000 } })
  const frame = page.frameLocator('#frame')
  await frame.getByRole('heading', { name: /welcome/i }).waitFor()
  // Measured inside the frame, so these are the sizes of the simulated screen and not the window's
  // 1400 × 1000.
  const size = await frame.locator('body').evaluate(() => [innerWidth, innerHeight])
  assert.deepEqual(size, [412, 892])
  await page.screenshot({ path: 'dist/desktop.png' })
})
