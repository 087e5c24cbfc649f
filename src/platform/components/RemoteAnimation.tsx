import LottieView from 'lottie-react-native'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getLogger } from '@/core/moduleLogger'
import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'

export interface RemoteAnimationProps {
  /** From `getAnimationUrl`. Nothing is drawn without one, or for one from elsewhere. */
  address: string
  /** Played once otherwise. */
  isLooping?: boolean
  fit?: 'cover' | 'contain'
  /** Layers by name, and the colours that they take. */
  colors?: Record<string, string>
  style?: StyleProp<ViewStyle>
  /** Shows until the animation plays, and in its place where it can't. */
  children?: ReactNode
}

/** An animation that the deployment serves: pictures and movements as data, no code. */
export function RemoteAnimation({
  address,
  isLooping = true,
  fit = 'cover',
  colors = {},
  style,
  children,
}: RemoteAnimationProps) {
  const [isLoaded, setIsLoaded] = useState(false)
  return (
    <View style={style}>
      {!isLoaded && children}
      {isOwnPage(address, [settings.ANIMATION_URL]) && (
        <LottieView
          source={{ uri: address }}
          autoPlay
          loop={isLooping}
          resizeMode={fit}
          colorFilters={Object.entries(colors).map(([keypath, color]) => ({ keypath, color }))}
          onAnimationLoaded={() => setIsLoaded(true)}
          onAnimationFailure={error => getLogger().info(`Could not play the animation ${address}`, { error })}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
}
