import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import type { AccountLevelStore } from '@/state/AccountLevelStore'

/** Whether the user is to be told what a level is good for. */
export function useLevelUnlockedTutorial({ accountLevelStore }: { accountLevelStore?: AccountLevelStore }) {
  const [showLevelUnlockedTutorial, setIsShown] = useState(false)
  const isDue = accountLevelStore?.showTutorial ?? false
  useFocusEffect(
    useCallback(() => {
      if (isDue) setIsShown(true)
    }, [isDue]),
  )
  return {
    showLevelUnlockedTutorial,
    closeTutorial() {
      setIsShown(false)
      accountLevelStore?.closeTutorial()
    },
  }
}
