/*
 * Draws one multiplier as a small tile, with its factor and the coins per minute in a panel and a
 * short text below. All of it is derived from the event and the base rate, without state. A
 * finished event is dimmed, gets the grey coin and has its description replaced by a check mark
 * and the completed text.
 */
import check from '@iconify-icons/ph/check-circle-fill'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { MultiplierEvent } from '@/core/partnerApp'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  event: MultiplierEvent
  /**
   * What a minute pays without a multiplier. At 0 the tile leaves out its line of coins.
   */
  coinsForLevelOne: number
}

/** One of a game's time multipliers, and what a minute pays with it. */
export function EventItem({ event, coinsForLevelOne }: Props) {
  // For 250 percent the heading rounds to x3, while the coins are worked out from the percentage
  // itself: 4 coins give 10 per minute.
  const { multiplierFactorPercentage: percentage, status, description } = event
  // No other status is told apart, so an active event looks like one that is still to come.
  const isFinished = status === 'Finished'
  // False for an event that isn't finished, which React Native accepts as no style, alone or
  // within an array.
  const dim = isFinished && styles.finished
  return (
    <View style={styles.tile}>
      <View style={styles.panel}>
        <View style={dim}>
          <TextVariants.HeadlineSmallHighlight
            text={`x${Math.round(percentage / 100)}`}
            style={{ color: isFinished ? 'on-secondary-surface' : 'promo5', textAlign: 'center' }}
          />
        </View>
        {coinsForLevelOne > 0 && (
          <View style={[styles.line, dim]}>
            <Icon image={isFinished ? AppIcons.coinIconSvgDisabled : AppIcons.coinIconSvg} size={16} />
            <TextVariants.TitleSmall
              text={i18n.t('UNIFIED_PLAYTIME_PER_MIN', { coins: Math.round((coinsForLevelOne * percentage) / 100) })}
            />
          </View>
        )}
      </View>
      <View style={[styles.line, styles.words, dim]}>
        {isFinished && <Icon image={check} size={12} color={colors.onSecondarySurface} />}
        <TextVariants.BodyExtraSmall
          text={isFinished ? i18n.t('INSTALLED_ADVANCE_PLUS_CARD_COMPLETED_STATUS') : description}
          numberOfLines={2}
          style={{ textAlign: 'center' }}
        />
      </View>
    </View>
  )
}

/**
 * Tile and panel have fixed sizes, so the text gets only the height that the panel leaves, which
 * is why it is cut to two lines.
 */
const styles = StyleSheet.create({
  tile: {
    width: 120,
    height: 100,
    alignItems: 'center',
    padding: sizes.spacing1,
    borderRadius: sizes.radius2,
    backgroundColor: colors.primarySurface,
  },
  panel: {
    width: 112,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radius1,
    backgroundColor: colors.secondarySurface,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sizes.spacing1 },
  words: { flex: 1 },
  finished: { opacity: 0.4 },
})
