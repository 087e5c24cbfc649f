/*
 * Prompts for a review on focus, on return to the foreground and, once the store is initialized,
 * when payout types finish loading or the wallet balance changes. The stable function from
 * useLatest serves these triggers, so a new drawing doesn't subscribe anew.
 */
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { RequestStatus } from '@/util/requestStatus'
import { useAppState } from './useAppState'
import { useDependencies } from './useDependencies'
import { useLatest } from './useLatest'

/** Gives the store every occasion to ask for a rating; the store takes the first good one. */
export function useInAppReview() {
  const { inAppReviewStore, corePayoutStore, walletStore } = useDependencies()
  const tryShowReview = useLatest(() => {
    inAppReviewStore.tryShowReview()
  })

  useFocusEffect(tryShowReview)
  useAppState({ onForeground: tryShowReview })

  useEffect(() => {
    const reactions: (() => void)[] = []
    let isClosed = false
    inAppReviewStore.initialize().then(() => {
      // initialize() can settle after the cleanup has run. Reactions added then would never be
      // ended, as the cleanup has already walked the list.
      if (isClosed || !inAppReviewStore.getIsInitialized()) return
      const hasPayouts = () => corePayoutStore.getPayoutTypesRequestResult === RequestStatus.SUCCESSFUL
      reactions.push(
        reaction(hasPayouts, isLoaded => isLoaded && tryShowReview()),
        reaction(() => walletStore.balance, tryShowReview),
      )
    })
    return () => {
      isClosed = true
      for (const end of reactions) end()
    }
  }, [inAppReviewStore, corePayoutStore, walletStore, tryShowReview])
}
