import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { onBackButton } from '@/platform/backButton'
import { closeTheApp } from '@/util/closeTheApp'
import { useLatest } from './useLatest'

/** A hook for whole pages: what the phone's back button does while they have the focus. Otherwise it leaves the app. */
export function AddBackListener(onBack: () => void = closeTheApp) {
  const goBack = useLatest(() => {
    onBack()
    return true
  })
  useFocusEffect(useCallback(() => onBackButton(goBack), [goBack]))
}
