import { waitFor } from '@testing-library/react'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'

const RESTORATION = '/auth/v1/temporary/un-anonymize'

test('a suspended user who comes back has their account and coins again, and isn’t accused of anything', async () => {
  const { sandbox, phone } = await startSignedIn()
  sandbox.user.book('manual', 12_000)
  sandbox.user.isSuspended = true
  await resolve('SplashStore').init()
  await Promise.all([resolve('UserStore').loadUserData(), resolve('WalletStore').loadWallet()])
  expect(resolve('WalletStore').knownBalance).toBe(12_000)
  expect(resolve('UserStore').user).toMatchObject({ countryIso: 'US' })
  await waitFor(() => expect(resolve('OnboardingStore').getWelcomeBonusAmount).toBe(500))
  expect(sandbox.requestsTo(RESTORATION)).toHaveLength(1)
  expect(phone.callsOf('notices', 'alert')).toEqual([])
})

test('nor while the account can’t be restored; and whoever has just left isn’t brought back', async () => {
  const { sandbox, phone } = await startSignedIn()
  sandbox.user.isSuspended = true
  sandbox.fail(RESTORATION, { status: 500 })
  await resolve('UserStore').loadUserData()
  await settled()
  expect(phone.callsOf('notices', 'alert')).toEqual([])
  sandbox.recover()
  const leave = resolve('UserStore').anonymizeUser()
  await Promise.all([leave, resolve('WalletStore').loadWallet(), resolve('UserStore').requestUserProfile()])
  expect(sandbox.user.isSuspended).toBe(true)
})
