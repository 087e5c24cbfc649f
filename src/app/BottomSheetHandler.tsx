import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { noteChange } from '@/ui/kit/RepeatedPresses'
import { laterPart } from './laterParts'
import { useEmailVerificationCheck } from './useEmailVerificationCheck'

const AppSheet = laterPart('AppSheet')

/** Brings in the sheet when a store first asks for it: the app starts without. */
export const BottomSheetHandler = observer(() => {
  const { bottomSheetStore } = useDependencies()
  /** What it is to show, as a number of its own each time; nothing while it is closed. */
  const getWanted = () => bottomSheetStore.isOpen && bottomSheetStore.request
  const [isNeeded, setIsNeeded] = useState(false)
  if (!isNeeded && getWanted()) setIsNeeded(true)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only reads the store
  useEffect(() => reaction(getWanted, noteChange), [bottomSheetStore])
  useEmailVerificationCheck()
  return isNeeded && <AppSheet />
})
