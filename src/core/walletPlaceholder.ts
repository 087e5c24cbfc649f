import type { WalletData } from './backendRecords'

const value = { amount: 1500, currency: 'USD' }
const days = ['2023-05-10', '2023-05-11', '2023-05-12', '2023-05-10']

/** Gives the wallet's placeholder the shape of a real list while the wallet loads. */
export const fakeWalletEntry: WalletData = {
  balance: value,
  entries: days.map(day => ({
    type: 'deposit',
    createdOn: `${day}T10:30:00Z`,
    elementCount: 1,
    value,
    extra: { code: 'ABC-123', affiliateLink: 'https://example.com', categoryId: 1 },
  })),
}
