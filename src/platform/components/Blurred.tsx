import { BlurTargetView, BlurView, type BlurViewProps } from 'expo-blur'
import { useRef } from 'react'
import type { StyleProp, View, ViewProps, ViewStyle } from 'react-native'

interface Props extends ViewProps, Pick<BlurViewProps, 'intensity'> {
  /** Of the glass, which lies over the content where this puts it. */
  glassStyle: StyleProp<ViewStyle>
}

/** Shows its content behind dull glass. Android has to be told what that is, and would only tint it otherwise. */
export function Blurred({ intensity, glassStyle, ...content }: Props) {
  const target = useRef<View>(null)
  return (
    <>
      <BlurTargetView ref={target} {...content} />
      <BlurView tint="dark" blurMethod="dimezisBlurView" blurTarget={target} intensity={intensity} style={glassStyle} />
    </>
  )
}
