/*
 * Shows a number of coins beside an icon and its worth in money below, in a column that is centred
 * or aligned to the end. `Money` draws the lower row and can be used alone; for an empty text it
 * renders nothing, so that no icon is left without an amount.
 */
import money from '@iconify-icons/ph/money-wavy-fill'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon, TextVariants } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'

interface Props {
  coins: number
  /** What they are worth. Empty where nobody knows. */
  currencyText: string
  isLarge?: boolean
  isRight?: boolean
}

/** A number of coins, and below it the same in money. */
export function CoinsWithMoney({ coins, currencyText, isLarge = false, isRight = false }: Props) {
  const Amount = isLarge ? TextVariants.TitleLarge : TextVariants.TitleMedium
  return (
    <View style={[styles.column, isRight && styles.right]}>
      <View style={styles.row}>
        <Icon image={AppIcons.coinIconSvg} size={isLarge ? 24 : 18} />
        <Amount text={groupDigits(coins)} />
      </View>
      <Money text={currencyText} />
    </View>
  )
}

export function Money({ text }: { text: string }) {
  if (!text) return null
  return (
    <View style={styles.row}>
      <Icon image={money} size={16} color={colors.customGreen} />
      <TextVariants.TitleSmall text={text} />
    </View>
  )
}

/**
 * Has to stand before `styles`, which reads `sizes` while the module loads. `Money` reads `colors`
 * only when it renders, so it may come earlier.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 2 },
  right: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing1 },
})
