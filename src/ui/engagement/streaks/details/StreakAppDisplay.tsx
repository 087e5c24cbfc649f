import { LinearGradient } from 'expo-linear-gradient'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { GameIcon } from '@/ui/games/media/GameIcon'
import { ShimmerElement, TextVariants } from '@/ui/kit'

/** Icon and name of a streak's game, over its wide picture. */
export const StreakAppDisplay = ({ app, style }: { app?: PartnerApp; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.display, style]}>
    <ShimmerElement isLoading={!app} style={StyleSheet.absoluteFill}>
      {app && <Image source={{ uri: app.landscapeImageUrl }} style={styles.cover} />}
    </ShimmerElement>
    <LinearGradient colors={['#0000', '#000']} style={StyleSheet.absoluteFill} />
    <ShimmerElement isLoading={!app} style={styles.icon}>
      {app && <GameIcon app={app} size={70} borderRadius={sizes.radius4} />}
    </ShimmerElement>
    <ShimmerElement isLoading={!app} style={styles.name}>
      <TextVariants.TitleSmall text={app?.name} numberOfLines={1} />
    </ShimmerElement>
  </View>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  display: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing1,
    overflow: 'hidden',
    backgroundColor: colors.primarySurface,
  },
  cover: { width: '100%', height: '100%' },
  icon: { width: 70, height: 70 },
  name: { minWidth: 120, height: 16 },
})
