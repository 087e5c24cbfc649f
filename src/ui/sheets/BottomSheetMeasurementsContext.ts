import { createContext } from 'react'

interface Measurements {
  /** Of all that a content has to show, also of what doesn't fit. */
  reportContentHeight: (height: number) => void
  /** The content doesn't fit: it scrolls then, and else a finger on it moves the sheet. */
  isScrollable: boolean
  /** Something else is asked for, or nothing: the content is only seen until it has slid away. */
  isLeaving: boolean
}

/** What the sheet and its content tell each other about their sizes. */
export const BottomSheetMeasurementsContext = createContext<Measurements>({
  reportContentHeight: () => {},
  isScrollable: false,
  isLeaving: false,
})
