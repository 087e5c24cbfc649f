/*
 * Draws a single reward as an upright ticket: picture and worth on the stub, the price in coins
 * below the torn edge. The texts and the picture come from the option, with the category as a
 * second source for the picture. Unlike RewardCard, it doesn't work out whether the user can pay,
 * but takes that from the caller.
 */
import { Image, StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { PayoutCategory, PayoutOption } from '@/core/payoutCatalogue'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon, TextVariants } from '@/ui/kit'
import { getCurrencyString } from '@/util/currency'
import { TornEdge } from './TornEdge'

interface Props {
  /**
   * May be absent. The ticket is then still drawn, with an amount of 0 in USD and an empty price.
   */
  option?: PayoutOption
  category?: PayoutCategory
  isAffordable: boolean
}

/** What a reward is worth, and what it costs. */
export function RewardTicket({ option, category, isAffordable }: Props) {
  // The empty object lets the destructuring succeed without an option; payout and units are then
  // undefined and meet their fallbacks below.
  const { payout, units } = option ?? {}
  // An empty path counts as none, which ?? would not do, so the category's picture steps in. If
  // neither has one, the whole panel is left out.
  const picture = option?.imagePath || category?.imagePath
  const color = isAffordable ? 'on-primary' : 'on-dim-surface'
  return (
    <View style={styles.ticket}>
      <View style={[styles.stub, isAffordable && styles.affordable]}>
        {Boolean(picture) && (
          <View style={styles.panel}>
            <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
          </View>
        )}
        <View style={styles.figures}>
          <TextVariants.BodyLarge text={i18n.t('VANTREL_REWARD_REWARD')} style={{ color }} />
          <TextVariants.HeadlineMedium
            text={getCurrencyString(payout?.currency ?? 'USD', payout?.amount ?? 0)}
            style={{ color }}
          />
        </View>
      </View>
      <TornEdge radius={10} inset={18} />
      <View style={styles.figures}>
        <TextVariants.BodyLarge text={i18n.t('VANTREL_REWARD_PRICE')} />
        <View style={styles.price}>
          <Icon image={AppIcons.coinIconSvg} />
          <TextVariants.TitleLarge text={units === undefined ? '' : String(units)} />
        </View>
      </View>
    </View>
  )
}

const { colors, sizes } = appTheme

/**
 * The hidden overflow cuts the holes of TornEdge into notches and keeps the coloured stub within
 * the round corners.
 */
const styles = StyleSheet.create({
  ticket: { borderRadius: sizes.radius4, backgroundColor: colors.tertiarySurface, overflow: 'hidden' },
  stub: { paddingTop: sizes.spacing4, backgroundColor: colors.dimSurface },
  affordable: { backgroundColor: colors.primary },
  panel: {
    marginHorizontal: sizes.spacing4,
    borderRadius: sizes.radius3,
    backgroundColor: colors.onPrimarySurface,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: 120 },
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: sizes.spacing3,
    paddingVertical: sizes.spacing4,
    paddingHorizontal: sizes.spacing5,
  },
  price: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
})
