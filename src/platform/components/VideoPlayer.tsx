import { type StatusChangeEventPayload, useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useEffectEvent } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { platform } from '../platform'

interface VideoPlayerProps {
  /** Of the network, or the path of a file on the phone. */
  address: string
  isPlaying: boolean
  isMuted?: boolean
  /** At the end of each run; the next one follows at once. */
  onEnd?: () => void
  onError?: (error: unknown) => void
  style?: StyleProp<ViewStyle>
}

/** Shows a video without controls, over and over. */
export function VideoPlayer({ address, isPlaying, isMuted = false, onEnd, onError, style }: VideoPlayerProps) {
  const player = useVideoPlayer(/^https?:/.test(address) ? address : platform.files.toAddress(address))

  useEffect(() => {
    player.muted = isMuted
    if (isPlaying) player.play()
    else player.pause()
  }, [player, isPlaying, isMuted])

  const startAgain = useEffectEvent(() => {
    onEnd?.()
    player.replay()
  })
  const report = useEffectEvent(({ status, error }: StatusChangeEventPayload) => {
    if (status === 'error') onError?.(error)
  })
  useEffect(() => {
    const subscriptions = [
      player.addListener('playToEnd', () => startAgain()),
      player.addListener('statusChange', change => report(change)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [player])

  return <VideoView player={player} contentFit="contain" nativeControls={false} style={style} />
}
