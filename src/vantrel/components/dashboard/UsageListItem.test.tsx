/*
 * Checks the header of a game's bonus: the colour at the edges of each level of urgency, and the
 * change to the expired text when the countdown runs out.
 */
import { act, render, screen } from '@testing-library/react'
import { appTheme } from '@/core/theme/appTheme'
import { convertToRGBA } from '@/util/colors'
import { UsageListItem } from './UsageListItem'

const { error50, promo5, onSecondarySurface } = appTheme.colors
const NOW = new Date('2024-05-01T12:00:00Z')

// The fake clock also stands in for Date, so the seconds that the row works out from
// bonusExpiresAt are exactly those given to draw.
beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

const draw = (seconds: number) =>
  render(
    <UsageListItem
      item={{
        packageId: 'game',
        gameIcon: '',
        title: 'Game',
        played: 0,
        earned: 0,
        perMin: 0,
        isAdjoeGame: true,
        completedTasks: 0,
        bonusExpiresAt: new Date(NOW.getTime() + seconds * 1000).toISOString(),
      }}
      onPress={() => {}}
      onBonusAnimationEnd={() => {}}
    />,
  )

// 129,600 seconds are 36 hours and 172,800 are 48. Both limits belong to the more urgent side, and
// one second more changes the colour though the text stays the same.
test.each([
  [129_600, '01d:12h', error50],
  [129_601, '01d:12h', promo5],
  [172_800, '02d:00h', promo5],
  [172_801, '02d:00h', onSecondarySurface],
])('a bonus that ends in %i seconds has the colour of its urgency', (seconds, text, color) => {
  draw(seconds)
  const { r, g, b } = convertToRGBA(color)
  expect(getComputedStyle(screen.getByText(text)).color).toMatch(new RegExp(`^rgba?\\(${r}, ?${g}, ?${b}`))
})

test('a bonus ends while the user looks at it', () => {
  draw(2)
  expect(screen.getByText('00m:02s')).toBeTruthy()
  act(() => jest.advanceTimersByTime(2000))
  expect(screen.getByText('Bonus has expired')).toBeTruthy()
})
