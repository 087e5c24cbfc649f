/*
 * Draws a line of text with an icon in front, or with a bullet when no icon is given.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { ClassicDimensions } from '@/core/theme/ClassicDimensions'
import { TextBase } from '@/ui/kit/texts/TextBase'

interface Props {
  /** A bullet without it. */
  icon?: ReactNode
  children: string
  /**
   * The three style props replace their defaults instead of adding to them. A caller that passes
   * sectionTextStyle, for example, loses flex: 1 and the start margin unless it sets them again.
   */
  itemContainer?: StyleProp<ViewStyle>
  bulletStyle?: StyleProp<TextStyle>
  sectionTextStyle?: StyleProp<TextStyle>
}

/** One step of "How it works". */
export function SectionItem({
  icon,
  children,
  itemContainer = styles.row,
  bulletStyle = styles.bullet,
  sectionTextStyle = styles.text,
}: Props) {
  // The colour comes first in each style list, so a passed style can override it, but a style
  // without a colour keeps it.
  return (
    <View style={itemContainer}>
      {icon ?? (
        <TextBase variant="bodyMedium" style={[styles.color, bulletStyle]}>
          •
        </TextBase>
      )}
      <TextBase variant="bodyMedium" style={[styles.color, sectionTextStyle]}>
        {children}
      </TextBase>
    </View>
  )
}

const marginStart = ClassicDimensions.gap_2

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  color: { color: appTheme.colors.onSecondarySurface },
  bullet: { marginStart },
  text: { flex: 1, alignSelf: 'center', marginStart },
})
