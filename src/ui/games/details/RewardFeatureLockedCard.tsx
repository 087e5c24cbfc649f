/*
 * Puts a title and a line of description over blurred content, so that the user gets a hint of
 * what is locked. The blurred layer is in the flow and gives the card its height, while the texts
 * lie on top of it and fill the same area. The frame and the logging of the show event come from
 * RewardFeatureBaseCard.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { Blurred } from '@/platform/components/Blurred'
import { TextVariants } from '@/ui/kit'
import { withOpacity } from '@/util/colors'
import { groupDigits } from '@/util/numbers'
import { RewardFeatureBaseCard } from './RewardFeatureBaseCard'

interface Props {
  title: string
  icon?: ReactNode
  descriptionBefore?: string
  /** The coins unless it is given. */
  descriptionHighlight?: string
  descriptionAfter?: string
  /**
   * Seen only inside the description, and only when descriptionHighlight is missing. On its own it
   * doesn't make the description appear.
   */
  coinsAmount: number
  highlightColor?: ColorName
  /** What the user could have here; only a hint of it can be seen. */
  lockedContent?: ReactNode
  cardShowEvent?: InAppEvent
}

/** A way to earn that isn't open yet, and what opens it. */
export function RewardFeatureLockedCard({
  title,
  icon,
  descriptionBefore,
  descriptionHighlight,
  descriptionAfter,
  coinsAmount,
  highlightColor = 'on-secondary-surface',
  lockedContent,
  cardShowEvent,
}: Props) {
  const highlightStyle = { color: highlightColor }
  // Tests for undefined, so an empty string counts as given. With only descriptionBefore set and
  // 1200 coins, the line is that text followed by the grouped amount. With none of the three, the
  // title stands alone.
  const hasDescription = [descriptionBefore, descriptionHighlight, descriptionAfter].some(part => part !== undefined)
  return (
    <RewardFeatureBaseCard cardShowEvent={cardShowEvent}>
      <Blurred aria-hidden intensity={70} glassStyle={styles.glass} style={styles.lockedContent}>
        {lockedContent}
      </Blurred>
      <View style={styles.texts}>
        <View style={styles.title}>
          {icon && <View style={styles.icon}>{icon}</View>}
          <TextVariants.TitleMedium text={title} style={highlightStyle} />
        </View>
        {hasDescription && (
          <TextVariants.LabelLarge
            textBefore={descriptionBefore}
            text={descriptionHighlight ?? groupDigits(coinsAmount)}
            textAfter={descriptionAfter}
            style={{ color: 'on-secondary-surface', textAlign: 'center' }}
            highlightStyle={highlightStyle}
          />
        )}
      </View>
    </RewardFeatureBaseCard>
  )
}

const { colors, sizes } = appTheme

/**
 * The texts are positioned absolutely and add no height: without the minHeight of 140, a card with
 * little or no locked content would collapse behind them.
 */
const styles = StyleSheet.create({
  lockedContent: { minHeight: 140 },
  glass: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: sizes.radius3,
    backgroundColor: withOpacity(colors.secondarySurface, 0.7),
  },
  texts: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing4,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
})
