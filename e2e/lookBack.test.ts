/*
 * A user looks up minutes by day and by game, the list of coins, and the pages about the app.
 * Entries for the two days before are booked in the sandbox, then two games are played and claimed
 * today, so the views have both old and new to show.
 */
import { walk } from './walk'

const HOUR = 3_600_000

walk(
  'a user looks back at games and coins, and reads on about the app',
  async ({ page, sandbox, press, visit, see }) => {
    const choose = (name: string) => page.getByRole('tab', { name }).tap()
    const { user, clock } = sandbox
    const yesterday = clock.now() - 24 * HOUR
    // The time played is in seconds: 1800 appear below as 30 min.
    user.book('quorvanePlaytime', 60, { appId: 'games.wordorchard', played: 1800 }, yesterday)
    user.book('manual', 250, null, yesterday - 24 * HOUR)
    await visit('Comet Cats', 'Play for 60 min')
    await visit('Pocket Putt', 'Play for 10 min')
    await page.getByRole('button', { name: 'Claim, Special games' }).tap()
    await see('360 Coins')
    await press('Great!')

    await choose('Games')
    await see('Pocket Putt')
    await choose('Today')
    await see('60min')
    await choose('Last 7 days')
    await press(/your games, 30 min/)
    await see('30 min')

    // The balance is 60 and 250 from the days before and 360 claimed today.
    await press('670')
    await see('Credit')
    await press('Back')
    await choose('Profile')
    for (const [title, text] of [
      ['Info & help', 'How can we help?'],
      ['Imprint', 'Fern Street 1'],
      ['Terms of Use', 'from the age of 18'],
      ['Privacy', 'We see which games you play'],
      ['Cancel Membership', 'we delete your account'],
    ]) {
      await press(title)
      // This text belongs to the framed page, the title to the app around it.
      await page.frameLocator('iframe').getByText(text).waitFor()
      await see(title)
      await press('Back')
    }
  },
  {
    phone: {
      installed: Object.fromEntries(
        ['cometcats', 'wordorchard', 'pocketputt'].map(name => [`games.${name}`, new Date().toISOString()]),
      ),
    },
  },
)
