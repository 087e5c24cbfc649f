import { screen } from '@testing-library/react'
import { fillStreaks, streakGames } from '@/testing/fillStreaks'
import { renderScreen } from '@/testing/renderScreen'
import { setFields } from '@/testing/setFields'
import { startApp } from '@/testing/startApp'
import { StreakGameDetailsCard } from './StreakGameDetailsCard'

const [game, , other] = streakGames

test.each([
  ['its own streak', game, {}, /02:30 \/ 05:00/],
  ['what a streak would pay, where there is room for one', other, {}, /Install this game.*350 Coins/],
  ['nothing where there is none', other, { configMaxStreaks: 2 }, /^$/],
  ['how to unlock them', game, { streaksUnlocked: false, hadStreaksUnlockedBefore: false }, /Reach Bronze.*350 Coins/],
])('a game shows %s', async (_, app, fields, words) => {
  await startApp()
  fillStreaks()
  setFields('StreakStore', fields)
  const { container } = await renderScreen(<StreakGameDetailsCard app={app} />)
  expect(container.textContent).toMatch(words)
  expect(screen.queryAllByText('Streak Bonus')).toHaveLength(words.test('') ? 0 : 1)
})
