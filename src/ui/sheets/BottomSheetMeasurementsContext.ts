import { createContext } from 'react'

interface Measurements {
  /** Of all that a content has to show, also of what doesn't fit. */
  reportContentHeight: (height: number) => void
  /** The content doesn't fit: then it scrolls, and only from its top a finger on it can pull the sheet down. */
  isScrollable: boolean
  isAtTop: boolean
  setIsAtTop: (isAtTop: boolean) => void
}

/** What the sheet and its content tell each other about their sizes. */
export const BottomSheetMeasurementsContext = createContext<Measurements>({
  reportContentHeight: () => {},
  isScrollable: false,
  isAtTop: true,
  setIsAtTop: () => {},
})
