/*
 * Walks through whole journeys in the app, pressing and reading what a user would, and checks some
 * results in the sandbox or in the calls that the simulated phone received. Each test starts a
 * phone and a backend of its own, so their order does not matter. Steps need no pauses between
 * them, as see, miss and press wait for the screen themselves.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { startPhone } from './startPhone'

/** Of a user whom the app knows. */
const KNOWN = { isTosAccepted: true, isUsageAccessGranted: true }

test('a new user takes the first steps, and goes on where Android opens the screen anew', async t => {
  const { press, see, miss, reopen } = await startPhone(t)
  for (const button of ['Get Started', 'Accept', 'Grant Permission', '25-34', 'Male', 'Continue', 'Got It']) {
    await press(button)
  }
  await press('Get Gift')
  await see('Choose the Game')
  // Only the screen is new here, not the process: the game chooser must be gone, while the first
  // steps stay done.
  await reopen()
  await miss('Choose the Game')
  await see('Total Balance')
})

test('a user claims minutes, and finds a game, a reward and help', async t => {
  const { simulated, sandbox, press, pressBack, see, miss, seeWebPage } = await startPhone(t, { state: KNOWN })
  // An hour in seconds, which the app shows as 60 minutes.
  simulated.play('games.wordorchard', 3600)
  await see(/played 60 out of 120/)
  await see('120')
  await press('Claim, Your Games')
  await press('Great!')
  await miss('Great!')
  // Reads the backend's own balance, not what the screen claims.
  assert.equal(sandbox.user.wallet.balance.amount, 120)

  await press(/Sugar Volcano/)
  await press('How it works')
  await see(/Spend at least/)
  pressBack()
  await miss(/Spend at least/)
  await press('Play now')
  assert.deepEqual(simulated.callsOf('playtimeStudio', 'openInStore').length, 1)
  pressBack()
  await miss('Play now')

  await press('Rewards')
  await press(/^Amazon \$10/)
  await see(/A gift card from Amazon/)
  pressBack()
  await press('Games')
  await see('Last 7 days')
  await press('Profile')
  await press('Info & help')
  const help = await seeWebPage()
  assert.match(JSON.stringify(help.props.newSource), /mc-client-id.+com\.fernplay\.app/)
})

test('a user is paid by PayPal, after a restart of the app', async t => {
  const { sandbox, press, see, restart, browse } = await startPhone(t, { state: { ...KNOWN, isFaceVerified: true } })
  await see('Total Balance')
  // Booked in the backend alone; the restarted app has to fetch it.
  sandbox.user.book('manual', 12_000)
  restart()
  await see('12,000')
  await press('Rewards')
  await press(/^PayPal \$5/)
  await press('Cash Out')
  await browse('/paypal/finished?status=success')
  await see('Payout Success!')
  await press('Ok')
  // 12,000 less the 5,000 that this payout costs.
  await see('7,000')
  // Exactly one, so a payout requested twice fails the test.
  assert.equal(sandbox.requestsTo('/payout/v3/request').length, 1)
})

test('the app also starts in a shell that has none of its modules', async t => {
  const { see } = await startPhone(t, { isShellBare: true })
  await see('Get Started')
})
