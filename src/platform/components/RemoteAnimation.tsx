import type { AnimationItem } from 'lottie-web'
import { useEffect, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { getLogger } from '@/core/moduleLogger'
import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'
import { tintLayers } from './tintLayers'

export interface RemoteAnimationProps {
  /** From `getAnimationUrl`. Nothing is drawn without one, or for one from elsewhere. */
  address: string
  /** Played once otherwise. */
  isLooping?: boolean
  fit?: 'cover' | 'contain'
  /** Layers by name, and the colours that they take. */
  colors?: Record<string, string>
  style?: StyleProp<ViewStyle>
}

/** An animation that the deployment serves: pictures and movements as data, no code. */
export function RemoteAnimation({ address, isLooping = true, fit = 'cover', colors, style }: RemoteAnimationProps) {
  const stage = useRef<View>(null)
  const tints = JSON.stringify(colors ?? {})

  useEffect(() => {
    if (!isOwnPage(address, [settings.ANIMATION_URL])) return
    let animation: AnimationItem | undefined
    let isGone = false
    const play = async () => {
      // The player is large, and many screens do without it.
      const player = await import('lottie-web/build/player/lottie_light')
      const data = await fetch(address).then(answer => answer.json())
      if (isGone) return
      animation = player.default.loadAnimation({
        container: stage.current as unknown as Element,
        animationData: tintLayers(data, JSON.parse(tints)),
        loop: isLooping,
        rendererSettings: { preserveAspectRatio: `xMidYMid ${fit === 'cover' ? 'slice' : 'meet'}` },
      })
    }
    play().catch(error => getLogger().info(`Could not play the animation ${address}`, { error }))
    return () => {
      isGone = true
      animation?.destroy()
    }
  }, [address, isLooping, fit, tints])

  return <View ref={stage} style={[{ overflow: 'hidden' }, style]} />
}
