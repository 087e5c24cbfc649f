/*
 * Runs the invitation and Instagram reward flows of the affiliate store against a signed-in app
 * with a simulated phone and a sandbox backend. Each test resolves the store, calls its methods in
 * the order that a screen would, and then checks three places: the store's fields, the values in
 * the phone's storage, and the calls that reached the phone or the backend. Backend answers are
 * replaced per path with sandbox.fail, which also serves for answers that succeed with an unusual
 * body.
 */
import { settings } from '@/core/settings'
import { settled } from '@/testing/settled'
import { resolve, startSignedIn } from '@/testing/startApp'

test('what an invitation pays is asked for once and remembered', async () => {
  const { phone, sandbox } = await startSignedIn()
  const store = resolve('AffiliateStore')
  // Nothing has been loaded yet, and the store counts that as loading, so a screen does not take
  // the empty fields for an answer.
  expect(store.isAffiliateLoading).toBe(true)
  await store.loadAffiliateData()
  // The second load finds all three values in local storage and returns them without going to the
  // configuration, hence the single request below.
  await store.loadAffiliateData()
  expect(store).toMatchObject({
    coins: '500',
    percentage: '10',
    affiliateStartBonus: '500',
    affiliateLink: 'https://invite.example/fernplay',
    isAffiliateLoading: false,
  })
  expect(sandbox.requests.filter(({ path }) => path.startsWith('/config'))).toHaveLength(1)
  expect(phone.state.values.affiliate_recruitment_percentage).toBe('10')
})

test('a value that the backend lacks leaves all three to be asked for again', async () => {
  const { sandbox } = await startSignedIn()
  // The answer has no percentage and no start bonus. Both become empty strings, and one empty
  // value is enough for the next load to ask for all three.
  sandbox.fail('/config/v1', { status: 200, body: { affiliateRecruiter: { amount: 300 } } })
  const store = resolve('AffiliateStore')
  await store.loadAffiliateData()
  expect([store.coins, store.percentage]).toEqual(['300', ''])
  sandbox.fail('/config/v1', { status: 500 })
  // Without this the second load could be served from the cached answer and would never meet the
  // 500.
  resolve('ApiProvider').clearCache('/config/v1')
  await store.loadAffiliateData()
  // A failed load ends the loading state but leaves the earlier coins in place.
  expect([store.coins, store.isAffiliateLoading]).toEqual(['300', false])
})

test.each([
  ['500', 500, /You will receive %1\$\.0f coins/],
  ['0', 0, /start playing games\. %1\$s/],
  ['', 0, /start playing games\. %1\$s/],
])('an invitation with the bonus "%s"', async (text, bonus, message) => {
  const { phone } = await startSignedIn()
  const store = resolve('AffiliateStore')
  await store.updateAffiliateLink()
  await store.tqAffiliateInvitation(text)
  const [invitation] = phone.callsOf('NBNativeFriendInviteHelper', 'shareAffiliateLink')
  // The bonus goes to the phone as a number beside a text that still holds its placeholder. The
  // last two arguments are the same text, so the fifth is compared with the fourth.
  expect(invitation).toEqual([
    'https://invite.example/fernplay',
    bonus,
    'Fernplay friends program',
    expect.stringMatching(message),
    invitation[3],
  ])
})

test('the link is shared as a picture where the share dialog takes one', async () => {
  const { phone } = await startSignedIn()
  const store = resolve('AffiliateStore')
  // The store has not asked the share dialog yet, so no picture is made and nothing is shown.
  await store.inviteViaFacebook()
  expect(phone.callsOf('shareDialog', 'show')).toEqual([])
  await store.isInviteViaFacebookPossible()
  await store.inviteViaFacebook()
  const photos = [{ imageUrl: expect.stringMatching(/^data:image/) }]
  expect(phone.callsOf('shareDialog', 'show')).toEqual([[{ contentType: 'photo', photos }]])
})

describe('the reward for following on Instagram', () => {
  // The store refuses to open a page without an address. The settings object is shared between
  // tests, so the values are taken back afterwards.
  beforeEach(() =>
    Object.assign(settings, { INSTAGRAM_PAGE_URL: 'https://insta.example/fern', INSTAGRAM_USER_NAME: 'fern' }),
  )
  afterEach(() => Object.assign(settings, { INSTAGRAM_PAGE_URL: '', INSTAGRAM_USER_NAME: '' }))

  test('is taken once the backend has booked it', async () => {
    const { phone, sandbox } = await startSignedIn()
    phone.answer('links', 'open', async () => {})
    const store = resolve('AffiliateStore')
    // Nobody knows yet how much it is.
    await store.onPressFollowOnInstagram()
    expect(sandbox.requests).toEqual([])
    await store.loadInstagramFollowRewardStatus()
    sandbox.fail('/reward', { status: 500 })
    await store.onPressFollowOnInstagram()
    // The store does not wait for its writes to storage, so they get time to land before the
    // phone's values are read.
    await settled()
    expect([store.gotInstagramFollowReward, phone.state.values.got_ig_follow_reward]).toEqual([false, undefined])
    sandbox.recover()
    await store.onPressFollowOnInstagram()
    await settled()
    expect([store.gotInstagramFollowReward, phone.state.values.got_ig_follow_reward]).toEqual([true, 'true'])
    expect(sandbox.user.wallet.balance.amount).toBe(150)
    expect(phone.callsOf('links', 'open')[0]).toEqual(['instagram://user?username=fern'])
  })

  test('is not for a page that could not be opened', async () => {
    const { phone, sandbox } = await startSignedIn()
    phone.answer('links', 'canOpen', async () => false)
    // A rejected open makes the press end before the reward amount is looked at, so nothing is
    // posted.
    phone.answer('links', 'open', () => Promise.reject(new Error('no browser')))
    await resolve('AffiliateStore').onPressFollowOnInstagram()
    expect(phone.callsOf('links', 'open')).toEqual([['https://insta.example/fern']])
    expect(sandbox.requests).toEqual([])
  })
})
