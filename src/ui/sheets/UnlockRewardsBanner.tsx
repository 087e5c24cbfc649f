/*
 * Shows a card with an open lock, two texts and a button that starts the request for the usage
 * permission. The card logs its showing from an effect, the button from its layout. A press runs
 * `ask`, which logs the click, resets the stored mark for the permission and only then has
 * `usageStore` open the sheet, handing it the texts and the events to log.
 */
import lockOpen from '@iconify-icons/ph/lock-key-open-fill'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useOnLayout } from '@/ui/hooks/useOnLayout'
import { Icon, TextVariants, Touchable } from '@/ui/kit'
import { getAppName, isBrackwick, isDunnock, isSorrelby } from '@/util/brand'
import { getAppCurrency } from '@/util/currency'

const { colors, sizes } = appTheme

/** Asks a user for the usage permission, without which no playtime is rewarded. */
export function UnlockRewardsBanner() {
  const { localStorageStore, loggingStore, usageStore } = useDependencies()
  useEffect(() => loggingStore.logInAppEvent(QVEvents.USAGE_REQUEST_REMINDER_CARD_SHOW), [loggingStore])

  // `Touchable` is given no show or click event here, unlike the buttons of `ButtonVariants`, so
  // both are logged by hand.
  const onLayout = useOnLayout(() => loggingStore.logInAppEvent(QVEvents.USAGE_REQUEST_REMINDER_CONFIRM_BUTTON_SHOW))

  const ask = async () => {
    // Logged before the first wait, so a press counts even if the storage write fails.
    loggingStore.logInAppEvent(QVEvents.USAGE_REQUEST_REMINDER_CONFIRM_BUTTON_CLICK)
    // So the permission counts as new once it is given.
    await localStorageStore.setLocalStorageValue(AsyncStorageKeys.USAGE_PERMISSION_GIVEN, false)
    // Opens only once the write has finished, so the reset can't come after an answer given in the
    // sheet. Currency and app name are read at the press, not when the card was drawn.
    usageStore.openUsagePermissionBottomSheet({
      headline: i18n.t('USAGE_PERMISSION_BS_TITLE'),
      description: i18n.t('USAGE_PERMISSION_BS_DESC', { currency: getAppCurrency(), appName: getAppName() }),
      bottomSheetShowEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_DIALOG_SHOW,
      positiveButtonShowEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_CONFIRM_BUTTON_SHOW,
      positiveButtonClickEvent: QVEvents.USAGE_REQUEST_REMINDER_DISCLAIMER_CONFIRM_BUTTON_CLICK,
      negativeButtonShowEvent: QVEvents.USAGE_REQUEST_REJECT_BUTTON_SHOW,
      negativeButtonClickEvent: QVEvents.USAGE_REQUEST_REJECT_BUTTON_CLICK,
    })
  }

  return (
    <View style={styles.card}>
      <Icon image={lockOpen} size={32} color={colors.primary} />
      <View style={styles.texts}>
        <TextVariants.TitleMedium text={i18n.t('USAGE_PERMISSION_BANNER_TITLE')} style={{ textAlign: 'left' }} />
        <TextVariants.BodySmall text={i18n.t('USAGE_PERMISSION_BANNER_DESC')} />
      </View>
      <Touchable style={styles.button} onPress={ask} onLayout={onLayout}>
        <TextVariants.LabelLarge text={i18n.t('USAGE_PERMISSION_BANNER_BUTTON')} style={{ color: 'on-primary' }} />
      </Touchable>
    </View>
  )
}

/**
 * The brand flags are read once, when the module loads. `texts` takes the width that icon and
 * button leave over.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    margin: sizes.spacing4,
    padding: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: isBrackwick || isSorrelby || isDunnock ? colors.onSecondary : colors.secondarySurface,
  },
  texts: { flex: 1 },
  button: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: sizes.spacing4,
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.primary,
  },
})
