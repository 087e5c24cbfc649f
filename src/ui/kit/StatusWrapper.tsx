import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { TextVariants } from './texts/TextVariants'

const { sizes } = appTheme

interface Props {
  /** Without the frame only the children are drawn. */
  show?: boolean
  text?: string
  color?: string
  textColor?: ColorName
  icon?: ReactNode
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A coloured frame around a card, with one line on top that says how things stand with it. */
export function StatusWrapper({ show = true, text, color, textColor, icon, style, children }: Props) {
  if (!show) return <View style={style}>{children}</View>
  return (
    <View style={[styles.frame, { backgroundColor: color }, style]}>
      <View style={styles.header}>
        {icon}
        <TextVariants.LabelSmall text={text} style={{ color: textColor }} />
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { borderRadius: sizes.radius2, paddingHorizontal: 2, paddingBottom: 2 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing1,
    paddingVertical: sizes.spacing1,
  },
})
