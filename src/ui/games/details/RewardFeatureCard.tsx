/*
 * Lays out a card with a header of icon, title and coins, an optional booster banner above it and
 * optional content below. Drawing the frame and logging the show event are left to
 * RewardFeatureBaseCard. Expiry is spread over separate props, so a caller can dim the coins, dim
 * the content and show the tag in different combinations.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { AppIcons, Icon, TextVariants } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'
import { RewardFeatureBaseCard } from './RewardFeatureBaseCard'

interface Props {
  title: string
  coinsAmount: number
  /** At most 24 in size. */
  icon?: ReactNode
  /**
   * Dims the coins to half, and the children too unless dimChildren is false. The title keeps its
   * full strength, and the tag doesn't follow from this flag.
   */
  isExpired?: boolean
  /**
   * Independent of isExpired: a caller that wants both the dim coins and the tag has to set both.
   */
  showExpiredTag?: boolean
  /** Whether the content of an expired card is dim too. */
  dimChildren?: boolean
  /** The banner on top shows only with a text. */
  isAnyBoosterActive?: boolean
  boostText?: string
  boostTextColor?: ColorName
  /** At most 30 in size. */
  boostIcon?: ReactNode
  /**
   * Handed on to the frame; without it the card logs nothing.
   */
  cardShowEvent?: InAppEvent
  children?: ReactNode
}

/** One of the ways in which a game pays, with the coins that it can bring. */
export function RewardFeatureCard({
  title,
  coinsAmount,
  icon,
  isExpired = false,
  showExpiredTag = false,
  dimChildren = true,
  isAnyBoosterActive = false,
  boostText,
  boostTextColor = 'on-primary',
  boostIcon,
  cardShowEvent,
  children,
}: Props) {
  // The double negation turns an empty boostText into false, as a bare string must not end up
  // directly inside a View. Without children the wrapper is left out as well, so the gap of the
  // content adds no empty strip below the header.
  return (
    <RewardFeatureBaseCard cardShowEvent={cardShowEvent}>
      {isAnyBoosterActive && !!boostText && (
        <View style={styles.banner}>
          <View style={styles.boostIcon}>{boostIcon}</View>
          <TextVariants.TitleSmall text={boostText} style={{ color: boostTextColor, textAlign: 'center' }} />
        </View>
      )}
      <View style={styles.content}>
        <View style={styles.header}>
          <View style={styles.icon}>{icon}</View>
          <View style={styles.title}>
            <View style={styles.words}>
              <TextVariants.TitleMedium text={title} style={{ color: 'on-secondary-surface', textAlign: 'left' }} />
            </View>
            {showExpiredTag && (
              <View style={styles.tag}>
                <TextVariants.TitleSmall text={i18n.t('EXPIRED')} style={{ color: 'on-error' }} />
              </View>
            )}
          </View>
          <View style={styles.coins}>
            <Icon image={AppIcons.coinIconSvg} size={18} />
            <TextVariants.TitleMedium
              text={groupDigits(coinsAmount)}
              style={{ color: 'on-primary-surface', opacity: isExpired ? 0.5 : 1 }}
            />
          </View>
        </View>
        {children && <View style={isExpired && dimChildren && styles.dim}>{children}</View>}
      </View>
    </RewardFeatureBaseCard>
  )
}

const { colors, sizes } = appTheme

/**
 * The icon box keeps its 24 by 24 even without an icon, so titles start at the same place on all
 * of these cards. In the title, flexWrap lets the tag move to a second line when the room is
 * short, and flexShrink on the words lets a long title break instead of running under the coins.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    padding: sizes.spacing1,
    borderTopLeftRadius: sizes.radius2,
    borderTopRightRadius: sizes.radius2,
    backgroundColor: colors.secondaryContainer,
  },
  boostIcon: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.primaryContainer,
  },
  content: { gap: sizes.spacing3, padding: sizes.spacing3 },
  header: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: sizes.spacing2 },
  words: { flexShrink: 1 },
  tag: {
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: sizes.spacing2,
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.error70,
  },
  coins: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing1,
    paddingVertical: sizes.spacing1,
    paddingHorizontal: sizes.spacing2,
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.secondaryContainer,
  },
  dim: { opacity: 0.5 },
})
