import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useIsShown } from './sheetContent'

/** In place of a content that has nothing to show: the next one has its turn at once. */
export const GiveWay = observer(() => {
  const { bottomSheetStore } = useDependencies()
  const isShown = useIsShown()
  // Another of the same kind may be next.
  const { request, isOpen } = bottomSheetStore
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request once
  useEffect(() => {
    // The gallery draws it without a sheet: each call would ask for another one.
    if (isOpen && isShown()) bottomSheetStore.collapse()
  }, [request])
  return null
})
