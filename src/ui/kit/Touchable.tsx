import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>
  ref?: React.Ref<View>
}

/** A card, row or other area that can be pressed and isn't a button by its look. */
export function Touchable({ style, ...props }: Props) {
  return (
    <Pressable
      role="button"
      android_ripple={RIPPLE}
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: 0.8 }]}
    />
  )
}

const RIPPLE = { color: appTheme.colors.primaryRipple, foreground: true }
