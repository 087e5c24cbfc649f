import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Entrance } from './Entrance'

interface Props {
  image: ImageSourcePropType
  /** A small drawing below it. */
  children?: ReactNode
}

/** As wide as the phone, and as high as the words below permit. */
export const OnboardingPicture = ({ image, children }: Props) => (
  <View style={styles.room}>
    <Entrance key={JSON.stringify(image)} style={styles.picture}>
      <Image aria-hidden source={image} resizeMode="contain" style={styles.image} />
    </Entrance>
    {children}
  </View>
)

const { sizes } = appTheme

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center', gap: sizes.spacing5 },
  picture: { flex: 1, minHeight: 136, maxHeight: 400, marginHorizontal: -sizes.spacing8 },
  // Out of the flow, its own size doesn't count.
  image: { position: 'absolute', width: '100%', height: '100%' },
})
