import { View, type ViewStyle } from 'react-native'
import type { VectorImageProps } from './VectorImage'

/** A browser is much quicker with one picture than with the elements in it, and lists are full of icons. */
export const VectorImage = ({ markup, size }: VectorImageProps) => (
  <View
    style={
      {
        width: size,
        height: size,
        backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(markup)}")`,
      } as ViewStyle
    }
  />
)
