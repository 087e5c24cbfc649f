import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native'
import { reportError } from '@/core/reportError'
import { platform } from '@/platform/platform'
import { Spinner } from './Spinner'

interface Props extends Pick<ImageStyle, 'borderRadius' | 'borderColor' | 'borderWidth' | 'opacity'> {
  /** Without an address yet, a spinner keeps the picture's place. */
  url?: string
  /** A side of 0 is as long as the other one. */
  width: number
  height: number
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center'
  onImageLoadError?: () => void
  /** Has the last word. */
  style?: StyleProp<ImageStyle>
}

/** A picture of the network. */
export function ImageViewWithLoader({
  url,
  width,
  height,
  resizeMode = 'contain',
  onImageLoadError,
  style,
  ...look
}: Props) {
  const size = { width: width || height, height: height || width }
  if (!url) {
    return (
      <View style={[styles.loader, size]}>
        <Spinner size={Math.min(24, size.width, size.height)} />
      </View>
    )
  }
  const uri = toSafeAddress(url)
  return (
    <Image
      source={{ uri }}
      resizeMode={resizeMode}
      style={[size, { borderRadius: 0 }, look, style]}
      onError={({ nativeEvent }) => {
        onImageLoadError?.()
        platform.crashReporter.log(`Image url: ${uri}`)
        reportError('Could not load image', nativeEvent.error)
      }}
    />
  )
}

/** Phones refuse pictures that come unencrypted; the stand-in backend, on the same machine, has no other way. */
const toSafeAddress = (url: string) => url.replace(/^http:\/\/(?!localhost[:/])/, 'https://')

const styles = StyleSheet.create({
  loader: { alignItems: 'center', justifyContent: 'center' },
})
