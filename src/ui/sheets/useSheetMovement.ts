import { useState } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ignoreRelease } from '@/platform/ignoreRelease'
import { noteChange } from '@/ui/kit/RepeatedPresses'
import { isPulledAway } from './sheetPosition'

const SLIDE = { duration: 240, easing: Easing.inOut(Easing.linear), reduceMotion: ReduceMotion.Never }
const FADE = { duration: 300, reduceMotion: ReduceMotion.Never }
const JUMP = { duration: 0, reduceMotion: ReduceMotion.Never }

interface Options {
  /** The place of the open sheet. */
  snapPoint: number
  onOpen?: () => void
  onClose?: () => void
}

/** Moves the sheet between its place below the screen, 0, and a negative one at which it is open. */
export function useSheetMovement({ snapPoint, onOpen, onClose }: Options) {
  const translateY = useSharedValue(0)
  const active = useSharedValue(false)
  /** As long as anything of the sheet is to be seen. */
  const [isOpen, setIsOpen] = useState(false)
  const isStill = useReducedMotion()

  const handleEnd = (destination: number) => {
    setIsOpen(destination !== 0)
    if (destination) onOpen?.()
    else onClose?.()
  }

  function scrollTo(destination: number, animate = true) {
    'worklet'
    scheduleOnRN(noteChange)
    active.value = destination !== 0
    if (destination) scheduleOnRN(setIsOpen, true)
    if (!animate) {
      translateY.value = destination
      scheduleOnRN(handleEnd, destination)
      return
    }
    const finish = (isFinished?: boolean) => {
      'worklet'
      if (isFinished) scheduleOnRN(handleEnd, destination)
    }
    if (!isStill) {
      translateY.value = withTiming(destination, SLIDE, finish)
      return
    }
    // A user who wants less motion sees the sheet fade in its place.
    if (destination) translateY.value = destination
    translateY.value = withDelay(FADE.duration, withTiming(destination, JUMP, finish), ReduceMotion.Never)
  }

  const fading = useAnimatedStyle(() => ({ opacity: withTiming(active.value ? 1 : 0, FADE) }))
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }))

  const grip = useSharedValue(0)
  /** A new gesture each time, as every part that can be dragged needs its own. */
  const drag = () =>
    Gesture.Pan()
      // The gesture itself only begins some way later: so the sheet stays under the finger.
      .onBegin(({ absoluteY }) => {
        grip.value = translateY.value - absoluteY
      })
      .onUpdate(({ absoluteY }) => {
        translateY.value = Math.max(grip.value + absoluteY, snapPoint)
      })
      .onEnd(() => {
        scheduleOnRN(ignoreRelease)
        if (snapPoint) scrollTo(isPulledAway(translateY.value, snapPoint) ? 0 : snapPoint)
      })
  /** For what scrolls: only a clear pull downwards moves the sheet. */
  const dragContent = () => drag().activeOffsetY(7).failOffsetY(-5)

  return {
    isActive: () => active.value,
    isOpen,
    scrollTo,
    drag,
    dragContent,
    backdropStyle: fading,
    sheetStyle: [isStill && fading, sliding],
  }
}
