/*
 * Takes a Coinbase payout through its gates, from the e-mail collector to the login and the payout
 * itself, and checks which address is sent, how often, and what the user is told.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve } from '@/testing/startApp'

const { COINBASE_LOGIN, EMAIL_COLLECTOR, PAYOUT_FAILURE, PAYOUT_SUCCESS_COINBASE } = BottomSheetContentState
const payoutId = { id: 32, type: 'coinbase' }

quickenClock()

test('the money goes once to the Coinbase address, not to the user’s own', async () => {
  const { core, sheet, wallet, getPayoutRequests } = await openPayouts(REWARDS.paypal)
  const coinbase = resolve('CoinbasePayoutStore')
  // No e-mail address is known yet, so the first gate stops the payout. Confirming one resumes it,
  // and the same gates now let it through to the login.
  await coinbase.performCoinbasePayout(REWARDS.coinbase)
  expect(sheet.bottomSheetContentState).toBe(EMAIL_COLLECTOR)
  await coinbase.onEmailCollectorConfirm('fern@play.example', false)
  expect(sheet.bottomSheetContentState).toBe(COINBASE_LOGIN)

  // Not awaited, so that the second call comes while the first is under way; only one request may
  // go out.
  const payout = coinbase.onProceedCoinbasePayout(payoutId, 'coins@play.example')
  await coinbase.onProceedCoinbasePayout(payoutId, 'coins@play.example')
  await payout
  expect(getPayoutRequests()).toEqual([{ option: payoutId, mail: 'coins@play.example' }])
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS_COINBASE)
  expect(wallet.balance).toBe(18_000)
  expect(core.payoutOption).toBeUndefined()
})

test('a refusal says why, also at the daily limit', async () => {
  const { core, sheet, sandbox } = await openPayouts(REWARDS.coinbase)
  // The backend's code 105 has to reach the user as the message about the daily limit.
  sandbox.fail('/payout', { status: 400, body: { code: 105 } })
  await resolve('CoinbasePayoutStore').onProceedCoinbasePayout(payoutId, 'coins@play.example')
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_FAILURE)
  expect(core.payoutFailureMessage).toBe(i18n.t('PAYOUT_ERROR_DAILY_CAP_REACHED'))
})
