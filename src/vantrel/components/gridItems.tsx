/*
 * Draws the games in two sizes, and a placeholder to go with each. Both list items delegate to
 * Game, which turns the base64 icon into an image address and puts the name below it; they differ
 * only in the measures they pass. The placeholders take no props and are drawn separately.
 */
import gameController from '@iconify-icons/ph/game-controller-fill'
import { Image, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { UsageApp } from '@/core/usage'
import { Icon, Pictures, TextVariants } from '@/ui/kit'
import { base64ToImageUri } from '../domain/rules/base64ToImageUri'

// What grids of games show that are on the phone, and what stands there when there are none.

interface Props {
  /**
   * Two fields are enough, so examples can pass a small object instead of a full usage record.
   */
  app: Pick<UsageApp, 'appName' | 'icon'>
}

/**
 * The name may grow to 158, wider than the icon of 100, before it is cut.
 */
export function DiscoverScreenListItem({ app }: Props) {
  return <Game app={app} size={100} maxWidth={158} />
}

/**
 * Here the name may be no wider than the icon, so that narrow items stay even in a row.
 */
export function PreviewScreenListItem({ app }: Props) {
  return <Game app={app} size={96} maxWidth={96} />
}

export function DiscoverPlaceholderItem() {
  return (
    <View style={styles.card}>
      <Icon image={Pictures.telescope} size={56} />
      <TextVariants.TitleMedium text={i18n.t('VANTREL_NO_GAMES_DISCOVER_TITLE')} />
      <TextVariants.BodySmall text={i18n.t('VANTREL_NO_GAMES_DISCOVER_DESC')} style={{ textAlign: 'center' }} />
    </View>
  )
}

/**
 * Its box is 96 by 96, the same as the icon of PreviewScreenListItem; change both together to keep
 * the grid regular.
 */
export function PreviewPlaceholderItem() {
  return (
    <View style={styles.empty}>
      <Icon image={gameController} size={48} color={colors.secondaryContainer} />
    </View>
  )
}

/**
 * The name is held to one line and ends in an ellipsis when maxWidth is reached, so a long one
 * can't make its item taller than the others.
 */
function Game({ app: { appName, icon }, size, maxWidth }: Props & { size: number; maxWidth: number }) {
  return (
    <View style={[styles.game, { maxWidth }]}>
      <Image source={{ uri: base64ToImageUri(icon) }} style={[styles.icon, { width: size, height: size }]} />
      <TextVariants.LabelMedium text={appName} numberOfLines={1} ellipsizeMode="tail" style={{ textAlign: 'center' }} />
    </View>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  game: { alignItems: 'center', gap: sizes.spacing2 },
  icon: { borderRadius: sizes.radius5, backgroundColor: colors.tertiarySurface },
  card: {
    alignItems: 'center',
    gap: sizes.spacing1,
    padding: sizes.spacing3,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  empty: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radius5,
    backgroundColor: colors.tertiarySurface,
  },
})
