import { useDependencies } from './useDependencies'

/** Whether the user may cash out yet, and how far the way there is. */
export function usePayoutLocker() {
  const { payoutLockerStore } = useDependencies()
  const { isPayoutsLocked, progress, amount, neededAmount, isLoading, showTabs, accountLevel } = payoutLockerStore
  return { isLoaded: !isLoading, isPayoutsLocked, progress, amount, neededAmount, isLoading, showTabs, accountLevel }
}
