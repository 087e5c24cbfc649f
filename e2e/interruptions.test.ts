/*
 * Two walks in which something gets in the way. In the first the user keeps leaving the app during
 * the introduction; in the second the backend, the network, a log-in and a change of language
 * interrupt the way to a payout. After each break the page must show that the user can go on from
 * there.
 */
import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { walk } from './walk'

const ONE_SIZE = { sizes: [[412, 892]] }
/**
 * Escape plays the phone's back button, which takes away one layer at a time.
 */
const goBack = (page: Page) => page.keyboard.press('Escape')

walk(
  'whoever leaves the app during the first steps goes on where they were',
  async ({ page, press, leave, see }) => {
    // The text that must still be there after the absence, and the button that leads on.
    const steps = [
      ['Welcome!', 'Get Started'],
      ['Please read and accept our', 'Accept'],
      ['Let Us Reward You', 'Reject'],
      ['We Need Your Permission', 'Grant Permission'],
    ]
    for (const [text, button] of steps) {
      await leave()
      await see(text)
      await press(button)
    }
    await page.getByRole('switch', { name: 'Permit usage access' }).tap()
    await goBack(page)
    await page.getByRole('radio', { name: '25-34' }).tap()
    // Left with an age chosen but not sent: Continue works after the return without choosing
    // again.
    await leave()
    await press('Continue')
    await leave()
    await see('Found Your Games!')
  },
  { ...ONE_SIZE, isNewUser: true },
)

walk(
  'what fails once or is left in the middle comes to its end',
  async ({ page, sandbox, press, see }) => {
    const balance = page.getByRole('button', { name: '12,000' }).first()
    sandbox.user.book('manual', 12_000)
    sandbox.fail('/', { status: 500 })
    await page.reload()
    await see('An unexpected error occurred')
    sandbox.recover()
    // Once the backend answers again, changing the tab is enough to get the balance, without a
    // reload.
    await page.getByRole('tab', { name: 'Games' }).tap()
    await balance.waitFor()

    await page.context().setOffline(true)
    await see('Connection problem')
    await page.context().setOffline(false)
    await page.getByText('Connection problem').waitFor({ state: 'detached' })

    await page.getByRole('tab', { name: 'Rewards' }).tap()
    await press('Not now')
    await press(/^PayPal \$5/)
    await press('Cash Out')
    await page.frameLocator('iframe').getByText('Log in to PayPal').waitFor()
    await goBack(page)
    await page.frameLocator('iframe').owner().waitFor({ state: 'detached' })

    await press('Home')
    await press('Settings')
    await page.getByLabel('Language').selectOption('Deutsch')
    await press('Back to the app')
    await see('Belohnung')
    // The reward's page has stayed in front during the detour through the settings, so the payout
    // starts from there, now in German.
    await press('Auszahlen')
    await page.frameLocator('iframe').getByText('Log in and agree').tap()
    await press('Home')
    // It is for the home screen, and not for the app behind it.
    await goBack(page)
    await press('Fernplay')
    await see('Auszahlung erfolgreich')
    // Three steps back: from the message to the reward, from there to the tab of rewards, and then
    // to the first tab.
    await goBack(page)
    await page.getByText('Auszahlung erfolgreich').waitFor({ state: 'detached' })
    await goBack(page)
    await page.getByRole('tab', { name: 'Belohnungen', selected: true }).waitFor()
    await goBack(page)
    await page.getByRole('tab', { name: 'Entdecken', selected: true }).waitFor()
    // 12,000 less 5,000: the log-in that was left has cost nothing, and the finished one was paid
    // once.
    assert.equal(sandbox.user.wallet.balance.amount, 7000)
  },
  { ...ONE_SIZE, phone: { isFaceVerified: true } },
)
