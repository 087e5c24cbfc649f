/*
 * A user claims coins for minutes played in other games until the day's limit, and starts from
 * zero the next day.
 */
import assert from 'node:assert/strict'
import { walk } from './walk'

walk(
  'minutes played in other games become coins, up to the day’s limit',
  async ({ page, sandbox, press, visit, see }) => {
    const claim = page.getByRole('button', { name: 'Claim, Your Games' })
    await visit('Word Orchard', 'Play for 60 min')
    await see('You’ve played 60 out of 120 min today')
    // As an impatient finger does.
    await claim.dblclick()
    // Two quick taps make one claim: 60 minutes give 120 coins, not 240.
    await see('120 Coins')
    await press('Great!')
    await page.getByRole('button', { name: 'Wallet, 120 Coins' }).first().waitFor()

    // 60 and 70 minutes make 130, of which 120 count: the second claim gives 120 coins again.
    await visit('Dice District', 'Play for 60 min', 'Play for 10 min')
    await claim.tap()
    await see('120 Coins')
    await press('Great!')
    await see('You’ve played 120 out of 120 min today')
    await claim.tap()
    await see('The daily limit has been reached')
    // Two claims of 120; the third, beyond the limit, has added nothing.
    assert.equal(sandbox.user.wallet.balance.amount, 240)

    await press('Home')
    await press('Sleep until tomorrow')
    await press('Fernplay')
    await see('You’ve played 0 out of 120 min today')
    await claim.tap()
    await see('You need to earn coins before claiming')
  },
)
