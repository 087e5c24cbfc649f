/*
 * Two users spend booked coins on rewards: one through a PayPal log-in in an iframe, the other on
 * a gift card after proving address and face. Both begin with openReward, which books coins in the
 * sandbox and reloads the page. From there each walk checks two sides, what the page shows and
 * which payout requests have reached the sandbox, so that an attempt given up halfway is known to
 * have asked for nothing.
 */
import assert from 'node:assert/strict'
import type { Sandbox } from '../sandbox/Sandbox'
import { type Walker, walk } from './walk'

/** On the details of a reward, with coins enough for it. */
async function openReward({ page, sandbox, press }: Walker, reward: RegExp) {
  sandbox.user.book('manual', 12_000)
  await page.reload()
  // With the first reward within reach, the app asks for a rating.
  await press('Not now')
  await page.getByRole('tab', { name: 'Rewards' }).tap()
  await press(reward)
}

const getPayoutRequests = (sandbox: Sandbox) => sandbox.requestsTo('/payout/v3/request').map(({ body }) => body)

walk(
  'a user gets money by PayPal, after attempts that come to nothing',
  async walker => {
    const { page, sandbox, press, see } = walker
    await openReward(walker, /^PayPal \$5/)
    const login = page.frameLocator('iframe')
    // A locator searches anew at each use, so it can be made here and read after the payout.
    const coins = page.getByRole('button', { name: /^Wallet/ }).last()

    await press('Cash Out')
    await login.getByText('Cancel and return').tap()
    await login.owner().waitFor({ state: 'detached' })
    // Cancelling is the user's own choice and brings no toast. count() doesn't wait, so the frame
    // has to be gone first.
    assert.equal(await page.getByRole('status').count(), 0)

    await press('Cash Out')
    await login.getByText('Let the log-in fail').tap()
    await see('Could not login with PayPal')
    assert.deepEqual(getPayoutRequests(sandbox), [])

    sandbox.fail('/payout/v3/request', { status: 400, body: { code: 105 } })
    await press('Cash Out')
    await login.getByText('Log in and agree').tap()
    await see("You've hit your daily limit")
    await press('Got it')
    sandbox.recover()

    // Who has logged in once doesn't do it again.
    await press('Cash Out')
    await see('Payout Success!')
    await press('Ok')
    // 12,000 less 5,000 for the reward: the refused attempt has cost nothing.
    assert.equal(await coins.innerText(), '7,000')
    // The refused request and the paid one; neither the cancelled nor the failed log-in sent any.
    assert.equal(getPayoutRequests(sandbox).length, 2)

    await coins.tap()
    await see('Pending')
  },
  { sizes: [[412, 892]], phone: { isFaceVerified: true } },
)

walk(
  'a user gets a gift card by e-mail, once address and face are verified',
  async walker => {
    const { page, sandbox, press, see } = walker
    await openReward(walker, /^Amazon \$10/)

    await press('Cash Out')
    await see('Please Provide Your Email')
    await page.getByLabel('Email', { exact: true }).fill('fern@play')
    await press('Continue')
    await see('Email is invalid')
    await page.getByLabel('Email', { exact: true }).fill('fern@play.example')
    await press('Continue')
    await see('Please check your inbox')
    // The user opens the mail and follows its link.
    sandbox.clock.ahead += 5000
    await press('Continue')
    await see('Email Verification Success!')
    await press('Continue')

    await see('You are required to verify with your Face')
    await page.getByText('privacy policy').tap()
    await page.frameLocator('iframe').getByRole('heading', { name: 'Privacy' }).waitFor()
    await page.goBack()
    await press('Take Photo')
    // Leaving the camera without a picture ends this attempt, so the payout has to be begun again
    // with Cash Out.
    await press('Leave')
    await see('Is there something wrong?')
    await press('Ok')
    await press('Cash Out')
    await press('Take Photo')
    await press('Take the picture')
    await see('Human Verification Success!')
    // Checked before the button that goes on: a verified face alone requests no payout.
    assert.deepEqual(getPayoutRequests(sandbox), [])
    await press('Great!')
    await see('Payout Success!')
    await press('Ok')
    // 12,000 coins pay for this card once, but not a second time.
    await page.getByRole('button', { name: 'Insufficient Coins', disabled: true }).waitFor()
    assert.deepEqual(getPayoutRequests(sandbox), [{ option: { id: 62, type: 'tango' }, mail: 'fern@play.example' }])
  },
  { sizes: [[360, 640]] },
)
