import x from '@iconify-icons/ph/x-bold'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Snackbar, TextVariants, Touchable } from '@/ui/kit'

/** The bonus of a task is over, its usual reward isn't. Leaves the button below it free. */
export function ExpiredBonusSnackbar({ onClose }: { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <Snackbar style={[styles.box, { marginBottom: bottom + 2 * sizes.spacing10 }]}>
      <View style={styles.row}>
        <View style={styles.words}>
          <TextVariants.BodyMedium text={i18n.t('BONUS_TASK_EXPIRED_MESSAGE')} style={{ color: 'on-primary' }} />
        </View>
        <Touchable aria-label={i18n.t('GENERAL_DIALOG_CANCEL')} hitSlop={12} onPress={onClose}>
          <Icon image={x} size={24} color={colors.onPrimary} />
        </Touchable>
      </View>
    </Snackbar>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  box: { paddingHorizontal: sizes.spacing4, borderRadius: sizes.radius3, backgroundColor: colors.hint },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing3 },
  words: { flex: 1 },
})
