import type { CorePayoutStore } from '@/state/CorePayoutStore'

/** What the login to PayPal needs. */
export const usePayoutDialogData = ({ corePayoutStore }: { corePayoutStore?: CorePayoutStore }) => ({
  headers: corePayoutStore?.headers,
  category: corePayoutStore?.category,
  payoutOption: corePayoutStore?.payoutOption,
  payPalLoginDialogVisible: corePayoutStore?.payPalLoginDialogVisible ?? false,
})
