import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { laterPart } from './laterParts'
import { useEmailVerificationCheck } from './useEmailVerificationCheck'

const AppSheet = laterPart('AppSheet')

/** Brings in the sheet when a store first asks for it: the app starts without. */
export const BottomSheetHandler = observer(() => {
  const { bottomSheetStore } = useDependencies()
  const [isNeeded, setIsNeeded] = useState(false)
  if (!isNeeded && bottomSheetStore.bottomSheetContentState !== BottomSheetContentState.COLLAPSED) setIsNeeded(true)
  useEmailVerificationCheck()
  return isNeeded && <AppSheet />
})
