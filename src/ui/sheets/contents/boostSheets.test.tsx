/*
 * Checks when a boost is noted as seen, by opening its sheet in a started app and then leaving it
 * in different ways. A factor of 3 stands for a boost of our own, 0 for a promotion, and each of
 * the two has its own mark in the store.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { runInAction } from 'mobx'
import { BottomSheetHandler } from '@/app/BottomSheetHandler'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import '@/testing/allParts'
import { renderScreen } from '@/testing/renderScreen'
import { resolve, startApp } from '@/testing/startApp'

const { BOOSTER_REWARD, COLLAPSED } = BottomSheetContentState

/**
 * The factor is set before the sheet is drawn, and the wait for its button makes sure that the
 * content is there before a test acts on it.
 */
async function showBoost(boosterFactor: number) {
  await startApp()
  const [boosts, sheet] = [resolve('BoosterRewardStore'), resolve('BottomSheetStore')]
  runInAction(() => {
    boosts.boosterFactor = boosterFactor
  })
  await renderScreen(<BottomSheetHandler />)
  sheet.setBottomSheetContent(BOOSTER_REWARD)
  await screen.findByRole('button', { name: 'Choose Game' })
  const isClosed = () => waitFor(() => expect(sheet.bottomSheetContentState).toBe(COLLAPSED))
  return { boosts, isClosed }
}

test('our own boost counts as seen however its sheet is closed', async () => {
  const { boosts, isClosed } = await showBoost(3)
  fireEvent.keyDown(document, { key: 'Escape' })
  await isClosed()
  await waitFor(() => expect(boosts.isBoosterSeen).toBe(true))
  expect(boosts.lastSeenPromoEvent).toBeNull()
})

test('a promotion counts as seen only once the user goes to the games', async () => {
  // With a factor of 0 the same sheet content shows the promotion.
  const { boosts, isClosed } = await showBoost(0)
  fireEvent.keyDown(document, { key: 'Escape' })
  await isClosed()
  expect(boosts.lastSeenPromoEvent).toBeNull()

  // The app and its stores go on from the first closing, so the mark that is found below can only
  // come from this second visit.
  resolve('BottomSheetStore').setBottomSheetContent(BOOSTER_REWARD)
  fireEvent.click(await screen.findByRole('button', { name: 'Choose Game' }))
  await screen.findByText('Main {"screen":"Game List"}')
  expect(boosts.lastSeenPromoEvent).not.toBeNull()
  expect(boosts.isBoosterSeen).not.toBe(true)
})
