/*
 * Draws the brand's logo as a row: the mark, then the app's name in lower case.
 */
import { StyleSheet, View } from 'react-native'
import { AppTypography } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Mark } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { getAppName } from '@/util/brand'

const { colors, sizes } = appTheme

/**
 * The mark has a fixed size of 44, so the name ignores the phone's font scaling to stay in
 * proportion.
 */
export const Wordmark = () => (
  <View style={styles.wordmark}>
    <Icon image={Mark} size={44} color={colors.primary} />
    <TextBase variant="displaySmall" allowFontScaling={false} style={styles.name}>
      {getAppName().toLowerCase()}
    </TextBase>
  </View>
)

/**
 * fontWeight must follow the spread, or the typography's own value would win.
 */
const styles = StyleSheet.create({
  wordmark: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: sizes.spacing2 },
  // A logo looks the same in every language. The weight is in the font already.
  name: { ...AppTypography.displaySmall, fontWeight: 'normal' },
})
