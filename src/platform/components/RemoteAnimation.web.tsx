/*
 * Plays a Lottie animation only while its view is visible. Becoming visible loads the shared
 * player and the data and then builds the animation; hiding, unmounting or a changed input
 * destroys it and brings the children back.
 */
import type { AnimationItem } from 'lottie-web'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getLogger } from '@/core/moduleLogger'
import { isOwnPage } from '@/core/origins'
import { settings } from '@/core/settings'
import { watchScrolling } from '../watchScrolling.web'
import type { RemoteAnimationProps } from './RemoteAnimation'
import { tintLayers } from './tintLayers.web'
import { watchVisibility } from './watchVisibility.web'

/** The player is large, and many screens do without it. */
async function loadPlayer() {
  const { default: player } = await import('lottie-web/build/player/lottie_light')
  // Animations rest while anything scrolls: each of their steps would cost the browser a frame then.
  watchScrolling(
    () => player.pause(),
    () => player.play(),
  )
  return player
}
/**
 * Holds the promise and not the player, so that animations which start together share one load and
 * one scroll watch.
 */
let loadedPlayer: ReturnType<typeof loadPlayer> | undefined

/**
 * It plays while it is on the screen, so that a list full of animations scrolls as one without.
 */
export function RemoteAnimation({
  address,
  isLooping = true,
  fit = 'cover',
  colors,
  style,
  children,
}: RemoteAnimationProps) {
  const stage = useRef<View>(null)
  const [isPlaying, setIsPlaying] = useState(false)
  // Compared as text, because a new object with equal colours would otherwise restart the effect
  // with each drawing.
  const tints = JSON.stringify(colors ?? {})

  useEffect(() => {
    if (!address || !isOwnPage(address, [settings.ANIMATION_URL])) return
    const container = stage.current as unknown as Element
    let animation: AnimationItem | undefined
    let isWanted = false
    const play = async () => {
      loadedPlayer ??= loadPlayer()
      const player = await loadedPlayer
      // The browser's cache answers even when its copy is stale, so an animation that scrolls back
      // into view needn't be downloaded again.
      const data = await fetch(address, { cache: 'force-cache' }).then(answer => answer.json())
      // The view may have been hidden during the loading. If it was hidden and shown again, two
      // starts are under way: the first to get here builds the animation, the second gives up.
      if (!isWanted || animation) return
      animation = player.loadAnimation({
        container,
        animationData: tintLayers(data, JSON.parse(tints)),
        loop: isLooping,
        rendererSettings: { preserveAspectRatio: `xMidYMid ${fit === 'cover' ? 'slice' : 'meet'}` },
      })
      setIsPlaying(true)
    }
    const stop = () => {
      animation?.destroy()
      // Cleared so that the next start doesn't take the destroyed animation for a running one.
      animation = undefined
      setIsPlaying(false)
    }
    const endWatch = watchVisibility(container, isVisible => {
      isWanted = isVisible
      if (isVisible) play().catch(error => getLogger().info(`Could not play the animation ${address}`, { error }))
      else stop()
    })
    return () => {
      endWatch()
      // Keeps a start that is still loading from drawing into the container after this cleanup.
      isWanted = false
      stop()
    }
  }, [address, isLooping, fit, tints])

  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      {!isPlaying && children}
      <View ref={stage} style={StyleSheet.absoluteFill} />
    </View>
  )
}
