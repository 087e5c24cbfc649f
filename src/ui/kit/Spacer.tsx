/*
 * Draws an invisible box that takes up `size` along one axis and the full extent of the other; the
 * caller's style comes last and so wins over both.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  size?: number
  horizontal?: boolean
  shrink?: boolean
  grow?: boolean
  style?: StyleProp<ViewStyle>
}

/** A gap in a column or, with `horizontal`, in a row. */
export function Spacer({ size = 0, horizontal = false, shrink = false, grow = false, style }: Props) {
  const extent: ViewStyle = horizontal ? { width: size, height: '100%' } : { width: '100%', height: size }
  return (
    <View
      style={[{ opacity: 0, flexBasis: size, flexShrink: shrink ? 1 : 0, flexGrow: grow ? 1 : 0 }, extent, style]}
    />
  )
}
