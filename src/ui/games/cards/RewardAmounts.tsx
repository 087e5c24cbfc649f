import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { CoinAmountVariants, TextVariants } from '@/ui/kit'

interface Amount {
  value: number
  /** Without the boost. */
  oldValue?: number
}

interface Props {
  next: Amount
  /** What it takes to earn the next coins. */
  nextDescription: string
  total: Amount
}

/** What the next step in a game pays, and what the whole game can pay. What the game doesn't say isn't shown. */
export const RewardAmounts = ({ next, nextDescription, total }: Props) => (
  <View style={styles.row}>
    {next.value > 0 && <RewardAmountColumn {...next} description={nextDescription} />}
    {next.value > 0 && total.value > 0 && <View style={styles.line} />}
    {total.value > 0 && <RewardAmountColumn {...total} description={i18n.t('APP_ADVANCE_PLUS_COIN_AMOUNT_3')} />}
  </View>
)

const RewardAmountColumn = ({ value, oldValue, description }: Amount & { description: string }) => (
  <View style={styles.column}>
    {oldValue !== undefined && <CoinAmountVariants.Previous coins={oldValue} />}
    <CoinAmountVariants.Large
      coins={value}
      isIconRight={false}
      state={oldValue ? 'highlighted' : 'normal'}
      textColor="on-secondary-surface"
    />
    <TextVariants.BodyExtraSmall text={description} style={{ color: 'on-secondary-surface', textAlign: 'center' }} />
  </View>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  column: { flexShrink: 1, alignItems: 'center' },
  line: {
    width: 1,
    alignSelf: 'stretch',
    marginHorizontal: sizes.spacing2,
    backgroundColor: colors.onSecondarySurface,
    opacity: 0.2,
  },
})
