import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { useDependencies } from '@/ui/hooks/useDependencies'

/**
 * An observer for contents of the sheet. Once it is put away it stays as it was: what its own button sets back to
 * zero, say, doesn't change under the user's eyes while it slides down.
 */
export function sheetContent(draw: () => ReactNode) {
  return observer(() => {
    const isShown = useIsShown()
    const drawing = draw()
    const last = useRef(drawing)
    if (isShown()) last.current = drawing
    return last.current
  })
}

/** Whether the sheet is still asked for the content that this is part of. Only an observer hears of the change. */
export function useIsShown() {
  const { bottomSheetStore } = useDependencies()
  const [content] = useState(bottomSheetStore.bottomSheetContentState)
  return () => bottomSheetStore.bottomSheetContentState === content
}
