import { View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { ImageViewWithLoader } from './ImageViewWithLoader'

const { colors, sizes } = appTheme

/** The square picture of a game, and its place where there is none. */
export function GameIcon({ app, size }: { app: PartnerApp; size: number }) {
  const box = { width: size, height: size, borderRadius: sizes.radius2, backgroundColor: colors.secondarySurface }
  return (
    <View style={box}>
      {!!app.iconUrl && (
        <ImageViewWithLoader url={app.iconUrl} width={size} height={size} borderRadius={sizes.radius2} />
      )}
    </View>
  )
}
