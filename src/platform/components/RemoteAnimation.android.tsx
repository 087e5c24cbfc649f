import LottieView from 'lottie-react-native'
import { View } from 'react-native'
import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'
import type { RemoteAnimationProps } from './RemoteAnimation'

export function RemoteAnimation({
  address,
  isLooping = true,
  fit = 'cover',
  colors = {},
  style,
}: RemoteAnimationProps) {
  if (!isOwnPage(address, [settings.ANIMATION_URL])) return <View style={style} />
  return (
    <LottieView
      source={{ uri: address }}
      autoPlay
      loop={isLooping}
      resizeMode={fit}
      colorFilters={Object.entries(colors).map(([keypath, color]) => ({ keypath, color }))}
      style={style}
    />
  )
}
