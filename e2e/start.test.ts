import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startSite } from './startSite'

test('a new user is signed in once, greeted, and known again after a reload', async t => {
  const { page, sandbox } = await startSite(t)
  await page.getByText('Welcome to Fernplay!').waitFor()
  await page.screenshot({ path: 'dist/start.png' })
  const [request] = sandbox.requestsTo('/auth/v1/create')
  assert.deepEqual(request.body, {})
  await page.reload()
  await page.getByText('Welcome to Fernplay!').waitFor()
  assert.equal(sandbox.requestsTo('/auth/v1/create').length, 1)
})

test('a failed sign-in shows a toast and closes the app, which can be opened again', async t => {
  const { page, sandbox } = await startSite(t)
  await page.getByText('Welcome to Fernplay!').waitFor()
  sandbox.fail('/auth/v1/create', { status: 500 })
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  await page.getByRole('status').waitFor()
  const icon = page.getByRole('button', { name: 'Fernplay' })
  await icon.waitFor()
  await page.screenshot({ path: 'dist/closed.png' })
  sandbox.recover()
  await icon.click()
  await page.getByText('Welcome to Fernplay!').waitFor()
})

test('the same build serves another brand', async t => {
  const { page } = await startSite(t, { FLAVOR: 'tillmoss' })
  await page.getByText('Welcome to Tillmoss!').waitFor()
})
