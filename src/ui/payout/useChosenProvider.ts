import type { PayoutOption } from '@/core/payoutCatalogue'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { PayoutType } from '@/util/payout/payoutTypes'

/** The steps of a payout that the user takes in the sheet. */
interface PayoutProvider {
  onConfirmClick?(option?: PayoutOption): Promise<void>
  onEmailCollectorConfirm?(email: string, hasConsent: boolean): Promise<void>
  onFaceVerificationSuccess?(option?: PayoutOption): Promise<void>
}

/** Who pays the chosen reward. A provider lacks the steps that it doesn't ask for. */
export function useChosenProvider(): PayoutProvider {
  const stores = useDependencies()
  const { category, payoutOption } = stores.corePayoutStore
  const providers: Partial<Record<string, PayoutProvider>> = {
    [PayoutType.TANGO]: stores.tangoStore,
    [PayoutType.ZBD]: stores.tangoStore,
    [PayoutType.PAYPAL]: stores.paypalStore,
    [PayoutType.HYPERWALLET_PAYPAL]: stores.hyperWalletStore,
    [PayoutType.COINBASE]: stores.coinbasePayoutStore,
    [PayoutType.REVOLUT]: stores.revolutPayoutStore,
    [PayoutType.VOUCHER_SPONSORED]: {
      onEmailCollectorConfirm: (email, hasConsent) =>
        stores.vouchersStore.onEmailCollectorConfirm(email, payoutOption, hasConsent),
    },
  }
  return providers[category?.optionType ?? ''] ?? {}
}
