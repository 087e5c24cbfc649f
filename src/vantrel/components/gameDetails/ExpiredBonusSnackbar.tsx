import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { ClosableSnackbar, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

/** The bonus of a task is over, its usual reward isn't. Leaves the button below it free. */
export function ExpiredBonusSnackbar({ onClose }: { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <ClosableSnackbar
      onClose={onClose}
      color={colors.onPrimary}
      style={{ marginBottom: bottom + 2 * sizes.spacing10, backgroundColor: colors.hint }}
    >
      <TextVariants.BodyMedium text={i18n.t('BONUS_TASK_EXPIRED_MESSAGE')} style={{ color: 'on-primary' }} />
    </ClosableSnackbar>
  )
}
