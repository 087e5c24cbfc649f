/** An open sheet is at least so high, where there is room for it. */
const MINIMUM_HEIGHT = 480

export const getDynamicContentCap = (frameHeight: number) => 0.8 * frameHeight
export const getMinimumHeight = (frameHeight: number) => Math.min(MINIMUM_HEIGHT, getDynamicContentCap(frameHeight))

interface Lengths {
  windowHeight: number
  /** Of the part of the window that the app draws in. */
  frameHeight: number
  contentHeight: number
  backdropHeight: number
  keyboardHeight: number
}

/** Where the open sheet's top is, counted upwards from the lower edge of the frame; 0 while there is nothing to show. */
export function getSnapPoint({ windowHeight, frameHeight, contentHeight, backdropHeight, keyboardHeight }: Lengths) {
  if (!contentHeight || !backdropHeight) return 0
  const natural = Math.max(contentHeight + backdropHeight, getMinimumHeight(frameHeight))
  const open = -Math.min(natural, getDynamicContentCap(frameHeight))
  if (!keyboardHeight) return open
  return Math.max(open - (keyboardHeight - (windowHeight - frameHeight)), -0.9 * frameHeight)
}

/** Let go there, the sheet closes instead of coming back. */
export function isPulledAway(translateY: number, snapPoint: number): boolean {
  'worklet'
  return translateY > 0.735 * snapPoint
}
