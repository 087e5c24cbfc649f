// The player builds on it, without importing it.
import 'expo'
import { type StatusChangeEventPayload, useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useEffectEvent, useMemo } from 'react'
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
  // Each call may give the same file another address, and that would start the video anew.
  const source = useMemo(() => (/^https?:/.test(address) ? address : platform.files.toAddress(address)), [address])
  const player = useVideoPlayer(source)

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
