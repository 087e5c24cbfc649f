/*
 * Draws an amount in one line beside a coin icon, with three stars laid over both. The font
 * shrinks with the length of the text so that long amounts still fit; an empty text leaves just
 * the coin and its stars.
 */
import sparkle from '@iconify-icons/ph/sparkle-fill'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { TypeStep } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'

const { colors, fonts, sizes } = appTheme

interface Props {
  /** As large as there is room for it. */
  text: string
  color?: string
  variant?: TypeStep
  /**
   * An upper limit: a long text gets less.
   */
  fontSize?: number
  coinSize?: number
}

/** The picture of a sheet that tells of coins: their number beside a sparkling coin. */
export function WonCoins({
  text,
  color = colors.onPrimarySurface,
  variant = 'displayLargeHighlight',
  fontSize = fonts[variant].fontSize,
  coinSize = 80,
}: Props) {
  const width = Math.min(MOST_WIDTH, useWindowDimensions().width - 2 * sizes.spacing6)
  // What the paddings, the gap and the coin leave for the text. With 170 points and five
  // characters the font is at most 170 / (5 * 0.68) = 50, so a `fontSize` of 60 drops to 50 and
  // one of 40 stays. Font scaling is off, as it would enlarge the text beyond this sum.
  const room = width - coinSize - sizes.spacing2 - 2 * sizes.spacing3
  return (
    <View style={styles.row}>
      {text !== '' && (
        <TextBase
          variant={variant}
          numberOfLines={1}
          allowFontScaling={false}
          style={{ color, fontSize: Math.min(fontSize, room / (text.length * LETTER_WIDTH)) }}
        >
          {text}
        </TextBase>
      )}
      <Icon image={AppIcons.coinIconLargeSvg} size={coinSize} />
      <View aria-hidden style={StyleSheet.absoluteFill}>
        {STARS.map(({ size, ...place }) => (
          <View key={size} style={[styles.star, place]}>
            <Icon image={sparkle} size={size} />
          </View>
        ))}
      </View>
    </View>
  )
}

/** Of the picture of a sheet. */
const MOST_WIDTH = 312
/** Of a digit, in parts of the font's size. */
const LETTER_WIDTH = 0.68

/**
 * `size` is also the React key, so no two stars may share one.
 */
const STARS = [
  { size: 30, top: 8, right: 0 },
  { size: 20, bottom: 12, right: 70 },
  { size: 16, top: 12, left: 0 },
]

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    height: 140,
    paddingHorizontal: sizes.spacing3,
  },
  star: { position: 'absolute' },
})
