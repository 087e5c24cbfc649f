import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native'
import { AppTypography, type TypeStep, withLetters } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'

interface Props
  extends Pick<TextProps, 'children' | 'numberOfLines' | 'ellipsizeMode' | 'allowFontScaling' | 'onPress' | 'role'> {
  variant: TypeStep
  style?: StyleProp<TextStyle>
}

/** A text in one step of the type scale. */
export function TextBase({ variant, style, ...text }: Props) {
  const step = AppTypography[variant]
  return step ? <Text style={[{ color: appTheme.colors.onSurface }, withLetters(step), style]} {...text} /> : null
}
