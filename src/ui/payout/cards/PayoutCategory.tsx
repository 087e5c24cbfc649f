/*
 * Draws the half-width tiles by which a user chooses a payout provider. The two exported tiles
 * differ only in what they hold, a title or a picture, and pass their press on to one shared tile
 * that has the look.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { ImageViewWithLoader, TextVariants, Touchable } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  onPress: () => void
}

/** Opens what one provider pays out. */
export const PayoutCategoryWithTitle = ({ title, onPress }: Props & { title: string }) => (
  <Tile onPress={onPress}>
    <View style={styles.title}>
      <TextVariants.TitleSmall text={title} numberOfLines={1} style={{ color: 'on-primary' }} />
    </View>
  </Tile>
)

/**
 * The picture gets a box of 94 by 29 whatever its own size, so tiles with different pictures stay
 * alike.
 */
export const PayoutCategoryWithImage = ({ imageUri, onPress }: Props & { imageUri: string }) => (
  <Tile onPress={onPress}>
    <ImageViewWithLoader url={imageUri} width={94} height={29} />
  </Tile>
)

/**
 * Two of these fill a row, at 50% each, so a gap or margin between them would no longer fit.
 */
const Tile = ({ onPress, children }: Props & { children: ReactNode }) => (
  <Touchable onPress={onPress} style={styles.tile}>
    {children}
  </Touchable>
)

const styles = StyleSheet.create({
  tile: {
    width: '50%',
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: sizes.radius2,
    backgroundColor: colors.onPrimarySurface,
    elevation: 4,
  },
  title: { padding: sizes.spacing5 },
})
