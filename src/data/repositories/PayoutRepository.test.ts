/*
 * Checks what the payout repository keeps on the simulated phone. A PayPal login is saved for one
 * provider, the stored key is inspected, and the flag is then read back for both PayPal providers
 * and for none. The account level is read before and after it is set.
 */
import { firstValueFrom } from 'rxjs'
import { resolve, startApp } from '@/testing/startApp'
import { PayoutType } from '@/util/payout/payoutTypes'

const { PAYPAL, HYPERWALLET_PAYPAL, TANGO } = PayoutType

// The three booleans answer for PAYPAL, HYPERWALLET_PAYPAL and no provider, in this order.
test.each([
  ['paypal_login_completed_paypal', PAYPAL, [true, false, false]],
  ['paypal_login_completed_hyperwallet', HYPERWALLET_PAYPAL, [false, true, false]],
  ['paypal_login_completed', TANGO, [true, true, true]],
  ['paypal_login_completed', undefined, [true, true, true]],
])('a login kept under %s counts for those whom it concerns', async (key, provider, isLoggedIn) => {
  const { phone } = await startApp()
  const payouts = resolve('PayoutRepository')
  await firstValueFrom(payouts.setPaypalLoginStatus(true, provider))
  expect(phone.state.values).toEqual({ [key]: 'true' })
  const answers = [PAYPAL, HYPERWALLET_PAYPAL, undefined].map(asked =>
    firstValueFrom(payouts.getPaypalLoginStatus(asked)),
  )
  expect(await Promise.all(answers)).toEqual(isLoggedIn)
})

test('a user without a stored account level is at bronze', async () => {
  await startApp()
  const payouts = resolve('PayoutRepository')
  expect(await firstValueFrom(payouts.getAccountLevel())).toBe('bronze')
  await firstValueFrom(payouts.setAccountLevel('gold'))
  expect(await firstValueFrom(payouts.getAccountLevel())).toBe('gold')
})
