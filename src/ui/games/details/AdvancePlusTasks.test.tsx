/*
 * Checks the amounts and countdowns of the task list, and what a press on a task hands to the
 * bottom sheet. One game with a plain task and a task with a bonus serves both tests; the first
 * fixes the clock, since the time left depends on it.
 */
import { fireEvent, screen } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { CAMPAIGN_TYPE_ADVANCE_PLUS } from '@/core/partnerApp'
import { makeAdvancePlusEvent, makePartnerApp } from '@/testing/records'
import { renderScreen } from '@/testing/renderScreen'
import { setClock } from '@/testing/setClock'
import { setFields } from '@/testing/setFields'
import { resolve, startApp } from '@/testing/startApp'
import { AdvancePlusTasks } from './AdvancePlusTasks'

/**
 * Without the bonus the tasks pay 200 + 300 = 500 coins, with it 200 + 700 = 900. The duration of
 * 2,880 minutes and the moment of expiry do not agree on purpose of counting: two days after the
 * installation would be 3 May, so the tests can tell which of the two is shown.
 */
const game = makePartnerApp({
  campaignType: CAMPAIGN_TYPE_ADVANCE_PLUS,
  installDate: '2024-05-01T10:00:00Z',
  advancePlusConfig: {
    sequentialEvents: [
      makeAdvancePlusEvent({ description: 'Reach level 5', coins: 200 }),
      makeAdvancePlusEvent({
        description: 'Reach level 9',
        coins: 300,
        timedCoins: 700,
        isBoostedEvent: true,
        timedCoinsDurationInMin: 2880,
        boostedEventExpiresAt: '2024-05-02T10:01:30Z',
      }),
    ],
    bonusEvents: [],
    highestBonusEventCoins: 0,
    highestSequentialEventCoins: 0,
  },
})

test('a press on a task with a bonus tells more of it, with what our booster makes of it', async () => {
  await startApp()
  // Ninety seconds before the bonus expires, which gives the 01m: 30s on the row and the
  // timeLeftInS of 90 below.
  setClock(new Date('2024-05-02T10:00:00Z'))
  setFields('BoosterRewardStore', { boosterFactor: 3, endsIn: 3_600_000, startTime: Date.parse('2024-04-30') })
  const { container } = await renderScreen(<AdvancePlusTasks app={game} isInstalled isExpired={false} />)
  // Reads as one open bonus, 500 as the earlier total and 900 x 3 = 2,700 as the new one. "5600"
  // is the end of "Reach level 5" followed by 200 x 3 = 600. The task with the bonus shows 300 x 3
  // = 900 and 700 x 3 = 2,100.
  expect(container.textContent).toMatch(/Bonuses: 1500.*2,700total.*5600.*01m: 30s.*900.*2,100/)

  const sheets = resolve('BottomSheetStore')
  // A task without a bonus has no action, so the sheet has to stay collapsed.
  fireEvent.click(screen.getByText('Reach level 5'))
  expect(sheets.bottomSheetContentState).toBe(BottomSheetContentState.COLLAPSED)
  fireEvent.click(screen.getByRole('button', { name: /Reach level 9/ }))
  expect(sheets.bottomSheetContentState).toBe(BottomSheetContentState.ADVANCE_PLUS_BONUS_TIME_LEFT)
  expect(resolve('BottomSheetStore').bottomSheetPayload?.boostedTask).toMatchObject({
    timeLeftInS: 90,
    rewardAmount: 2100,
    isActiveTask: false,
    isAppInstalled: true,
  })
})

// Without an installation the full 2,880 minutes are shown, which are two days, and the moment of
// expiry plays no part.
test('before the installation a bonus shows all the time that it will have', async () => {
  await startApp()
  const { container } = await renderScreen(<AdvancePlusTasks app={game} isInstalled={false} isExpired={false} />)
  expect(container.textContent).toContain('Reach level 9 in:02d: 00h: 00m')
})
