/*
 * Plays a Lottie animation with the native player, laid over the whole view. The children show
 * until the player reports that it has loaded, so they stay after a failure, which is only logged,
 * and for an address that isOwnPage refuses. Each entry of colors becomes a filter, with the
 * layer's name as its keypath.
 */
import LottieView from 'lottie-react-native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getLogger } from '@/core/moduleLogger'
import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'
import type { RemoteAnimationProps } from './RemoteAnimation'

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
