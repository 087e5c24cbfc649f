import type { StyleProp, ViewStyle } from 'react-native'

export interface RippleProps {
  color: string
  /** Of the `Pressable` that it lies in: the ripple keeps to its corners. */
  style?: StyleProp<ViewStyle>
}

/** What spreads from the finger on a phone. A browser shows nothing of the kind. */
export const Ripple = (_: RippleProps) => null
