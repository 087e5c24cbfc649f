/*
 * Draws a date as a heading between two lines. The loading state reaches only the shimmer around
 * the date, so the lines look the same while entries load.
 */
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { CardShimmerView, Divider, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

interface Props {
  /**
   * Shown exactly as given, so the caller has to format the day first.
   */
  date: string
  isLoading: boolean
}

/** Stands above the entries of each day. */
export const DateSeparator = ({ date, isLoading }: Props) => (
  <View style={styles.row}>
    <Divider margin={0} color={colors.onPrimarySurface} style={styles.line} />
    <CardShimmerView isLoading={isLoading} style={styles.placeholder}>
      <View role="heading">
        <TextVariants.BodyMedium text={date} style={{ color: 'on-primary-surface', opacity: 0.5 }} />
      </View>
    </CardShimmerView>
    <Divider margin={0} color={colors.onPrimarySurface} style={styles.line} />
  </View>
)

/**
 * Both lines grow by the same share, which keeps the date in the middle whatever its length.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2, paddingVertical: sizes.spacing3 },
  line: { flex: 1, opacity: 0.5 },
  placeholder: { width: 80, height: 20, borderRadius: sizes.radius1 },
})
