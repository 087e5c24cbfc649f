/*
 * Plays voucher payouts through against a simulated phone and backend, and judges them by the
 * sheet, the clipboard, the links opened and the toasts. openVouchers starts an app with a chosen
 * reward and an email address, and the tests then press the store's buttons as a user would. Later
 * tests change one condition each, such as a shop that fails to open or a request whose answer is
 * lost. Answers and failures are set up before the click they are meant for, because the click is
 * awaited to its end.
 */
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { i18n } from '@/core/i18n/i18n'
import { fails } from '@/platform/simulated/SimulatedPhone'
import { openPayouts, REWARDS } from '@/testing/payouts'
import { quickenClock } from '@/testing/quickenClock'
import { resolve } from '@/testing/startApp'

const {
  COLLAPSED,
  DAILY_PAYOUT_LIMIT_REACHED,
  EMAIL_COLLECTOR,
  IAP_SUCCEEDED,
  INSUFFICIENT_COINS,
  PAYOUT_SUCCESS,
  VOUCHER_INFO,
  VOUCHER_SUCCESS,
} = BottomSheetContentState
const LINK = 'https://shop.example/deal'
/**
 * Both rewards carry the same link and differ in voucherType, so a different outcome in the tests
 * below comes from the type.
 */
const coupon = { ...REWARDS.voucher, voucherType: 'codeOnly', voucherAffiliateLink: LINK }
const deal = { ...REWARDS.voucher, voucherType: 'affiliateLinkOnly', voucherAffiliateLink: LINK }

quickenClock()

async function openVouchers(reward = coupon, email = 'fern@play.example') {
  const app = await openPayouts(reward)
  app.sandbox.user.profile.email = email
  app.phone.answer('links', 'open', async () => {})
  return { ...app, vouchers: resolve('VouchersStore') }
}

test('a voucher needs an address and is paid once; its sheet keeps all that it shows until it closes', async () => {
  const { vouchers, core, sheet, wallet, getPayoutRequests } = await openVouchers(coupon, '')
  await vouchers.onPayoutConfirmClick(coupon)
  expect(sheet.bottomSheetContentState).toBe(EMAIL_COLLECTOR)
  const confirm = () => vouchers.onEmailCollectorConfirm('fern@play.example', coupon, false)
  // Two presses overlap and a third comes late. A single request must come of the three.
  await Promise.all([confirm(), confirm()])
  // On a slow phone a press may take effect when all is over.
  await confirm()
  expect(sheet.bottomSheetContentState).toBe(VOUCHER_SUCCESS)
  expect(getPayoutRequests()).toHaveLength(1)
  expect(wallet.balance).toBe(10_000)
  expect(vouchers.voucherCode).toBe('FERN-2026')
  expect(core.payoutData?.item).toBe(coupon)
  sheet.collapse()
  expect(core.payoutOption).toBeUndefined()
})

test.each([
  ['a coupon', coupon, ['FERN-2026'], 'OTHER_LINK_TOAST'],
  ['a deal', deal, [], 'AFFILIATE_LINK_TOAST'],
] as const)(
  'the button of %s closes the sheet, takes the user to the shop, and only a code is copied',
  async (...row) => {
    const [, reward, copied, toast] = row
    const { vouchers, core, sheet, phone } = await openVouchers(reward)
    await vouchers.onPayoutConfirmClick(reward)
    // Queued behind the open voucher sheet, so it appears once that one collapses. If the store
    // collapsed after the shop had opened, this content would be gone as well.
    sheet.setBottomSheetContentWithQueue(IAP_SUCCEEDED)
    await vouchers.onSubmitClickOnVoucherSuccessfulBottomSheet(core.category)
    expect(sheet.bottomSheetContentState).toBe(IAP_SUCCEEDED)
    // Flattened because each call is a list of arguments: [['FERN-2026']] becomes ['FERN-2026'],
    // and no call stays [].
    expect(phone.callsOf('clipboard', 'setText').flat()).toEqual(copied)
    expect(phone.callsOf('links', 'open')).toEqual([[LINK]])
    expect(phone.callsOf('notices', 'toast')).toEqual([[i18n.t(toast), 'long']])
    expect(phone.callsOf('pushwoosh', 'postEvent').at(-1)).toEqual(['payout_voucher_requested', { category: 'PayPal' }])
    expect(vouchers).toMatchObject({ voucherCode: '', voucherLink: '' })
  },
)

test.each([
  ['a coupon', coupon, [['FERN-2026']], [[i18n.t('OTHER_LINK_TOAST'), 'long']]],
  ['a deal', deal, [], []],
])('a shop that doesn’t open keeps neither the code nor the sheet of %s', async (_name, reward, copied, toasts) => {
  const { vouchers, core, sheet, phone, choose } = await openVouchers(reward)
  phone.answer('links', 'open', fails('no browser'))
  await vouchers.onPayoutConfirmClick(reward)
  // What the user chooses next has no say in it.
  choose(reward === coupon ? deal : coupon)
  await vouchers.onSubmitClickOnVoucherSuccessfulBottomSheet(core.category)
  expect(sheet.bottomSheetContentState).toBe(COLLAPSED)
  // Were the kind read from the new choice, the coupon would pass for a deal and not be copied,
  // and the deal would show a toast.
  expect(phone.callsOf('clipboard', 'setText')).toEqual(copied)
  expect(phone.callsOf('notices', 'toast')).toEqual(toasts)
})

test('a code that got lost on its way is not promised: the wallet has it', async () => {
  const { vouchers, sheet, sandbox } = await openVouchers()
  sandbox.fail('/payout/v1/request', { status: 504 })
  // The request fails with 504, yet the payout is booked a second later. So send resolves without
  // a voucher instead of throwing.
  sandbox.clock.later(1000, () => sandbox.user.payOut({ id: 82, type: 'voucherSponsored' }))
  await vouchers.onPayoutConfirmClick(coupon)
  expect(sheet.bottomSheetContentState).toBe(PAYOUT_SUCCESS)
})

test('the daily limit and too few coins have sheets of their own', async () => {
  const { vouchers, sheet, sandbox, choose } = await openVouchers()
  sandbox.fail('/payout', { status: 400, body: { code: 105 } })
  await vouchers.onPayoutConfirmClick(coupon)
  expect(sheet.bottomSheetContentState).toBe(DAILY_PAYOUT_LIMIT_REACHED)
  choose(coupon)
  // One coin more than the user has. With exactly 20,000 the price is met and the info sheet
  // opens.
  await vouchers.onPayoutCardClick({ ...coupon, units: 20_001 })
  expect(sheet.bottomSheetContentState).toBe(INSUFFICIENT_COINS)
  await vouchers.onPayoutCardClick({ ...coupon, units: 20_000 })
  expect(sheet.bottomSheetContentState).toBe(VOUCHER_INFO)
})
