test.each([
  ['fernplay', 'v3', 'v1'],
  ['tillmoss', 'v4', 'v3'],
])('%s pays out through %s, vouchers through %s', (flavor, version, voucherVersion) => {
  jest.isolateModules(() => {
    require('@/testing/setUp')
    globalThis.APP_SETTINGS = { FLAVOR: flavor }
    const versions = require('./payoutApiVersion')
    expect([versions.getPayoutApiVersion(), versions.getVoucherPayoutApiVersion()]).toEqual([version, voucherVersion])
  })
})
