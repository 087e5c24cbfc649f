import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Mark, TextVariants } from '@/ui/kit'
import { getAppName } from '@/util/brand'

const { colors, sizes } = appTheme

export const Wordmark = () => (
  <View style={styles.wordmark}>
    <Icon image={Mark} size={44} color={colors.primary} />
    <TextVariants.DisplaySmall text={getAppName().toLowerCase()} />
  </View>
)

const styles = StyleSheet.create({
  wordmark: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sizes.spacing2 },
})
