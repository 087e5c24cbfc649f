/*
 * Sets a text beside a countdown whose goal comes from useMidnight. The text takes the free width,
 * so the timer stays at the end of the row.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import type { ColorName } from '@/core/theme/getThemeColor'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { CountdownTimer, TextVariants } from '@/ui/kit'

interface Props {
  text: string
  color?: ColorName
}

/** What to do today, and the time until midnight. */
export const TimeLeftToday = ({ text, color }: Props) => (
  <View style={styles.row}>
    <View style={styles.words}>
      <TextVariants.BodySmall text={text} style={{ color }} />
    </View>
    <CountdownTimer goal={useMidnight()} textComponent={TextVariants.LabelLarge} separator=":" />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: appTheme.sizes.spacing2 },
  words: { flex: 1 },
})
