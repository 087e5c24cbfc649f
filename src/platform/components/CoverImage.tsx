import { type ImageStyle, View, type ViewStyle } from 'react-native'

export interface CoverImageProps {
  address: string
  style: ViewStyle & ImageStyle
}

/** A picture that fills its room. In a long list a browser is much faster with a background than with an `Image`. */
export const CoverImage = ({ address, style }: CoverImageProps) => (
  <View
    style={[
      style,
      {
        backgroundImage: `url(${JSON.stringify(address)})`,
        backgroundSize: 'cover',
        backgroundPosition: 'center',
      } as ViewStyle,
    ]}
  />
)
