import { useEffect, useState } from 'react'
import { watchKeyboardInset } from '@/platform/keyboardInset'

/** The height of the keyboard on the screen, 0 while there is none. */
export function useKeyboardInset(): number {
  const [height, setHeight] = useState(0)
  useEffect(() => watchKeyboardInset(setHeight), [])
  return height
}
