/*
 * Draws a game's icon in a square box that keeps its size and colour when there is no icon, so
 * that rows stay aligned.
 */
import { View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { ImageViewWithLoader } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  app: PartnerApp
  size: number
  borderRadius?: number
}

/** The square picture of a game, and its place where there is none. */
export function GameIcon({ app, size, borderRadius = sizes.radius2 }: Props) {
  const box = { width: size, height: size, borderRadius, backgroundColor: colors.secondarySurface }
  // The double negation matters: a bare empty string as a child of a View is an error in React
  // Native.
  return (
    <View style={box}>
      {!!app.iconUrl && (
        <ImageViewWithLoader url={app.iconUrl} width={size} height={size} borderRadius={borderRadius} />
      )}
    </View>
  )
}
