/*
 * Builds the app's named buttons from one factory. `variant` ties a kind of `ButtonBase` to
 * default colours and a partial set of props and returns a component; what the caller passes is
 * laid over these defaults. The only logic besides is the label's colour, because `ButtonBase`
 * lets the colour in `textStyle` hold even while the button is disabled.
 */
import { AppTypography } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { ButtonBase, type ButtonKind, type ButtonProps } from './ButtonBase'

const { colors, sizes } = appTheme

interface VariantProps extends ButtonProps {
  /** In place of the button's own colour. */
  color?: string
  /**
   * In place of the variant's label colour. A `textStyle` from the caller replaces the one built
   * here, and this colour with it.
   */
  textColor?: string
}

/** A button in fixed colours; what a caller gives in place of them wins. */
function variant(kind: ButtonKind, buttonColor?: string, labelColor?: string, look: Partial<ButtonProps> = {}) {
  return ({ color = buttonColor, textColor = labelColor, ...props }: VariantProps) => {
    // Merged in the order used for rendering, so a `disabledColor` counts whether the variant or
    // the caller gives it.
    const { disabled, disabledColor } = { ...look, ...props }
    // On the usual grey the variant's own label colour would stay, so a disabled `FilledButton`
    // gets `tertiary90`. `FilledPrimaryContainerButton` brings a `disabledColor` and keeps its
    // label.
    const isGrey = kind.startsWith('filled') && disabled && !disabledColor
    const label = isGrey ? colors.tertiary90 : textColor
    // The order decides who wins: first the variant's look, then the caller. `style` is replaced
    // as a whole, not merged: a caller's `{ height: 40 }` also drops the variant's paddings. Where
    // `label` is undefined, `ButtonBase` picks the colour, including the one for disabled.
    return (
      <ButtonBase
        variant={kind}
        buttonColor={color}
        {...look}
        textStyle={[look.textStyle, label !== undefined && { color: label }]}
        {...props}
      />
    )
  }
}

/**
 * Only these two come from `labelMedium`; the rest of the type stays that of the button's
 * `textVariant`.
 */
const { lineHeight, letterSpacing } = AppTypography.labelMedium

/**
 * Made once, when the module loads: a component made during a render would be a new type each time
 * and lose its state. Low buttons widen their touch area with `hitSlop`: a height of 34 with 8 on
 * either side reacts over 50.
 */
export const ButtonVariants = {
  /** The one main action of a screen. */
  FilledButton: variant('filled', colors.primary, colors.onPrimary),
  FilledSecondaryButton: variant('filled', colors.primary, colors.onPrimary, {
    style: { height: 34, paddingHorizontal: sizes.spacing3 },
    textStyle: { lineHeight, letterSpacing },
    isFlat: true,
    hitSlop: 8,
  }),
  FilledErrorButton: variant('filled', colors.error, colors.onError),
  FilledButtonWithImage: variant('filled-with-image', undefined, colors.onPrimary),
  FilledYellowButton: variant('filled', colors.customYellow, colors.onCustomYellow),
  /** A small main action inside a card. */
  FilledPrimaryButtonWithShadow: variant('filled', colors.primary, colors.onPrimary, {
    style: { height: 32, borderRadius: sizes.radius8, paddingHorizontal: sizes.spacing4 },
    isFlat: true,
    hitSlop: 8,
  }),
  FilledGreenButton: variant('filled', colors.customGreen, colors.onCustomGreen),
  FilledBronzeButton: variant('filled', colors.bronze, colors.onPrimary),
  FilledSecondaryContainerButton: variant('filled', colors.secondaryContainer, colors.onSecondaryContainer),
  /** The black action inside a coloured bar. */
  FilledPrimaryContainerButton: variant('filled', colors.primaryContainer, colors.onPrimaryContainer, {
    disabledColor: colors.secondaryContainer,
    isFlat: true,
    hitSlop: 4,
  }),
  FilledOpacityButton: variant('filled', undefined, undefined, { style: { opacity: 0.5 } }),
  OutlinedButton: variant('outline'),
  OutlinedButtonPrimaryTextColor: variant('outline', undefined, colors.primary),
  OutlinedButtonWithImage: variant('outline-with-image'),
  OutlinedButtonWithIcon: variant('outline-with-image'),
  TextButton: variant('text'),
  NarrowTextButton: variant('text', undefined, undefined, {
    style: { height: 'auto', paddingHorizontal: 0, paddingVertical: sizes.spacing1 },
    hitSlop: 12,
  }),
  UnderlinedTextButton: variant('text', undefined, colors.onPrimary, {
    textVariant: 'bodyMedium',
    textStyle: { textDecorationLine: 'underline' },
  }),
  BlackTextButton: variant('text', undefined, 'black'),
  IconButton: variant('icon'),
  IconButtonOnPrimary: variant('icon', colors.onPrimary),
  FabButton: variant('fab', undefined, undefined, { textVariant: 'labelMedium' }),
}
