import { useEffect } from 'react'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { sheetContent } from '@/ui/sheets/sheetContent'
import { ActiveStreaksBottomSheet } from './ActiveStreaksBottomSheet'
import { LockedStreaksBottomSheet } from './LockedStreaksBottomSheet'
import { NoStreaksBottomSheet } from './NoStreaksBottomSheet'

/** What there is to know about streaks, by how far the user has come with them. */
export const StreaksInfoBottomSheet = sheetContent(() => {
  const { streakStore } = useDependencies()
  useEffect(() => {
    streakStore.loadStreaks()
  }, [streakStore])

  if (!streakStore.isStreaksUnlocked) return <LockedStreaksBottomSheet />
  return streakStore.streaks.length > 0 ? <ActiveStreaksBottomSheet /> : <NoStreaksBottomSheet />
})
