/*
 * Requires the version module under each brand's FLAVOR setting, then checks the payout version
 * and the voucher version that it gives.
 */
import { loadWithSettings } from '@/testing/loadWithSettings'

test.each([
  ['fernplay', 'v3', 'v1'],
  ['tillmoss', 'v4', 'v3'],
])('%s pays out through %s, vouchers through %s', (FLAVOR, version, voucherVersion) => {
  const versions = loadWithSettings(
    { FLAVOR },
    () => require('./payoutApiVersion') as typeof import('./payoutApiVersion'),
  )
  expect([versions.getPayoutApiVersion(), versions.getVoucherPayoutApiVersion()]).toEqual([version, voucherVersion])
})
