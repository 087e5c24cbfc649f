import { reaction } from 'mobx'
import { useEffect } from 'react'
import { AppState } from 'react-native'
import { windows } from '../kit/WindowModal'
import { useAppState } from './useAppState'
import { useLatest } from './useLatest'

/**
 * For what counts as told once users have it before them: with the app in front, and no dialog above. Calls back when
 * they come back to it; what it returns is called when it has come up.
 */
export function useSight(noteSeen: () => void): () => void {
  const noteIfSeen = useLatest(() => {
    if (AppState.currentState === 'active' && windows.open === 0) noteSeen()
  })
  useAppState({ onForeground: noteIfSeen })
  useEffect(() => reaction(() => windows.open, noteIfSeen), [noteIfSeen])
  return noteIfSeen
}
