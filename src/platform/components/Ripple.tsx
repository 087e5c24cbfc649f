import { processColor, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export interface RippleProps {
  color: string
  /** Of the `Pressable` that it lies in: the ripple keeps to its corners. */
  style?: StyleProp<ViewStyle>
}

/**
 * A `Pressable` lets its own ripple run out of its round corners: it gets one that can't be seen. Android then tells what
 * lies in it of a press, too, and this one spreads, cut off by the view around it.
 */
export function Ripple({ color, style }: RippleProps) {
  const { borderRadius } = StyleSheet.flatten(style) ?? {}
  const ripple = { nativeBackgroundAndroid: { type: 'RippleAndroid', color: processColor(color), borderless: false } }
  return (
    <View style={[styles.edge, { borderRadius }]}>
      <View {...ripple} style={StyleSheet.absoluteFill} />
    </View>
  )
}

const styles = StyleSheet.create({
  edge: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
})
