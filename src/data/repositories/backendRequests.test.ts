/*
 * Pins down the traffic between the repositories and the backend. A table pairs each operation
 * with the exact request it has to send, and one test runs through all its rows against a sandbox
 * that records requests. A second table turns this round: it sets the sandbox's answer and checks
 * the value that comes out. The remaining tests cover the order of configuration keys, an offer id
 * that can't be put in an address, the dates of streak messages and the description of installed
 * games.
 */
import { from, lastValueFrom, type ObservableInput, toArray } from 'rxjs'
import type { HyperWalletUserDataCreate } from '@/core/backendRecords'
import { MessageQueueChannel } from '@/core/engagement'
import type { PartnerApp } from '@/core/partnerApp'
import type { ConfigurationKey } from '@/core/remoteConfiguration'
import { clearAnswers } from '@/data/api/answerCache'
import { resolve, startSignedIn } from '@/testing/startApp'
import type { MLUserData, OfferwallRecommendationRequest } from '../sources/MLDataSource'

/**
 * Shared by the payout rows. The voucher row adds units to it and still expects just these two
 * fields to be sent.
 */
const option = { id: 12, type: 'paypal' }
const claim = { packageId: 'a.b', name: 'Game', playtime: 300_000 }
const follow = { reason: 'followBonusInstagram-lifetimeCap', value: { amount: 150, currency: 'coins' } }
const edit = { inviteLink: '', email: 'a@b.cd', timeZone: '', promotionMailSubscribed: true }
const payee: HyperWalletUserDataCreate = {
  firstName: 'Ada',
  lastName: 'Byron',
  email: 'a@b.cd',
  dateOfBirth: '1990-12-10',
  addressLine: 'Main Street 1',
  city: 'Springfield',
  country: 'US',
  stateProvince: 'IL',
  postalCode: '62701',
}
/**
 * The cast allows a partial record. It serves as input and as expected body, so the two fields
 * must arrive exactly as they are.
 */
const habits = { deviceInfo: {}, offeredGames: ['a.b'] } as MLUserData
const question: OfferwallRecommendationRequest = {
  userUuid: 'u1',
  version: 'v1',
  data: { ...habits, installedGames: [], userProfile: { ageRange: '18-24', gender: 'male' } },
}

/**
 * These are functions because the table below is built while the module loads, before a test has
 * started the app; resolving there and then would come too early.
 */
const wallet = () => resolve('WalletRepository')
const rewards = () => resolve('RewardRepository')
const users = () => resolve('UserRepository')
const payouts = () => resolve('PayoutRepository')

/**
 * Each row holds method and path with the query, the call, and the body. A row without a body
 * expects undefined, which is not the same as the {} of the welcome bonus. Parameters must arrive
 * encoded: a reward type of 'a&b=c' becomes a%26b%3Dc, or it would be read as a second parameter.
 */
