import { AccessibilityInfo, type GestureResponderEvent, type HostInstance, type ViewProps } from 'react-native'

/** Milliseconds until a sheet has come up or gone: a screen reader only goes to what can be seen. */
const MOVEMENT = 300

let pressed: HostInstance | undefined

/**
 * For the view around all pages. The phone doesn't tell where its screen reader is: it was at what was pressed last. A
 * keyboard still reaches pages that are covered, but can't press anything there.
 */
export const watchFocus = (isCovered: () => boolean) =>
  ({
    onClickCapture(event: GestureResponderEvent) {
      if (isCovered()) event.stopPropagation()
      else pressed = event.target as HostInstance
    },
  }) as ViewProps

export const getFocused = () => pressed

export function moveFocus(element: HostInstance) {
  const move = () => {
    // A dialog that was closed at once is gone by then, and Android complains.
    if (element.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(element, 'focus')
  }
  setTimeout(move, MOVEMENT)
}

/** Asks about each press by a key or a screen reader whether it is to be ignored. For the view around the whole app. */
export const useFingerlessPresses = (isMistaken: (press: { time: number; target: unknown }) => boolean) =>
  ({
    onClickCapture(event: GestureResponderEvent) {
      if (isMistaken({ time: event.timeStamp, target: event.target })) event.stopPropagation()
    },
  }) as ViewProps

/** Leads the user into what has come over the page. Its title is read out, as a phone has no names for such areas. */
export const enterDialog = (dialog: HostInstance, title?: HostInstance) => moveFocus(title ?? dialog)
