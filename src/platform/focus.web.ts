import { useEffect } from 'react'

export const watchFocus = () => ({})

export const getFocused = () => document.activeElement as HTMLElement | null

export function useFingerlessPresses(isMistaken: (press: { time: number; target: unknown }) => boolean) {
  useEffect(() => {
    const filter = (event: MouseEvent) => {
      // Those of fingers have been heard already. The browser counts them.
      if (event.detail === 0 && isMistaken({ time: event.timeStamp, target: event.target })) event.stopPropagation()
    }
    window.addEventListener('click', filter, true)
    return () => window.removeEventListener('click', filter, true)
  }, [isMistaken])
  return {}
}

/** The sheet that the element is in may still be on its way: scrolling to it would leave the sheet out of place. */
export const moveFocus = (element: HTMLElement) => element.focus({ preventScroll: true })

export function enterDialog(dialog: HTMLElement, title?: HTMLElement) {
  if (title) dialog.setAttribute('aria-label', title.textContent)
  else dialog.removeAttribute('aria-label')
  // Hidden, the browser would still scroll to a field that gets the focus, and the sheet with it out of place.
  if (dialog.parentElement) dialog.parentElement.style.overflow = 'clip'
  moveFocus(dialog)
}
