/*
 * Lays its children side by side in a scrolling row, each in a cell of 160 by 180.
 * Children.toArray drops null and false first, so a card left out by a condition leaves no empty
 * cell.
 */
import { Children, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { SnappyScrollView } from '@/ui/kit'

/** The row of further ways to earn. */
export const ExtraRewardList = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <SnappyScrollView style={[styles.list, style]} contentStyle={styles.row}>
    {Children.map(Children.toArray(children), card => (
      <View style={styles.cell}>{card}</View>
    ))}
  </SnappyScrollView>
)

const styles = StyleSheet.create({
  list: { height: 180 },
  row: { gap: appTheme.sizes.spacing2 },
  cell: { width: 160, height: 180 },
})
