/*
 * Lays an icon and the general error message side by side in a card that takes the press as a
 * whole. Being a polite live region, it is read out when a screen reader has finished what it is
 * saying.
 */
import arrowClockwise from '@iconify-icons/ph/arrow-clockwise-bold'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from './Icon'
import { Touchable } from './Touchable'
import { TextVariants } from './texts/TextVariants'

/** Says that something couldn't be loaded. A press tries again. */
export const RetryCard = ({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) => (
  <Touchable aria-live="polite" style={[styles.card, style]} onPress={onPress}>
    <Icon image={arrowClockwise} size={24} color={colors.primary} />
    <View style={styles.words}>
      <TextVariants.LabelLarge text={i18n.t('GENERIC_ERROR_MESSAGE')} style={{ textAlign: 'left' }} />
    </View>
  </Touchable>
)

/**
 * May stand below RetryCard, which reads it only when drawn; the styles below read it at once, so
 * it has to come before them.
 */
const { colors, sizes } = appTheme

/**
 * Children don't shrink by default in React Native: `words` must, for a long message to wrap
 * beside the icon.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  words: { flexShrink: 1 },
})
