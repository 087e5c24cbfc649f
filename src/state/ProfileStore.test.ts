import { fails } from '@/platform/simulated/SimulatedPhone'
import { resolve, startApp, startSignedIn } from '@/testing/startApp'

test('the pages are those of the app and of the language alone', async () => {
  await startApp({ languages: ['pt-BR'] })
  const profile = resolve('ProfileStore')
  expect([profile.done, profile.privacyPolicyUrl]).toEqual([false, ''])
  await profile.loadDeviceInfo()
  expect(profile).toMatchObject({
    done: true,
    imprintUrl: 'http://localhost/legal/v1/imprint/com.fernplay.app/pt',
    helpAndInfoUrl: '/pt/categories/25652506962461-Fernplay',
    cancelMembershipUrl: 'http://localhost/legal/v1/agreement-cancellation/com.fernplay.app/pt',
  })
})

test('a phone that can not tell its language has been asked all the same', async () => {
  const { phone } = await startApp()
  phone.answer('NBNativeDeviceHelper', 'getDeviceLocale', () => {
    throw new Error('no locale')
  })
  const profile = resolve('ProfileStore')
  await profile.loadDeviceInfo()
  expect(profile).toMatchObject({ done: true, appId: undefined, termsOfServiceUrl: '' })
})

test('the reward for a follower is asked for once and taken once', async () => {
  const { phone, sandbox } = await startSignedIn()
  const profile = resolve('ProfileStore')
  await profile.claimFacebookFollowReward()
  await profile.initializeFacebookConfig()
  await profile.initializeFacebookConfig()
  expect(sandbox.requests).toHaveLength(1)

  sandbox.fail('/reward/v1/create', { status: 500 })
  await profile.claimFacebookFollowReward()
  expect(profile).toMatchObject({ facebookFollowReward: '150', gotFacebookFollowReward: false })
  sandbox.recover()
  await profile.claimFacebookFollowReward()
  expect(profile.gotFacebookFollowReward).toBe(true)
  expect(phone.state.values.got_fb_follow_reward).toBe('true')
  expect(sandbox.requests.at(-1)?.body).toEqual({
    reason: 'followBonusFaceBook-lifetimeCap',
    value: { amount: 150, currency: 'coins' },
  })
})

test('a reward that can not be loaded is none', async () => {
  const { phone } = await startApp()
  phone.answer('keyValueStore', 'getItem', fails('disk broken'))
  const profile = resolve('ProfileStore')
  await profile.initializeFacebookConfig()
  expect(profile).toMatchObject({ facebookFollowReward: '', isLoadingFacebookConfig: false })
})
