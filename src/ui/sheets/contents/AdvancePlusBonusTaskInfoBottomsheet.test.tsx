/*
 * Renders the sheet in a started app and checks title and description for several states of a
 * task. A row changes a few fields of one base task, which goes into the store as payload before
 * rendering, because the sheet reads its task from there and not from props.
 */
import { screen } from '@testing-library/react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { AdvancePlusEvent } from '@/core/partnerApp'
import type { BoostedTaskInfo } from '@/state/BottomSheetStore'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startApp } from '@/testing/startApp'
import { AdvancePlusBonusTaskInfoBottomsheet } from './AdvancePlusBonusTaskInfoBottomsheet'

/**
 * The cast lets the event leave out the other fields of its type.
 */
const event = { description: 'reach level 20', isBoostedEventExpired: false } as AdvancePlusEvent
/**
 * 90,061 seconds are 86,400 + 3,600 + 60 + 1, so one day, one hour, one minute and a second: hence
 * the 01d: 01h: 01m in the titles.
 */
const task = { event, timeLeftInS: 90_061, rewardAmount: 12_000, isActiveTask: true, isAppInstalled: true }

// The first row expects 12,000 from groupDigits, the second 12000, because the default text gets
// the raw number. The last row is expired too, but its rewardedAt makes it a completed task, which
// must not get the expired text.
test.each<[string, Partial<BoostedTaskInfo>, RegExp, RegExp]>([
  ['with its bonus', {}, /bonus: 01d: 01h: 01m/, /reach level 20 before(.|\n)*12,000 Coins/],
  ['that is not active', { isActiveTask: false }, /bonus: 01d: 01h: 01m/, /12000 Coins/],
  ['of a game that is not installed', { isAppInstalled: false }, /bonus: 01d/, /starts when you start playing/],
  ['whose bonus has expired', { event: { ...event, isBoostedEventExpired: true } }, /has expired/, /base reward/],
  [
    'that was done in time',
    { event: { ...event, isBoostedEventExpired: true, rewardedAt: '2024-05-01T10:00:00Z' } },
    /bonus: 01d/,
    /reach level 20/,
  ],
])('a task %s', async (_what, changes, title, description) => {
  await startApp()
  resolve('BottomSheetStore').setBottomSheetContentWithPayLoad(BottomSheetContentState.ADVANCE_PLUS_BONUS_TIME_LEFT, {
    boostedTask: { ...task, ...changes },
  })
  await renderScreen(<AdvancePlusBonusTaskInfoBottomsheet />)
  expect(screen.getByText(title)).toBeTruthy()
  expect(screen.getByText(description)).toBeTruthy()
})
