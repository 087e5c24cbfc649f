import { useEffect } from 'react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { brandAppConfig } from '@/core/brandAppConfig'
import { useDependencies } from './useDependencies'
import { useLatest } from './useLatest'

const { eveningBoostFactor, weekendBoostFactor, tripleBoostFactor, christmasBoostFactor } = brandAppConfig
/** The boosts that the sheet has a picture for. */
const FACTORS: number[] = [eveningBoostFactor, weekendBoostFactor, tripleBoostFactor, christmasBoostFactor]

const WELCOME_DELAY = 5000

/** Tells the user of the welcome bonus, and of each new boost. */
export function useDiscoverScreenBottomSheets() {
  const { boosterRewardStore, bottomSheetStore, offerWallStore } = useDependencies()
  const { boosterFactor, canShowBoosterDialog, canShowPromoDialog, isBoosterActive, promoFactorValue } =
    boosterRewardStore
  const { isWelcomeBonusReceived, longestRunningPromotion, welcomeBonusCoins } = offerWallStore

  const tellOfBoost = useLatest(() => {
    const isNews = isBoosterActive ? canShowBoosterDialog : longestRunningPromotion !== null && canShowPromoDialog
    const factor = isBoosterActive ? boosterFactor : promoFactorValue
    if (!isNews || !isWelcomeBonusReceived || !FACTORS.includes(factor)) return
    bottomSheetStore.setBottomSheetContentWithQueue(BottomSheetContentState.BOOSTER_REWARD)
  })
  const tellOfWelcomeBonus = useLatest(() => {
    offerWallStore.getReceivedWelcomeBonus()
    if (isWelcomeBonusReceived) return
    bottomSheetStore.setBottomSheetContentWithTimeout(BottomSheetContentState.WELCOME_BONUS, WELCOME_DELAY)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: they are what a new boost shows by
  useEffect(tellOfBoost, [
    boosterFactor,
    canShowBoosterDialog,
    canShowPromoDialog,
    longestRunningPromotion,
    promoFactorValue,
    tellOfBoost,
  ])
  // biome-ignore lint/correctness/useExhaustiveDependencies: another answer is looked at anew
  useEffect(tellOfWelcomeBonus, [isWelcomeBonusReceived, welcomeBonusCoins, tellOfWelcomeBonus])
}
