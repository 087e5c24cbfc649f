import { Asset } from 'expo-asset'
import {
  type ImageSourcePropType,
  type ImageURISource,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'

interface Props extends Pick<ViewProps, 'aria-hidden'> {
  source?: ImageSourcePropType
  resizeMode?: 'cover' | 'contain' | 'stretch'
  /** Gives the picture its size. */
  style: StyleProp<ViewStyle>
}

/** A picture of a known size. A browser is much faster with a background than with an `Image`, which measures itself. */
export const PlainImage = ({ source, resizeMode = 'cover', style, ...view }: Props) => (
  <View
    {...view}
    style={[
      style,
      {
        backgroundImage: `url(${JSON.stringify(getAddress(source) ?? '')})`,
        backgroundSize: resizeMode === 'stretch' ? '100% 100%' : resizeMode,
        backgroundPosition: 'center',
        backgroundRepeat: 'no-repeat',
      } as ViewStyle,
    ]}
  />
)

const getAddress = (source?: ImageSourcePropType) =>
  typeof source === 'number' ? Asset.fromModule(source).uri : (source as ImageURISource | undefined)?.uri
