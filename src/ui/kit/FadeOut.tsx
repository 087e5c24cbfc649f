import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'

/** Dims the lower end of something that scrolls, which shows that it goes on there. */
export const FadeOut = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <LinearGradient colors={COLORS} style={[styles.fade, style]} />
)

/** In points. */
export const FADE_HEIGHT = 20

const COLORS = ['rgba(0, 0, 0, 0)', appTheme.colors.primarySurface] as const

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, height: FADE_HEIGHT, pointerEvents: 'none' },
})
