import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve } from '@/testing/startApp'

const { DAILY_PAYOUT_LIMIT_REACHED, PAYOUT_FAILURE, PAYOUT_SUCCESS_REVOLUT, REVOLUT_LOGIN } = BottomSheetContentState

quickenClock()

test('the money goes once to the named account', async () => {
  const { core, sheet, wallet, getPayoutRequests } = await openPayouts(REWARDS.paypal)
  const revolut = resolve('RevolutPayoutStore')
  await revolut.performRevolutPayout(REWARDS.revolut)
  expect(sheet.bottomSheetContentState).toBe(REVOLUT_LOGIN)
  await Promise.all([1, 2].map(() => revolut.onProceedRevolutLogin(' Fern Play', '@fern')))
  expect(getPayoutRequests()).toEqual([
    { option: { id: 42, type: 'revolut' }, revolutUser: { name: ' Fern Play', revTag: '@fern' } },
  ])
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS_REVOLUT)
  expect(wallet.balance).toBe(15_000)
  expect(core.payoutOption).toBeUndefined()
})

test.each([
  [400, 1100, PAYOUT_FAILURE, i18n.t('REVOLUT_ERROR_REVTAG')],
  [400, 105, DAILY_PAYOUT_LIMIT_REACHED, i18n.t('PAYOUT_ERROR_DAILY_CAP_REACHED')],
  [500, 1100, PAYOUT_FAILURE, ''],
])('a refusal with status %i and code %i', async (status, code, content, appWideMessage) => {
  const { sheet, sandbox } = await openPayouts(REWARDS.revolut)
  sandbox.fail('/payout', { status, body: { code } })
  await resolve('RevolutPayoutStore').onProceedRevolutLogin('Fern Play', '@fern')
  expect(sheet.bottomSheetContentState).toBe(content)
  expect(resolve('ErrorStore').errorMessage).toBe(appWideMessage)
})
