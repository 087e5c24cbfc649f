/*
 * Draws a reward as a pressable ticket with a picture stub, a torn edge, the price in coins and a
 * progress bar. One number, the share of the required coins that the user has, drives both the
 * width of the bar and the colour of the stub. The card stays pressable when the reward is too
 * expensive, so onPress must cope with that.
 */
import { Image, StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon, TextVariants, Touchable } from '@/ui/kit'
import { getCurrencyString } from '@/util/currency'
import { TornEdge } from './TornEdge'

interface Props {
  /** The picture's address. */
  image?: string
  title: string
  currency: string
  amount: number
  requiredCoins: number
  availableCoins: number
  onPress: () => void
}

/** A reward as a ticket. Its stub lights up once the user can afford it. */
export function RewardCard({ image, title, currency, amount, requiredCoins, availableCoins, onPress }: Props) {
  // Kept between 0 and 1, so the bar can't overflow or get a negative width. A reward that costs 0
  // counts as reached, which also avoids dividing by zero. With 4999 of 5000 coins this is 0.9998:
  // the bar looks nearly full, but the stub stays dim, because it asks for exactly 1. Any surplus
  // is cut to 1 and passes.
  const progress = requiredCoins > 0 ? Math.min(Math.max(availableCoins / requiredCoins, 0), 1) : 1
  return (
    <Touchable style={styles.card} onPress={onPress}>
      <View style={[styles.stub, progress === 1 && styles.affordable]}>
        <View style={styles.badge}>
          {Boolean(image) && <Image source={{ uri: image }} resizeMode="contain" style={styles.logo} />}
        </View>
      </View>
      <TornEdge vertical radius={8} inset={10} />
      <View style={styles.words}>
        <TextVariants.LabelLarge text={title} numberOfLines={1} />
        <View style={styles.price}>
          <TextVariants.TitleLarge text={getCurrencyString(currency, amount)} />
          <TextVariants.BodyLarge text="/" style={{ color: 'on-primary-surface', opacity: 0.7 }} />
          <Icon image={AppIcons.coinIconSvg} size={18} />
          <TextVariants.TitleMedium text={String(requiredCoins)} />
        </View>
        <View style={styles.track}>
          <View style={[styles.progress, { width: `${progress * 100}%` }]} />
        </View>
      </View>
    </Touchable>
  )
}

const { colors, sizes } = appTheme

/**
 * The card must keep its hidden overflow: TornEdge places its round holes half outside the ticket,
 * and the clip turns them into notches.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 88,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
    overflow: 'hidden',
  },
  stub: { width: 76, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.dimSurface },
  affordable: { backgroundColor: colors.primary },
  badge: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.onPrimarySurface,
  },
  logo: { width: 32, height: 32 },
  words: { flex: 1, justifyContent: 'center', paddingVertical: sizes.spacing2, paddingHorizontal: sizes.spacing4 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 6 },
  track: { height: 6, borderRadius: 3, backgroundColor: colors.secondaryContainer, overflow: 'hidden' },
  progress: { height: '100%', borderRadius: 3, backgroundColor: colors.primary },
})
