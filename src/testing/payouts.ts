import { reaction } from 'mobx'
import { AppState } from 'react-native'
import type { PayoutOption } from '@/core/payoutCatalogue'
import { makePayoutCategory, makePayoutOption } from './records'
import { resolve, startSignedIn } from './startApp'

/** Rewards that the stand-in backend pays out, with its prices. */
export const REWARDS = {
  paypal: makePayoutOption({ id: 12, type: 'paypal', units: 5000 }),
  hyperwallet: makePayoutOption({ id: 22, type: 'hyperwalletPaypal', units: 5000 }),
  coinbase: makePayoutOption({ id: 32, type: 'coinbase', units: 2000 }),
  revolut: makePayoutOption({ id: 42, type: 'revolut', units: 5000 }),
  zbd: makePayoutOption({ id: 52, type: 'zbd', units: 3000 }),
  giftCard: makePayoutOption({ id: 62, type: 'tango', units: 10_000 }),
  voucher: makePayoutOption({ id: 82, type: 'voucherSponsored', units: 10_000 }),
}

/** As the app does: a user who has it in front sees each sheet that opens. */
export function watchSheets() {
  const sheet = resolve('BottomSheetStore')
  reaction(
    () => sheet.request,
    request => AppState.currentState === 'active' && sheet.noteSeen(request),
  )
  return sheet
}

/** A user with 20,000 coins whose face is verified, and who has chosen a reward. */
export async function openPayouts(reward: PayoutOption) {
  const app = await startSignedIn()
  app.phone.state.isFaceVerified = true
  app.sandbox.user.book('manual', 20_000)
  const core = resolve('CorePayoutStore')
  const wallet = resolve('WalletStore')
  await wallet.loadWallet()
  const choose = (option: PayoutOption) => {
    core.setCategory(makePayoutCategory({ name: option.name, optionType: option.type }))
    core.setPayoutOption(option)
  }
  choose(reward)
  return {
    ...app,
    core,
    wallet,
    sheet: watchSheets(),
    choose,
    /** What the backend was asked to pay. */
    getPayoutRequests: () =>
      app.sandbox.requests.filter(({ path }) => /^\/payout\/v\d\/request/.test(path)).map(({ body }) => body),
  }
}
