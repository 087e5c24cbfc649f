/*
 * Draws a number of coins next to a coin, in sizes that differ only in text variant, coin size and
 * gap. `coinAmount` fixes these three and returns the component; colour, strike-through and side
 * are then worked out from the props on each render. `Previous` stands apart: a crossed-out number
 * without a coin.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { groupDigits } from '@/util/numbers'
import { AppIcons } from '../AppIcons'
import { Icon } from '../Icon'
import { TextBase } from '../texts/TextBase'
import { TextVariants } from '../texts/TextVariants'
import type { TextPropsStyle } from '../texts/textStyle'

interface Props {
  coins: number
  state?: 'normal' | 'highlighted' | 'strikethrough' | 'disabled'
  isIconRight?: boolean
  /** Counts where `isIconRight` isn't given. */
  iconLeft?: boolean
  /** For an amount that is neither highlighted nor disabled. */
  textColor?: ColorName
}

/**
 * What a text component must accept to serve as the number.
 */
type Words = (props: { text: string; style: TextPropsStyle }) => ReactNode

const { colors, sizes } = appTheme

/** A number of coins beside the coin. */
function coinAmount(iconSize: number, Amount: Words, gap: number = sizes.spacing1) {
  return ({ coins, state = 'normal', isIconRight, iconLeft = false, textColor = 'on-primary-surface' }: Props) => {
    // Both states share the dim colour and the grey coin; only 'strikethrough' also draws the
    // line. `textColor` has no effect in either.
    const isOff = state === 'strikethrough' || state === 'disabled'
    // Dim, but still to be read on black.
    const color = state === 'highlighted' ? 'primary' : isOff ? 'tertiary-70' : textColor
    // With neither prop the coin comes last; `iconLeft` alone puts it first. `isIconRight={false}`
    // puts it first too, whatever `iconLeft` says, since `??` passes over only null and undefined.
    const isIconLast = isIconRight ?? !iconLeft
    return (
      <View style={[styles.amount, { gap }, !isIconLast && styles.reversed]}>
        <Amount text={groupDigits(coins)} style={{ color, strikeThrough: state === 'strikethrough' }} />
        <Icon image={isOff ? AppIcons.coinIconSvgDisabled : AppIcons.coinIconSvg} size={iconSize} />
      </View>
    )
  }
}

/** What an amount was before it grew. */
function Previous({ coins }: { coins: number }) {
  return (
    <TextBase variant="titleSmall" style={styles.previous}>
      {groupDigits(coins)}
    </TextBase>
  )
}

/**
 * The 0 for `ExtraSmall` is a real gap of none: the default applies only where the argument is
 * left out.
 */
export const CoinAmountVariants = {
  ExtraSmall: coinAmount(12, TextVariants.TitleExtraSmall, 0),
  Small: coinAmount(16, TextVariants.TitleSmall),
  Medium: coinAmount(18, TextVariants.TitleMedium),
  BodyMedium: coinAmount(18, TextVariants.BodyMedium),
  Large: coinAmount(24, TextVariants.TitleLarge),
  Previous,
}

/**
 * May stand below the variants, as the components read it only when they render. In a reversed row
 * 'flex-end' is the side where a normal row starts, so both orders line up there.
 */
const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  previous: {
    color: colors.onSecondarySurface,
    opacity: 0.6,
    textDecorationLine: 'line-through',
    marginEnd: sizes.spacing1,
  },
})
