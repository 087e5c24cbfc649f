import type { ReactNode, Ref } from 'react'
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Ripple } from '@/platform/components/Ripple'

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
}

/** A card, row or other area that can be pressed and isn't a button by its look. */
export function Touchable({ style, children, ...props }: Props) {
  return (
    <Pressable
      role="button"
      android_ripple={{ color: 'transparent' }}
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: 0.8 }]}
    >
      {children}
      <Ripple color={appTheme.colors.primaryRipple} style={style} />
    </Pressable>
  )
}
