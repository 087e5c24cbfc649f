/*
 * Centres its children on a rounded panel of at least 160 by 70, which grows with them and cuts
 * off what reaches over its corners. The caller's style comes last, so it wins.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'

const { colors, sizes } = appTheme

/** Logos are made for light paper. */
export const LogoPanel = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.panel, style]}>{children}</View>
)

const styles = StyleSheet.create({
  panel: {
    minWidth: 160,
    minHeight: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radius2,
    overflow: 'hidden',
    backgroundColor: colors.onPrimarySurface,
  },
})
