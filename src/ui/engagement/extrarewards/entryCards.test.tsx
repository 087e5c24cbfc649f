/*
 * Checks the words on the quests card at different stages, and what a countdown does once its end
 * has passed. The card needs a started app and its store, the countdown just a faked clock.
 */
import { act, render } from '@testing-library/react'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { startApp } from '@/testing/startApp'
import { getMidnight } from '@/util/dates'
import { dummyQuests } from '@/util/engagement/demonstrationQuests'
import { DailyQuestsEntryCard } from '../quests/DailyQuestsEntryCard'
import { Countdown } from './Countdown'

afterEach(() => jest.useRealTimers())

// The words run together because textContent puts nothing between two elements. With the first of
// 100, 200 and 300 done, 200 + 300 = 500 are left to earn.
test.each([
  [true, 1, '1/3Daily QuestsEarn today: 500 CoinsKeep Playing'],
  [true, 3, '3/3Daily QuestsPlay daily for more CoinsExplore'],
  [false, 3, '3/3Daily QuestsEarn today: 0 CoinsExplore'],
  [true, 0, '0/0Daily QuestsEarn today: 0 CoinsKeep Playing'],
])('quests, tutorial seen: %s, with %d done', async (shownTutorialScreen, done, words) => {
  await startApp()
  const questData = [100, 200, 300].map((amount, index) => ({
    ...dummyQuests()[0],
    completed: index < done,
    reward: { currency: 'coins', amount },
  }))
  const { container } = await renderScreen(<DailyQuestsEntryCard />)
  // Set only after the render, as the card itself calls loadQuest on its start.
  act(() =>
    setFields('QuestStore', {
      shownTutorialScreen,
      questData: done ? questData : [],
      completedAllTasks: done === 3,
    }),
  )
  expect(container.textContent).toBe(words)
})

test('a countdown begins anew when its end moves on, and stays at zero otherwise', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 12, 23, 59, 58) })
  const daily = render(<Countdown target={getMidnight} />).container
  const once = render(<Countdown target={getMidnight()} />).container
  const read = () => [daily.textContent, once.textContent]
  expect(read()).toEqual(['00:00:02', '00:00:02'])
  // It is now 00:00:01.1. The function gives the next midnight, 23:59:58.9 away and shown as
  // 23:59:59, while the fixed date has passed.
  act(() => jest.advanceTimersByTime(3100))
  expect(read()).toEqual(['23:59:59', '00:00:00'])
})
