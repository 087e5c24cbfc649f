/*
 * Checks the reward cards by the text they render. A test starts the app, sets up the stores or
 * the partner app it needs, renders, and compares the text content of the container. That text
 * joins neighbouring elements without spaces, so one pattern pins the order of the parts as well
 * as the amounts. Store changes come after startApp and before renderScreen, so that the first
 * render already sees them.
 */
import { fireEvent, screen } from '@testing-library/react'
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_ADVANCE_PLUS, type MultiplierEvent } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { resolve, startApp } from '@/testing/startApp'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { AppTeaser } from '../installed/AppTeaser'
import { InstalledAppCard } from '../installed/InstalledAppCard'
import { PostbackInfo } from '../installed/PostbackInfo'
import { AppRewardDetails } from './AppRewardDetails'
import { QuestRewardCard } from './QuestRewardCard'
import { TasksCardExpGameDetails } from './TasksCardExpGameDetails'
import { Tasks } from './unifiedPlaytime/Tasks'

/**
 * Each record carries the bonus event Extra of 50 coins besides the tasks given. In the first case
 * below it is the only main task, so the section reads 50 in its heading and 50 in its row.
 */
const tasks = (...sequentialEvents: ReturnType<typeof makeAdvancePlusEvent>[]) =>
  makePartnerApp({
    campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
    advancePlusConfig: {
      sequentialEvents,
      bonusEvents: [makeAdvancePlusEvent({ description: 'Extra', coins: 50 })],
      highestBonusEventCoins: 0,
      highestSequentialEventCoins: 0,
    },
  })
/**
 * The 90 minutes appear as 01h:30m in the expected text.
 */
const bonus = { description: 'Be quick', isBoostedEvent: true, timedCoins: 900, timedCoinsDurationInMin: 90 }
/**
 * Once over, the event counts twice in the expected text: as a main task with its ordinary 200
 * coins, which with the 50 of Extra make the heading's 250, and again at the end as an expired
 * bonus of 900.
 */
const over = { ...bonus, isBoostedEventExpired: true }
/**
 * With Extra in front these seven make eight rows. The expected texts end at Task 3 before
 * installation and at Task 6 after it, which is four and seven rows.
 */
const many = Array.from({ length: 7 }, (_, index) => makeAdvancePlusEvent({ description: `Task ${index + 1}.` }))

// The anchors carry part of each check: a leading one fixes which section comes first, a trailing
// one proves that no further row follows.
test.each([
  [
    'bonuses, with how long they last, come first',
    tasks(makeAdvancePlusEvent(bonus)),
    false,
    /^Limited Bonus900Be quick01h:30m900.*Main Tasks50Extra50$/,
  ],
  [
    'bonuses that are over come last, but still pay as tasks',
    tasks(makeAdvancePlusEvent(over)),
    true,
    /^Main Tasks250ExtraActive Task50Be quick200Limited Bonus900Be quickExpired900/,
  ],
  [
    'a few tasks show before the installation',
    tasks(...many),
    false,
    /Task 3\.200Install the game to unlock more tasks$/,
  ],
  ['more of them show then', tasks(...many), true, /Task 6\.200See More Tasks$/],
])('%s', async (_, app, isInstalled, text) => {
  await startApp()
  const { container } = await renderScreen(
    <TasksCardExpGameDetails app={app} isInstalled={isInstalled} isExpired={false} />,
  )
  expect(container.textContent).toMatch(text)
})

test('all tasks can be seen', async () => {
  await startApp()
  await renderScreen(<TasksCardExpGameDetails app={tasks(...many)} isInstalled isExpired={false} />)
  fireEvent.click(screen.getByRole('button', { name: 'See More Tasks' }))
  // Task 7 is the one row that the folded list leaves out, so finding it shows that the list is
  // complete. getByText throws when there is no match.
  expect(screen.getByText('Task 7.')).toBeTruthy()
  expect(screen.getByRole('button', { name: 'See Less' })).toBeTruthy()
})

