import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startSite } from './startSite'

test('a game of the offerwall is installed from its store page and played, with the app in the background', async t => {
  const { page } = await startSite(t)
  await page.waitForFunction(() => globalThis.simulatedPhone)
  const changes: string[] = []
  await page.exposeFunction('tellChange', (visibility: string) => changes.push(visibility))
  await page.evaluate(() => {
    document.addEventListener('visibilitychange', () => Reflect.get(globalThis, 'tellChange')(document.visibilityState))
    return simulatedPhone?.platform.playtimeStudio.openInStore({ campaignUUID: 'campaign-games.mergemanor' })
  })
  await page.getByRole('button', { name: 'Install' }).click()
  await page.getByRole('button', { name: 'Open the game' }).click()
  await page.getByRole('button', { name: 'Play for 10 min' }).click()
  await page.screenshot({ path: 'dist/game.png' })
  await page.getByRole('button', { name: 'Back to the app' }).click()
  assert.deepEqual(changes, ['hidden', 'visible'])

  await page.reload()
  const answer = await page.evaluate(() => simulatedPhone?.platform.playtimeStudio.getInstalledCampaigns({}))
  const [campaign] = answer?.campaigns ?? []
  assert.equal(campaign.appName, 'Merge Manor')
  const paidLevels = campaign.eventConfig?.timeBasedActions?.filter(({ rewardedAt }) => rewardedAt)
  assert.equal(paidLevels?.length, 1)
  assert.equal(campaign.eventConfig?.secondsToNextLevel, 300)
})
