/*
 * A user reads about a game, installs and plays it, and finds it among their own. Playing happens
 * outside the app, so after the way back the walk checks both the page and the sandbox's books.
 */
import assert from 'node:assert/strict'
import { walk } from './walk'

walk(
  'a user finds a game, installs and plays it, and has it among their own',
  async ({ page, sandbox, press, see }) => {
    await press(/Sugar Volcano/)
    await see('Earn up to 5% back')
    await press('How it works')
    await see('Spend at least $1')
    await press('Got it')
    await press('More details')
    await see('The timer starts when you start playing')
    await press('Got it')

    await press('Play now')
    await press('Install')
    await press('Open the game')
    await press(/Melt the first caramel/)
    await press(/Buy a treasure/)
    await press('Back to the app')
    await see('Your Coins Are on The Way')
    await see('Melt the first caramel Completed')
    // Nothing has been claimed yet: the coins lie in the vault, not in the wallet.
    assert.equal(sandbox.user.vault, 250)

    await press('Back')
    await page.getByRole('tab', { name: 'Games' }).tap()
    await see('Sugar Volcano')
    await press(/Sugar Volcano/)
    await see('Active Task')
  },
)
