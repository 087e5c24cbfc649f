import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { startSite } from './startSite'

const greetingOn = (page: Page) => page.getByRole('heading', { name: /welcome/i })

test('a new user is signed in once, greeted, and known again after a reload', async t => {
  const { page, sandbox } = await startSite(t)
  await greetingOn(page).waitFor()
  await page.screenshot({ path: 'dist/start.png' })
  const [request] = sandbox.requestsTo('/auth/v1/create')
  assert.deepEqual(request.body, {})
  await page.reload()
  await greetingOn(page).waitFor()
  assert.equal(sandbox.requestsTo('/auth/v1/create').length, 1)
})

test('a failed sign-in shows a toast and closes the app, which can be opened again', async t => {
  const { page, sandbox } = await startSite(t)
  await greetingOn(page).waitFor()
  sandbox.fail('/auth/v1/create', { status: 500 })
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  await page.getByRole('status').waitFor()
  const icon = page.getByRole('button', { name: 'Fernplay' })
  await icon.waitFor()
  await page.screenshot({ path: 'dist/closed.png' })
  sandbox.recover()
  await icon.click()
  await greetingOn(page).waitFor()
})

test('the same build serves another brand', async t => {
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
  const size = await frame.locator('body').evaluate(() => [innerWidth, innerHeight])
  assert.deepEqual(size, [412, 892])
  await page.screenshot({ path: 'dist/desktop.png' })
})