const OPERATIONS: [request: string, ask: () => ObservableInput<unknown>, body?: unknown][] = [
  ['GET /wallet/v2/wallet/compact', () => wallet().getWallet()],
  ['GET /wallet/v1/wallet/balance', () => wallet().getBalance()],
  ['GET /wallet/v2/loyalty-level-info', () => wallet().getAccountLevelInfo()],
  ['POST /wallet/v1/vault/transfer/entries', () => wallet().transferAllFromVault([]), { entries: [] }],
  ['GET /wallet/v1/vault/balance', () => wallet().getVaultBalance()],

  ['POST /reward/v1/create/batch/qvplaytime', () => rewards().addBatchPlaytime([claim]), [claim]],
  ['GET /reward/v1/create/batch/qvplaytime/last-claimed-utc', () => rewards().getLastClaimedAt()],
  ['POST /reward/v1/booster', () => rewards().applyBoostReward({ blacklistedApps: ['a', 'b'] }), { ba: ['a', 'b'] }],
  ['GET /reward/v1/booster?rewardType=adjoePlaytime', () => rewards().getCurrentBoostReward('adjoePlaytime')],
  ['GET /reward/v1/booster?rewardType=a%26b%3Dc', () => rewards().getCurrentBoostReward('a&b=c')],
  ['GET /reward/v1/booster/per-game', () => rewards().getGameBoosters()],
  ['POST /reward/v1/booster/per-game', () => rewards().requestGameBooster('a.b'), { packageId: 'a.b' }],
  ['POST /reward/v1/welcome-bonus', () => rewards().requestWelcomeBonus(), {}],
  ['GET /reward/v1/welcome-bonus', () => rewards().getWelcomeBonus()],
  ['GET /auth/v1/promo/mail/reward', () => rewards().getPromoMailReward()],
  ['POST /reward/v1/create/followBonusInstagram', () => rewards().postInstagramFollowReward(follow), follow],

  ['GET /user/v1/profile', () => users().getUserProfile()],
  ['POST /user/v1/profile/edit', () => users().editUserProfile(edit), edit],
  ['POST /auth/v1/promo/mail', () => users().setPromoMail({ mail: 'a@b.cd' }), { mail: 'a@b.cd' }],
  ['GET /auth/v1/temporary/anonymize', () => users().anonymizeUser()],
  ['GET /auth/v1/temporary/un-anonymize', () => users().unAnonymizeUser()],

  ['POST /payout/v3/request', () => payouts().performPaypalPayoutRequest(option), { option }],
  ['POST /payout/v3/request', () => payouts().performPayoutRequest({ option, mail: '' }), { option, mail: '' }],
  [
    'POST /payout/v3/request',
    () => payouts().performCoinbasePayoutRequest(option, 'a@b.cd'),
    { option, mail: 'a@b.cd' },
  ],
  [
    'POST /payout/v3/request',
    () => payouts().performRevolutPayoutRequest(option, { name: 'Ada', revTag: '@ada' }),
    { option, revolutUser: { name: 'Ada', revTag: '@ada' } },
  ],
  [
    'POST /payout/v1/request/voucher-sponsored',
    () => payouts().performVoucherPayoutRequest({ ...option, units: 1000 } as typeof option),
    { option },
  ],
  ['GET /payout/v1/options?withHtml=false', () => payouts().getPayoutTypes()],
  ['GET /payout/v1/hyperwallet/user/data', () => payouts().getHyperWalletUserData()],
  ['POST /payout/v1/hyperwallet/user/create', () => payouts().createHyperWalletUser(payee), payee],
  ['GET /payout/v1/exchange-rate', () => payouts().getExchangeRate(false)],
  ['GET /payout/v2/exchange-rate', () => payouts().getExchangeRate(true)],
  ['GET /config/v1/configs?keys=faceVerificationDisabled', () => payouts().isFaceVerificationDisabled()],

  ['GET /offerwall/v2/click-offers', () => resolve('ClickOfferRepository').getClickOffers()],
  [
    'GET /offerwall/v1/click-offers/click/a%2Fb',
    () => resolve('ClickOfferRepository').performClick({ offerId: 'a/b' }),
  ],
  ['GET /game/v1/daily-streak', () => resolve('StreakDataSource').getActiveStreaks()],
  [
    'GET /user/v2/message-queue?channel=promo_mail',
    () => resolve('MessageQueueRepository').getMessages(MessageQueueChannel.PROMO_MAIL),
  ],
  [
    'POST /game-quest/v2/quests',
    () => resolve('QuestRepository').getQuests([]),
    { installQuestAvailable: false, installedApps: [] },
  ],
  ['POST /offerwall/v1/sink/usage', () => resolve('MLRepository').sendUserData(habits), habits],
  ['POST /offerwall/v1/recommendations', () => resolve('MLRepository').getOfferwallRecommendations(question), question],
  ['GET /support/v1/tidio/contact-data', () => resolve('SupportRepository').getTidioContactProps()],
  ['GET /config/v1/configs?keys=followBonusFaceBook', () => resolve('AffiliateRepository').getFacebookFollowConfig()],
  [
    'POST /reward/v1/create/followBonusFaceBook',
    () => resolve('AffiliateRepository').postFacebookFollowReward(follow),
    follow,
  ],
]

/**
 * Collects everything a stream emits, or the result of a promise, into one array. lastValueFrom
 * alone would hide earlier values and reject on an empty stream; with toArray that stream gives
 * [].
 */
const valuesOf = (answer: ObservableInput<unknown>) => lastValueFrom(from(answer).pipe(toArray()))

test('every operation sends its one request and yields one value', async () => {
  const { sandbox } = await startSignedIn()
  sandbox.user.book('manual', 1_000_000)
  for (const [request, ask, body] of OPERATIONS) {
    // Kept answers are dropped before each row, since an operation answered from them would send
    // no request and fail the comparison below.
    clearAnswers('')
    // Empties the recorded list in place, so the sandbox goes on writing to the same array and the
    // row sees its own requests alone.
    sandbox.requests.length = 0
    // An emitted undefined counts as a value here: operations without a result must still emit
    // once, or callers waiting for a first value would fail.
    expect(await valuesOf(ask())).toHaveLength(1)
    // The whole list is compared, so a second request fails the row just as a missing one does.
    expect(sandbox.requests.map(({ method, path, body }) => [`${method} ${path}`, body])).toEqual([[request, body]])
  }
})

// The repository gets the keys in one order and the use case in another. A single recorded path at
// the end shows that the second call was served without a request.
test('configuration keys make the same request in any order, and its answer serves again', async () => {
  const { sandbox } = await startSignedIn()
  const keys: ConfigurationKey[] = ['welcomeBonus', 'affiliateUsage', 'affiliateRecruiter']
  const answer = await lastValueFrom(resolve('ConfigRepository').getConfigs(keys))
  expect(answer).toMatchObject({ welcomeBonus: { amount: 500 } })
  // The address lists the keys sorted. Array.sort works in place, so sorting the argument itself
  // would reorder the caller's array; this line rules that out.
  expect(keys).toEqual(['welcomeBonus', 'affiliateUsage', 'affiliateRecruiter'])
  await lastValueFrom(resolve('GetConfigsUseCase').call('affiliateUsage', 'affiliateRecruiter', 'welcomeBonus'))
  expect(sandbox.requests.map(({ path }) => path)).toEqual([
    '/config/v1/configs?keys=affiliateRecruiter,affiliateUsage,welcomeBonus',
  ])
})

