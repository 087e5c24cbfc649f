/*
 * Runs the app's repositories against the sandbox backend and checks what money, play, messages
 * and mails come to over time. Each test signs in, acts through repositories or sandbox requests,
 * then moves the sandbox's clock and asks again. Because delayed effects depend on that clock, a
 * test sets it before each question instead of waiting. Wallet entries come newest first.
 */
import { firstValueFrom, type Observable } from 'rxjs'
import { MessageQueueChannel } from '@/core/engagement'
import { settings } from '@/core/settings'
import { clearAnswers } from '@/data/api/answerCache'
import { resolve, startSignedIn } from '@/testing/startApp'

/** The backend's clock is set by hand, back too: the machine may be slow. */
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE
const GAME = 'games.cometcats'

/** As after a while: no answer is young enough to serve again. */
const ask = <T>(answer: Observable<T>) => {
  clearAnswers('')
  return firstValueFrom(answer)
}
/**
 * Reading a channel also empties it: a second read without new events gives an empty list.
 */
const messages = (channel: MessageQueueChannel) => ask(resolve('MessageQueueRepository').getMessages(channel))
const typesOf = (list: { type: string }[]) => list.map(({ type }) => type)

const askSandbox = (path: string, content: object) =>
  fetch(settings.API_URL + path, { method: 'POST', body: JSON.stringify(content) })

test('the same coins are paid out once, and the wallet shows what became of them', async () => {
  const { sandbox } = await startSignedIn()
  await askSandbox('/sandbox', { coins: 6000 })
  const payout = { id: 12, type: 'paypal' }
  await ask(resolve('PayoutRepository').performPaypalPayoutRequest(payout))
  // The first payout has already spent the coins, so the same request is refused.
  await expect(ask(resolve('PayoutRepository').performPaypalPayoutRequest(payout))).rejects.toMatchObject({
    raw: { response: { data: { code: 101 } } },
  })
  const newest = async () => {
    const { balance, entries } = await ask(resolve('WalletRepository').getWallet())
    return [balance.amount, entries[0].extra?.status, entries[0].extra?.option?.category.name]
  }
  // Set back to before the payout, the wallet still shows all 6000 coins and no payout entry.
  sandbox.clock.ahead = -MINUTE
  expect(await newest()).toEqual([6000, undefined, undefined])
  // The payout now counts: 6000 less 5000 leaves 1000, and it stays pending until later.
  sandbox.clock.ahead = MINUTE
  expect(await newest()).toEqual([1000, 'pending', 'PayPal'])
  sandbox.clock.ahead = 10 * MINUTE
  expect(await newest()).toEqual([1000, 'done', 'PayPal'])
})

test('a claim is paid up to the maximum of the local day, and only for the time that was paid', async () => {
  const { sandbox } = await startSignedIn()
  const claim = (minutes: number) => [{ packageId: 'a.b', name: 'Game', playtime: minutes * MINUTE }]
  // One after another, as each claim depends on what the day has left. 100 minutes pay 200 coins,
  // two a minute; the next 50 pay only 40, for 20 minutes or 1200 seconds; the last adds no entry.
  // The day's maximum is thus 240.
  for (const minutes of [100, 50, 50]) await ask(resolve('RewardRepository').addBatchPlaytime(claim(minutes)))
  expect(sandbox.user.entries.map(({ value, extra }) => [value.amount, extra?.played])).toEqual([
    [40, 1200],
    [200, 6000],
  ])
  // A new day pays again: one minute adds 2 coins to the 240.
  sandbox.clock.ahead = DAY
  await ask(resolve('RewardRepository').addBatchPlaytime(claim(1)))
  expect(sandbox.user.wallet.balance.amount).toBe(242)
})

