import { BlurView as Blur, type BlurViewProps } from 'expo-blur'

/** Blurs what lies behind it, on a phone too: Android only tints unless it is told how. */
export const BlurView = (props: BlurViewProps) => <Blur tint="dark" blurMethod="dimezisBlurView" {...props} />
