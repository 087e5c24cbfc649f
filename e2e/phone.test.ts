/*
 * Drives the simulated phone from inside the page, without the helper for walks: a game is opened
 * in the store, installed, played and left. The test records how the page's visibility changes
 * meanwhile, then compares coins and passed time between phone and sandbox.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startSite } from './startSite'

test('a game is installed from its store page and played, and its coins are there when the app comes back', async t => {
  const { page, sandbox } = await startSite(t)
  // The page sets this global while it loads, and the code below depends on it.
  await page.waitForFunction(() => globalThis.simulatedPhone)
  // The same id as playtimeUserId below; the coins are looked up under it at the end.
  sandbox.welcome('player')
  const changes: string[] = []
  // Has to exist before the listener that calls it from the page is added.
  await page.exposeFunction('tellChange', (visibility: string) => changes.push(visibility))
  const startedAt = await page.evaluate(() => {
    document.addEventListener('visibilitychange', () => Reflect.get(globalThis, 'tellChange')(document.visibilityState))
    const { state, platform } = simulatedPhone as NonNullable<typeof simulatedPhone>
    state.isUsageAccessGranted = true
    state.playtimeUserId = 'player'
    platform.playtimeStudio.openInStore({ campaignUUID: 'campaign-games.cometcats' })
    return Date.now()
  })
  await page.getByRole('button', { name: 'Install' }).click()
  await page.getByRole('button', { name: 'Open the game' }).click()
  await page.getByRole('button', { name: 'Play for 60 min' }).click()
  await page.screenshot({ path: 'dist/game.png' })
  await page.getByRole('button', { name: 'Back to the app' }).click()
  await page.waitForFunction(() => document.visibilityState === 'visible')
  assert.deepEqual(changes, ['hidden', 'visible'])
  assert.equal(sandbox.users.get('player')?.vault, 360)

  // The hour has passed, for the phone and for the backend, also after a reload.
  await page.reload()
  const now = await page.evaluate(() => Date.now())
  // Both times come from the page's clock, which the 60 minutes of play have moved on, though the
  // test itself takes far less.
  assert.ok(now - startedAt >= 3_600_000)
  // The clocks are read one after the other, so they may differ by up to a minute.
  assert.ok(Math.abs(sandbox.clock.now() - now) < 60_000)
  const answer = await page.evaluate(() => simulatedPhone?.platform.playtimeStudio.getInstalledCampaigns({}))
  const [campaign] = answer?.campaigns ?? []
  assert.equal(campaign.appName, 'Comet Cats')
  // An hour of play has fulfilled the first two steps, not the third. The moments differ from run
  // to run, so only their presence is compared.
  assert.deepEqual(campaign.eventConfig?.timeBasedActions?.map(({ rewardedAt }) => Boolean(rewardedAt)).slice(0, 3), [
    true,
    true,
    false,
  ])
})
