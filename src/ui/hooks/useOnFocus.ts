import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useLatest } from './useLatest'

/** Runs each time the screen comes to the front, and tells whether that is the first time. */
export function useOnFocus(react: (isFirst: boolean) => void) {
  const hasBeenThere = useRef(false)
  const visit = useLatest(() => {
    react(!hasBeenThere.current)
    hasBeenThere.current = true
  })
  useFocusEffect(useCallback(() => visit(), [visit]))
}
