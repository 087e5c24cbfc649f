/*
 * Draws a card that asks for usage access and, when its button is pressed, has the offerwall store
 * open the settings. Both stores are read as optional: if one is undefined, the card still renders
 * and the call that needs it is skipped. Layout of the card triggers its own log entry, while the
 * button receives separate events for being shown and clicked.
 */
import info from '@iconify-icons/ph/info-fill'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { ButtonVariants } from '@/ui/kit'
import { PromptRow } from './PromptRow'

/** Leads a user who hasn't granted usage access to the phone's settings. */
export function UsagePermissionCard() {
  const [offerwallStore] = useDependency('OfferwallStore')
  const [loggingStore] = useDependency('LoggingStore')
  // The log entry hangs on the outer View, which has to keep this handler as its onLayout;
  // rendering alone logs nothing.
  const onLayout = useOnLayout(() => loggingStore?.logInAppEvent(QVEvents.USAGE_REQUEST_REMINDER_CARD_SHOW))
  return (
    <View style={styles.card} onLayout={onLayout}>
      <PromptRow
        picture={info}
        pictureSize={30}
        title={i18n.t('VANTREL_PERMISSION_NEEDED')}
        text={i18n.t('VANTREL_PERMISSION_NEEDED_DESC')}
        wordsWidth="65%"
        button={
          <ButtonVariants.FilledPrimaryButtonWithShadow
            text={i18n.t('VANTREL_GRANT')}
            hitSlop={8}
            showEvent={QVEvents.USAGE_REQUEST_REMINDER_CONFIRM_BUTTON_SHOW}
            clickEvent={QVEvents.USAGE_REQUEST_REMINDER_CONFIRM_BUTTON_CLICK}
            onPress={() => offerwallStore?.openUsagePermissionSettings()}
          />
        }
      />
    </View>
  )
}

/**
 * Evaluated when the module loads, after the function above is defined but before it can render.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: { padding: sizes.spacing3, borderRadius: sizes.radius3, backgroundColor: colors.tertiarySurface },
})