// With a factor of 3, the 100 coins per level become 300 and the total of 2,400 becomes 7,200,
// each raised amount printed right after the plain one. A game installed the day before the
// booster began keeps the plain amounts alone.
test.each([
  ['not installed', '', '100300per Level2,4007,200total'],
  ['installed since it began', '2024-05-02', '100300per Level2,4007,200total'],
  ['installed before', '2024-04-30', '100per Level2,400total'],
])('what our own booster makes of the rewards of a game that is %s', async (_, installDate, text) => {
  await startApp()
  // A date without a time is parsed as midnight UTC, so the two install dates in the table lie one
  // day after and two days before the end of this first day at most; only the later one falls
  // within the booster.
  setFields('BoosterRewardStore', { boosterFactor: 3, endsIn: 3_600_000, startTime: Date.parse('2024-05-01') })
  const app = makePartnerApp({ campaignType: CAMPAIGN_TYPE_ADVANCE, advanceRewardCoins: 100, installDate })
  const { container } = await renderScreen(
    <AppRewardDetails app={app} totalCoinsForApp={2400} isInstalled={installDate !== ''} />,
  )
  // Compares the whole text and not a pattern, so a stray extra amount fails the test.
  expect(container.textContent).toBe(text)
})

// The first two rows differ only in the unlock flag, as both have no quests. The last gives the
// sample quests the appId 'game', which equals the package name of the app below and so ties them
// to it.
test.each([
  ['locked', false, [], /Play Example Game .*Quest Bonus.*up to 61000 coins daily/],
  ['none for the game', true, [], /^Quest BonusNo quests available/],
  ['some', true, dummyQuests().map(quest => ({ ...quest, appId: 'game' })), /^Quest Bonus800.*00:00 \/ 01:00:00/],
])('the quests of a game: %s', async (_, isUnlocked, quests, text) => {
  await startApp()
  resolve('QuestStore').setStateAtOnce(isUnlocked, quests, [])
  const app = makePartnerApp({ packageName: 'game' })
  const { container } = await renderScreen(<QuestRewardCard app={app} isExpired={false} />)
  expect(container.textContent).toMatch(text)
})

// In the first pattern 412 is the plain rate of 4 followed by the raised 12, and x310 is the
// tile's x3 followed by its 10 per minute. Without installation the 12, the banner and both times
// are gone, while the tile stays the same.
test.each([
  [
    'an installed game pays more while an event runs',
    true,
    /next reward drops in 25:00:00Reward per 1 min:412.*3x Boost Active.*25:00:00x310\/min/,
  ],
  ['a game that is not installed only promises it', false, /^Reward per 1 min:4Boost your earningsx310\/min/],
])('%s', async (_, isInstalled, text) => {
  await startApp()
  const event: MultiplierEvent = {
    eventName: '',
    description: '',
    multiplierFactorPercentage: 250,
    multiplierLevels: 1,
    usedLevel: 1,
    status: 'Active',
    activatedAt: '2024-05-01T10:00:00Z',
  }
  // The single level of 90,000 seconds is still wholly unplayed and the event lasts one level, so
  // the next reward and the boost both stand at 25:00:00. Hours run past 24 and don't turn into
  // days.
  const app = makePartnerApp({
    rewardConfig: [{ level: 1, seconds: 90_000, value: 4 }],
    secondsToNextLevel: 90_000,
    eventConfigs: { timeRewardMultiplierConfig: { isPlaytimeWithMultiplier: true, events: [event] } },
  })
  const { container } = await renderScreen(<Tasks app={app} isInstalled={isInstalled} />)
  expect(container.textContent).toMatch(text)
})

test('what the record of a game lacks is not shown', async () => {
  await startApp()
  // Has neither a start nor a used level, yet with the status Active it still has to bring up the
  // 2x banner. There is just no time beside it.
  const event = { eventName: '', description: 'Play on', multiplierFactorPercentage: 200, status: 'Active' }
  const bare = makePartnerApp({ name: 'Game', installDate: '2024-05-01T10:00:00Z' })
  const advance = { ...bare, campaignType: CAMPAIGN_TYPE_ADVANCE }
  const unified = makePartnerApp({
    eventConfigs: {
      timeRewardMultiplierConfig: { isPlaytimeWithMultiplier: true, events: [{ ...event, multiplierLevels: 1 }] },
    },
  })
  // All the cards share one render, so a single pattern covers them in this order.
  const { container } = await renderScreen(
    <>
      <Tasks app={unified} isInstalled />
      <AppRewardDetails app={advance} totalCoinsForApp={0} isInstalled />
      <InstalledAppCard partnerApp={advance} onPress={() => undefined} />
      <AppTeaser app={advance} />
      <PostbackInfo isExpired={false} leftDays={0} />
    </>,
  )
  // Starting with the boost heading proves that the rate line is absent, as there are no coins to
  // show. The \D+ allows no digit up to the last button, so a zero amount or zero days would fail
  // here.
  expect(container.textContent).toMatch(
    /^Boost your earnings2x Boost Activex2Play onGameStart playing and earning!You\D+Play now$/,
  )
})