test('reported play moves streaks and quests forward day by day, however often it is reported', async () => {
  const { sandbox } = await startSignedIn()
  const play = async (minutes: number) => {
    const end = sandbox.clock.now()
    const events = [
      { packageName: GAME, eventType: 1, timeStamp: end - minutes * MINUTE },
      { packageName: GAME, eventType: 2, timeStamp: end },
    ]
    // The loop runs once for each character, so the same two events are sent six times. Play that
    // was counted anew each time would complete the streak task too early.
    for (const _ of 'twice!') await ask(resolve('UsageRepository').sendUsageEvents(events))
  }
  const streakMessages = async () => typesOf(await messages(MessageQueueChannel.DAILY_STREAKS))
  // Noon, so that no session crosses midnight.
  sandbox.clock.ahead = new Date().setHours(36, 0, 0, 0) - Date.now()
  // Four minutes don't complete the day's task, but four more do. The clock moves on by five in
  // between, so that the two sessions don't overlap.
  await play(4)
  expect(await streakMessages()).toEqual([])
  sandbox.clock.ahead += 5 * MINUTE
  await play(4)
  expect(await streakMessages()).toEqual(['dailyStreakTaskCompleted'])
  expect(await streakMessages()).toEqual([])
  const [streak] = await ask(resolve('StreakRepository').getActiveStreaks())
  // Only the first day's task is done; the second waits for another day.
  expect(streak.tasks.map(({ completed }) => completed).slice(0, 2)).toEqual([true, false])

  // This skips a whole day, which ends the streak and leaves a message about it.
  sandbox.clock.ahead += 2 * DAY
  expect(await ask(resolve('StreakRepository').getActiveStreaks())).toEqual([])
  expect(await streakMessages()).toEqual(['dailyStreakFailed'])

  await ask(resolve('QuestRepository').getQuests([]))
  // Enough for the playtime quest, while the install quest stays open, so one completion is
  // announced.
  await play(20)
  const quests = await ask(resolve('QuestRepository').getQuests([]))
  expect(quests.map(({ questType, completed }) => [questType, completed])).toEqual([
    ['playtimeGeneral', true],
    ['install', false],
  ])
  expect(typesOf(await messages(MessageQueueChannel.DAILY_QUESTS))).toEqual(['questCompleted'])
  // The day of the new streak, too.
  expect(sandbox.user.wallet.balance.amount).toBe(50 + 50 + 100)
})

test('the offerwall fills the vault, and a purchase pays back after a while', async () => {
  const { sandbox } = await startSignedIn()
  // `content` is spread last, so a test can also replace the user or the package.
  const credit = (content: object) =>
    askSandbox('/offerwall/postback', { userId: 'test-user', packageId: GAME, ...content })
  await credit({ kind: 'playtime', coins: 180 })
  await credit({ kind: 'playtime', coins: 180 })
  // `paidIn` holds the purchase back for a minute, so the transfer below doesn't bring it along.
  await credit({ kind: 'purchase', coins: 250, dollars: 5, paidIn: MINUTE })
  await ask(resolve('WalletRepository').transferAllFromVault([]))
  const entries = () => sandbox.user.entries.map(({ type, value }) => [type, value.amount])
  // The two playtime credits of 180 arrive as a single entry.
  expect(entries()).toEqual([['adjoePlaytime', 360]])
  expect(await messages(MessageQueueChannel.IAP)).toEqual([])
  // Once due, the purchase reaches the wallet without another transfer, and its message appears at
  // the same time.
  sandbox.clock.ahead = MINUTE
  expect(await messages(MessageQueueChannel.IAP)).toEqual([{ type: 'IAP', amount: 250, packageId: GAME }])
  expect(entries()[0]).toEqual(['adjoeInAppPurchase', 250])
})

test('a verification mail verifies the address that it went to, a moment later', async () => {
  const { sandbox } = await startSignedIn()
  const isVerified = async () =>
    (await ask(resolve('AuthenticationRepository').checkEmailVerificationStatus())).verified
  await askSandbox('/sandbox', { profile: { email: 'a@b.cd' } })
  await ask(resolve('AuthenticationRepository').resendVerificationEmail())
  // Before the mail was sent, nothing can be verified yet.
  sandbox.clock.ahead = -MINUTE
  expect(await isVerified()).toBe(false)
  sandbox.clock.ahead = MINUTE
  expect(await isVerified()).toBe(true)
  // The verification belongs to the old address, so a new one starts unverified.
  await ask(resolve('UserRepository').editUserProfile({ email: 'e@f.gh' } as never))
  expect(await isVerified()).toBe(false)
})
