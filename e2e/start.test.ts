import assert from 'node:assert/strict'
import { after, test } from 'node:test'
import { closeBrowser, startSite } from './startSite'

after(closeBrowser)

test('a new user is signed in once, greeted, and known again after a reload', async () => {
  const { page, sandbox, close } = await startSite()
  await page.getByText('Welcome to Fernplay!').waitFor()
  await page.screenshot({ path: 'dist/start.png' })
  const [request] = sandbox.requestsTo('/auth/v1/create')
  assert.deepEqual(request.body, {})
  await page.reload()
  await page.getByText('Welcome to Fernplay!').waitFor()
  assert.equal(sandbox.requestsTo('/auth/v1/create').length, 1)
  await close()
})

test('a failed sign-in shows a toast and closes the app, which can be opened again', async () => {
  const { page, sandbox, close } = await startSite()
  await page.getByText('Welcome to Fernplay!').waitFor()
  sandbox.fail('/auth/v1/create', { status: 500 })
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  await page.getByRole('status').waitFor()
  await page.getByText('The app is closed').waitFor()
  await page.screenshot({ path: 'dist/closed.png' })
  sandbox.recover()
  await page.getByText('Open it again').click()
  await page.getByText('Welcome to Fernplay!').waitFor()
  await close()
})

test('the same build serves another brand', async () => {
  const { page, close } = await startSite({ FLAVOR: 'tillmoss' })
  await page.getByText('Welcome to Tillmoss!').waitFor()
  await close()
})
