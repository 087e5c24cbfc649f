/*
 * Draws a bar of coins in layers: the progress, a striped part above it, the labels with the claim
 * button, and at times a cover that takes all presses. Callers hand over finished texts and
 * percentages; nothing is calculated from the coins here. The order of the layers in the markup
 * decides what lies on top, so the cover has to come last. While it is there, the labels and their
 * button are hidden, and the cover takes over the button's role and name.
 */
import infinity from '@iconify-icons/ph/infinity-bold'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'
import { AppIcons, ButtonVariants, Icon, Spinner, TextVariants } from '@/ui/kit'
import { hidden } from '@/ui/kit/hidden'
import { withOpacity } from '@/util/colors'
import { GradientSteps } from './GradientSteps'

const { colors, sizes } = appTheme

/** What a bar shows that has no end. */
export const ENDLESS = '∞'

/**
 * The part of the props that concerns claiming, kept apart from the looks so that other bars can
 * ask for the same.
 */
export interface ClaimProps {
  /** Which ones pay these coins: a screen reader tells the buttons apart by it. */
  games: string
  /**
   * Concerns the button inside the bar; the cover appears regardless of it.
   */
  showClaimButton: boolean
  /**
   * Called by the button only. A press on the cover goes to onPressDisableView instead.
   */
  onClaim: () => void
  /**
   * Dims the whole bar to half its opacity.
   */
  isDisabled?: boolean
  /** Covers the bar, so that only this can be pressed. */
  showDisableView?: boolean
  /**
   * If it is left out, the cover still keeps presses from the button but does nothing with them.
   */
  onPressDisableView?: () => void
}

interface Props extends ClaimProps {
  /**
   * Both values are drawn as they come, so the caller formats them. ENDLESS is the exception and
   * becomes an icon.
   */
  minValue: string
  maxValue: string
  /**
   * From 0 to 100; more is drawn as a full bar. At 0 the dark edge is left out, or a line would
   * stand at the start of an empty bar.
   */
  progressPercentage: number
  /** Of the striped part, which lies over the progress. */
  inactivePercentage?: number
  /**
   * Puts a spinner in the place of maxValue and disables the button; minValue stays readable.
   */
  isLoading?: boolean
  /**
   * Also the first colour of the stripes, so that the bar seems to show through between them.
   */
  backgroundColor?: string
  progressColor?: string
  /**
   * Both events go to the button, so a press on the cover reports neither.
   */
  buttonShowEvent: InAppEvent
  buttonClickEvent: InAppEvent
}

/** A bar of coins with the button that claims them. */
export function ProgressBarComponent({
  minValue,
  maxValue,
  progressPercentage,
  inactivePercentage = 0,
  games,
  showClaimButton,
  onClaim,
  isDisabled = false,
  isLoading = false,
  backgroundColor = colors.customBlue,
  progressColor = colors.secondary,
  buttonShowEvent,
  buttonClickEvent,
  showDisableView = false,
  onPressDisableView,
}: Props) {
  // Shared by the button and the cover, so a screen reader finds the same name, such as "Claim,
  // Your Games", whichever of the two is there.
  const claimLabel = `${i18n.t('DEPOSIT_CLAIM')}, ${games}`
  return (
    <View style={[styles.bar, { backgroundColor }, isDisabled && styles.disabled]}>
      <Part percentage={progressPercentage} style={{ backgroundColor: progressColor }}>
        {progressPercentage > 0 && <View style={styles.edge} />}
      </Part>
      {inactivePercentage > 0 && (
        <Part percentage={inactivePercentage}>
          <GradientSteps
            angle={-60}
            colors={[backgroundColor, withOpacity(colors.secondary, 0.7)]}
            pixelWidths={[2, 3]}
          />
        </Part>
      )}
      <View style={styles.labels} {...hidden(showDisableView)}>
        <Coins text={minValue} />
        <View style={styles.end}>
          {isLoading ? <Spinner size={22} color={colors.onSecondary} /> : <Coins text={maxValue} />}
          {showClaimButton && (
            <ButtonVariants.FilledPrimaryContainerButton
              text={i18n.t('DEPOSIT_CLAIM')}
              aria-label={claimLabel}
              style={styles.button}
              disabled={isLoading}
              showEvent={buttonShowEvent}
              clickEvent={buttonClickEvent}
              onPress={onClaim}
            />
          )}
        </View>
      </View>
      {showDisableView && (
        <Pressable
          role="button"
          aria-label={claimLabel}
          onPress={onPressDisableView}
          style={[StyleSheet.absoluteFill, styles.cover]}
        />
      )}
    </View>
  )
}

/**
 * A percentage of 130 gives a width of 100%. The width comes after the style passed in, so that
 * style can't override it. With reduced motion the transition is left out and the new width
 * appears at once.
 */
function Part({ percentage, style, children }: { percentage: number; style?: object; children?: ReactNode }) {
  const isStill = useReducedMotion()
  return (
    <MovingView style={[styles.part, !isStill && GROWING, style, { width: `${Math.min(percentage, 100)}%` }]}>
      {children}
    </MovingView>
  )
}

/**
 * Compares the text with ENDLESS itself, so callers have to pass that constant to get the icon.
 */
function Coins({ text }: { text: string }) {
  return (
    <View style={styles.coins}>
      <Icon image={AppIcons.coinIconSvg} size={20} />
      {text === ENDLESS ? (
        <Icon image={infinity} size={20} color={colors.onSecondary} />
      ) : (
        <TextVariants.TitleMedium text={text} style={{ color: 'on-secondary', textAlign: 'left' }} />
      )}
    </View>
  )
}

/**
 * Only the width is animated; a change of colour shows at once.
 */
const GROWING = {
  transitionProperty: 'width',
  transitionDuration: 400,
  transitionTimingFunction: 'ease-out',
} as const

/**
 * The parts have square corners, and the bar's hidden overflow is what rounds them. A button 40
 * high in a bar of 48 leaves 4 above and below.
 */
const styles = StyleSheet.create({
  bar: { height: 48, borderRadius: sizes.radius6, overflow: 'hidden' },
  disabled: { opacity: 0.5 },
  part: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  edge: { position: 'absolute', right: 0, top: 0, bottom: 0, width: 2, backgroundColor: withOpacity('#000000', 0.65) },
  labels: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: sizes.spacing3,
    paddingStart: 14,
    paddingEnd: sizes.spacing1,
  },
  end: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  coins: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
  button: { height: 40, paddingHorizontal: sizes.spacing5 },
  cover: { backgroundColor: withOpacity(colors.dimSurface, 0.6) },
})