test('an offer id that would lead elsewhere is refused', async () => {
  const { sandbox } = await startSignedIn()
  // Percent-encoding leaves dots as they are, so '..' would climb one level up in the path,
  // whereas 'a/b' can be sent as a%2Fb.
  await expect(resolve('ClickOfferRepository').performClick({ offerId: '..' })).rejects.toThrow('address')
  // The refusal has to come before sending: an error after the request would leave an entry here.
  expect(sandbox.requests).toEqual([])
})

// Each row gives a title, the part of the path to answer for, status, body, the call and the
// expected value. Status matters as much as body: { city: false } comes back unchanged but for its
// httpCode with 200, while 201 means that the payee exists and turns city to true. A configured
// reward of 0 must stay '0' and not collapse into the '' of no reward.
test.each([
  ['no booster is no value', '/reward/v1/booster', 204, '', () => rewards().getCurrentBoostReward('x'), undefined],
  [
    'a click that was not counted',
    '/offerwall/v1/click-offers',
    204,
    '',
    () => resolve('ClickOfferRepository').performClick({ offerId: 'a' }),
    false,
  ],
  [
    'an incomplete payee',
    '/payout/v1/hyperwallet',
    200,
    { city: false },
    () => payouts().getHyperWalletUserData(),
    { city: false, httpCode: 200 },
  ],
  [
    'a complete payee',
    '/payout/v1/hyperwallet',
    201,
    { city: false },
    () => payouts().getHyperWalletUserData(),
    expect.objectContaining({ userAlreadyExists: true, city: true, addressLine1: true, httpCode: 201 }),
  ],
  [
    'a created payee',
    '/payout/v1/hyperwallet',
    201,
    { id: 1 },
    () => payouts().createHyperWalletUser(payee),
    { data: { id: 1 }, status: 201 },
  ],
  [
    'a reward of 0',
    '/config',
    200,
    { followBonusFaceBook: 0 },
    () => resolve('AffiliateRepository').getFacebookFollowConfig(),
    '0',
  ],
  ['no reward', '/config', 200, {}, () => resolve('AffiliateRepository').getFacebookFollowConfig(), ''],
] as [string, string, number, unknown, () => ObservableInput<unknown>, unknown][])(
  'answers: %s',
  async (_what, path, status, body, ask, value) => {
    const { sandbox } = await startSignedIn()
    // Despite its name this sets successful answers too, as the rows with 200, 201 and 204 show.
    sandbox.fail(path, { status, body })
    // The expected value is wrapped in an array, so 'no booster' has to emit undefined once; a
    // stream that merely completes gives [] and fails.
    expect(await valuesOf(ask())).toEqual([value])
  },
)

test('the day of a streak message becomes a date, whatever else the queue holds', async () => {
  const { sandbox } = await startSignedIn()
  // This format is not the ISO form that Date is bound to parse, so the result must not depend on
  // how an engine reads it.
  const day = '2024-05-01 00:00:00 +0000 UTC'
  // One message of the kind whose day is converted, one of another type with the same day, and one
  // without a task.
  sandbox.user.messages.daily_streak = [
    { type: 'dailyStreakTaskCompleted', task: { day } },
    { type: 'other', task: { day } },
    { type: 'dailyStreakFailed' },
  ]
  const messages = await lastValueFrom(resolve('MessageQueueRepository').getMessages(MessageQueueChannel.DAILY_STREAKS))
  // Months count from 0, so 4 is May. The expected date is local midnight: read as an instant in
  // UTC, the same text would fall on April 30 west of Greenwich. The other type keeps its text,
  // and the missing task yields undefined instead of an error.
  expect(messages.map(({ task }) => task?.day)).toEqual([new Date(2024, 4, 1), day, undefined])
})

test('quests are asked for with what each game on the phone offers', async () => {
  const { sandbox } = await startSignedIn()
  const event = { name: 'Level 5', coins: 100 }
  // The first game has only its names and so shows the defaults; the second fills in each optional
  // part that the request looks at.
  const games = [
    { packageName: 'a.b', name: 'Game' },
    {
      packageName: 'c.d',
      name: 'Other',
      campaignType: 'advance_plus',
      advancePlusConfig: { sequentialEvents: [event] },
      eventConfigs: { inAppPurchaseRewardConfig: {} },
    },
  ] as PartnerApp[]
  await lastValueFrom(resolve('QuestRepository').getQuests(games))
  // Without a campaign type a.b is sent as 'offerwall', with no events and iapAvailable false. For
  // c.d an empty inAppPurchaseRewardConfig is enough to make iapAvailable true: its presence
  // counts, not its content.
  expect(sandbox.requests[0].body).toEqual({
    installQuestAvailable: true,
    installedApps: [
      { campaignType: 'offerwall', packageId: 'a.b', name: 'Game', iapAvailable: false, sequentialEvents: [] },
      { campaignType: 'advance_plus', packageId: 'c.d', name: 'Other', iapAvailable: true, sequentialEvents: [event] },
    ],
  })
})
