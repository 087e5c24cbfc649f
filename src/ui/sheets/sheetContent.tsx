import { observer } from 'mobx-react-lite'
import { type ReactNode, use, useRef } from 'react'
import { BottomSheetMeasurementsContext } from './BottomSheetMeasurementsContext'

/**
 * An observer for contents of the sheet: what its own button puts back to zero, say, doesn't change under the user's
 * eyes while it slides away.
 */
export function sheetContent(draw: () => ReactNode) {
  return observer(() => {
    const { isLeaving } = use(BottomSheetMeasurementsContext)
    const drawing = draw()
    const last = useRef(drawing)
    if (!isLeaving) last.current = drawing
    return last.current
  })
}
