import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useDependencies } from '@/ui/hooks/useDependencies'

/** In place of a content that has nothing to show: the next one has its turn at once. */
export const GiveWay = observer(() => {
  const { bottomSheetStore } = useDependencies()
  const { request } = bottomSheetStore
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next one may be of the same kind
  useEffect(() => bottomSheetStore.collapse(), [bottomSheetStore, request])
  return null
})
