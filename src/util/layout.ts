/*
 * Turns ratios, percentages and styles into plain numbers for a layout.
 */
import { Dimensions, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export function getHeightForAspectRatio(width: number, ratioWidth: number, ratioHeight: number): number {
  // A measure of 0 or less gives 0, which also avoids dividing by zero; a width of 320 at 16 to 9
  // gives 180.
  return Math.min(width, ratioWidth, ratioHeight) <= 0 ? 0 : (width / ratioWidth) * ratioHeight
}

/** "50%" of the screen; also the answer to a text without a number. */
export function convertPercentageToScreenHeight(percentage: string): number {
  const number = Number.parseFloat(percentage)
  return (Dimensions.get('screen').height * (Number.isNaN(number) ? 50 : number)) / 100
}

export function getHorizontalPadding(style?: StyleProp<ViewStyle>): number {
  const { paddingLeft, paddingRight, paddingHorizontal } = StyleSheet.flatten(style) ?? {}
  // Percentages given as text count as 0.
  return [paddingLeft, paddingRight, paddingHorizontal].reduce<number>(
    (sum, padding) => sum + (typeof padding === 'number' ? padding : 0),
    0,
  )
}
