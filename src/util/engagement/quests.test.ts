/*
 * Checks the quest rules: which quests a game shows, the two coin sums, the text for a kind of
 * quest, and the percentage helper. Test quests are the first demonstration quest with some fields
 * replaced, so whatever a test leaves out comes from there. The expected messages are English,
 * which ties them to the translations that i18n serves.
 */
import { type Quest, QuestType } from '@/core/engagement'
import { dummyQuests } from './demonstrationQuests'
import * as rules from './quests'

const makeQuest = (quest: Partial<Quest>): Quest => ({ ...dummyQuests()[0], ...quest })
const { INSTALL, PLAYTIME_GENERAL, PLAYTIME_APP, IAP, ADVANCE_PLUS } = QuestType

test('a game shows its own quests and the open ones of any game', () => {
  const quests = [
    makeQuest({ id: 'installA', questType: INSTALL, appId: 'a' }),
    makeQuest({ id: 'installAny', questType: INSTALL, appId: undefined }),
    makeQuest({ id: 'playAny', questType: PLAYTIME_GENERAL, completed: true }),
    makeQuest({ id: 'playA', questType: PLAYTIME_APP, appId: 'a', completed: true }),
    makeQuest({ id: 'buyB', questType: IAP, appId: 'b' }),
  ]
  const shownFor = (appId: string) => rules.getQuestsForApp(quests, appId).map(({ id }) => id)
  // The result keeps the order of the given list. The finished playA stays because it belongs to
  // the game, while the finished playAny drops out.
  expect(shownFor('a')).toEqual(['installA', 'installAny', 'playA'])
  // These two changes are made on the records inside the same array, so the calls below see them.
  quests[0].completed = true
  quests[2].completed = false
  expect(shownFor('a')).toEqual(['installAny', 'playAny', 'playA'])
  expect(shownFor('b')).toEqual(['installAny', 'playAny', 'buyB'])
})

test("today's reward leaves out what is done", () => {
  const quests = [100, 200, 300].map(amount =>
    makeQuest({ completed: amount === 200, reward: { currency: 'coins', amount } }),
  )
  expect([rules.getTodaysRewardFromAllQuests(quests), rules.getTotalRewardFromAllQuests(quests)]).toEqual([400, 600])
  expect([rules.getTodaysRewardFromAllQuests(), rules.getTotalRewardFromAllQuests()]).toEqual([0, 0])
})

// Goals of playtime quests are in seconds: 299 reads as 4 minutes because a started minute doesn't
// count.
test.each([
  [INSTALL, 1, 'Play a new game'],
  [IAP, 5, 'Spend $5'],
  [PLAYTIME_GENERAL, 299, 'Play any game for 4 minutes'],
  [PLAYTIME_APP, 300, 'Play Example Game for 5 minutes'],
  [ADVANCE_PLUS, 1, 'Complete Level 12 in Example Game'],
  ['other', 1, ''],
])('a quest of the kind %s with the goal %d reads "%s"', (questType, goal, message) => {
  const progress = { goal, progress: 0, targetLevelName: '', targetLevelDescription: '12' }
  expect(rules.getQuestMessage(makeQuest({ questType, progress }))).toBe(message)
})

// Zero decimals are kept as zero, since just undefined takes the default of two. A whole of 0
// gives 0, and results above 100 aren't capped.
test.each([
  [1, 3, undefined, 33.33],
  [1, 3, 0, 33],
  [5, 0, undefined, 0],
  [3, 2, undefined, 150],
])('%d of %d with %p decimals is %d percent', (part, whole, decimals, percent) => {
  expect(rules.calculatePercentage(part, whole, decimals)).toBe(percent)
})
