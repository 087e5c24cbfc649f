import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  wrapperStyle?: StyleProp<ViewStyle>
  showTop?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A notice over the bottom or the top of whatever it stands in. Its caller shows it and puts it away. */
export function Snackbar({ wrapperStyle, showTop = false, style, children }: Props) {
  return (
    <View style={[styles.overlay, showTop && styles.top, wrapperStyle]}>
      <View role="status" aria-live="polite" style={[styles.box, style]}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: '100%',
    height: '100%',
    justifyContent: 'flex-end',
    // What lies beneath can still be pressed.
    pointerEvents: 'box-none',
  },
  top: { justifyContent: 'flex-start' },
  box: {
    flexShrink: 1,
    minHeight: 68,
    justifyContent: 'center',
    margin: 16,
    padding: 8,
    borderRadius: 15,
  },
})
