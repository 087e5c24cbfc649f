import arrowClockwise from '@iconify-icons/ph/arrow-clockwise-bold'
import { StyleSheet } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, TextVariants, Touchable } from '@/ui/kit'

/** Stands where the rewards would, so that nobody is left before an empty page. A press asks for them again. */
export const FailedRewards = ({ onRetry }: { onRetry: () => void }) => (
  <Touchable style={styles.card} onPress={onRetry}>
    <Icon image={arrowClockwise} size={32} color={colors.primary} />
    <TextVariants.TitleMedium text={i18n.t('GENERIC_ERROR_MESSAGE')} />
  </Touchable>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing6,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
})
