import { use } from 'react'
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native'
import { AppTypography, type TypeStep, withLetters } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { HeadingContext } from './HeadingContext'

interface Props
  extends Pick<TextProps, 'children' | 'numberOfLines' | 'ellipsizeMode' | 'allowFontScaling' | 'onPress' | 'role'> {
  variant: TypeStep
  style?: StyleProp<TextStyle>
}

/** A text in one step of the type scale. */
export function TextBase({ variant, style, role, children, ...limits }: Props) {
  const onHeading = use(HeadingContext)
  const step = AppTypography[variant]
  if (!step) return null
  // What is still to be loaded isn't read out as a heading without words.
  const trueRole = role === 'heading' && !children ? undefined : role
  return (
    <Text
      ref={trueRole === 'heading' ? onHeading : undefined}
      role={trueRole}
      style={[{ color: appTheme.colors.onSurface }, withLetters(step), style]}
      {...limits}
    >
      {children}
    </Text>
  )
}
