import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { PartnerApp } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { GameIcon } from '@/ui/games/media/GameIcon'
import { ImageViewWithLoader, TextVariants } from '@/ui/kit'

/** The picture of a game, which fades into the page, its icon and its name. */
export function GameHead({ game }: { game: PartnerApp }) {
  const { width } = useWindowDimensions()
  return (
    <View style={styles.head}>
      <View>
        <ImageViewWithLoader url={game.landscapeImageUrl} width={width} height={BANNER_HEIGHT} resizeMode="cover" />
        <LinearGradient colors={['#0000', '#000']} style={styles.shade} />
      </View>
      <View style={styles.icon}>
        <GameIcon app={game} size={92} borderRadius={22} />
      </View>
      <View style={styles.name}>
        <TextVariants.HeadlineSmall text={game.name} style={{ textAlign: 'center' }} />
      </View>
    </View>
  )
}

const BANNER_HEIGHT = 165

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  head: { alignItems: 'center' },
  // A little further than the picture, of which a line could stay otherwise.
  shade: { ...StyleSheet.absoluteFill, bottom: -1 },
  icon: {
    marginTop: -50,
    marginBottom: sizes.spacing2,
    borderWidth: 4,
    borderColor: colors.primarySurface,
    borderRadius: 26,
    backgroundColor: colors.primarySurface,
  },
  name: { paddingHorizontal: sizes.spacing4 },
})
