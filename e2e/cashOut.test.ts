import assert from 'node:assert/strict'
import { type TestContext, test } from 'node:test'
import { startOnMainPage } from './startSite'

/** On the details of a reward, with coins enough for it. */
async function openReward(t: TestContext, reward: RegExp, options: Parameters<typeof startOnMainPage>[2]) {
  const site = await startOnMainPage(t, {}, options)
  const { page, sandbox } = site
  sandbox.user.book('manual', 12_000)
  await page.reload()
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().tap()
  // With the first reward within reach, the app asks for a rating.
  await press('Not now')
  await page.getByRole('tab', { name: 'Rewards' }).tap()
  await press(reward)
  return {
    ...site,
    press,
    async see(text: string) {
      await page.getByText(text).last().waitFor()
      // Until the sheet has come up, and its picture with it.
      await page.waitForTimeout(700)
      await page.screenshot({ path: `dist/cashOut/${text.replace(/\W+/g, ' ').trim()}.png` })
    },
    getPayoutRequests: () => sandbox.requestsTo('/payout/v3/request').map(({ body }) => body),
  }
}

test('a user gets money by PayPal, after attempts that come to nothing', async t => {
  const { page, sandbox, press, see, getPayoutRequests } = await openReward(t, /^PayPal \$5/, {
    phone: { isFaceVerified: true },
  })
  const login = page.frameLocator('iframe')
  const coins = page.getByRole('button', { name: /^[\d,]+$/ }).last()

  await press('Cash Out')
  await login.getByText('Cancel and return').tap()
  await login.owner().waitFor({ state: 'detached' })
  assert.equal(await page.getByRole('status').count(), 0)

  await press('Cash Out')
  await login.getByText('Let the log-in fail').tap()
  await see('Could not login with PayPal')
  assert.deepEqual(getPayoutRequests(), [])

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
  assert.equal(await coins.innerText(), '7,000')
  assert.equal(getPayoutRequests().length, 2)

  await coins.tap()
  await see('Pending')
})

test('a user gets a gift card by e-mail on a small phone, once address and face are verified', async t => {
  const { page, sandbox, press, see, getPayoutRequests } = await openReward(t, /^Amazon \$10/, {
    viewport: { width: 360, height: 640 },
  })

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
  await press('Take Photo')
  await press('Leave')
  await see('Is there something wrong?')
  await press('Ok')
  await press('Cash Out')
  await press('Take Photo')
  await press('Take the picture')
  await see('Human Verification Success!')
  assert.deepEqual(getPayoutRequests(), [])
  await press('Great!')
  await see('Payout Success!')
  await press('Ok')
  await page.getByRole('button', { name: 'Insufficient Coins', disabled: true }).waitFor()
  assert.deepEqual(getPayoutRequests(), [{ option: { id: 62, type: 'tango' }, mail: 'fern@play.example' }])
})
