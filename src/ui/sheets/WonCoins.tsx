import sparkle from '@iconify-icons/ph/sparkle-fill'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { AppIcons, Icon, TextVariants } from '@/ui/kit'
import { groupDigits } from '@/util/numbers'

const { colors, sizes } = appTheme

interface Props {
  coins: number
  /** A colour's name. */
  textColor?: string
  starColor?: string
  iconSize?: number
}

/** The picture of a sheet that tells of coins: their number beside a sparkling coin. */
export const WonCoins = ({
  coins,
  textColor = 'on-primary-surface',
  starColor = colors.onPrimaryContainer,
  iconSize = 50,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.amount}>
      <TextVariants.DisplayLargeHighlight text={`+${groupDigits(coins)}`} style={{ color: textColor }} />
    </View>
    <Icon image={AppIcons.coinIconLargeSvg} size={iconSize} />
    <View style={styles.star}>
      <Icon image={sparkle} size={28} color={starColor} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing2,
    paddingVertical: sizes.spacing8,
  },
  amount: { flexShrink: 1 },
  star: { position: 'absolute', top: sizes.spacing5, right: -sizes.spacing3 },
})
