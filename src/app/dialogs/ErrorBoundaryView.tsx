/*
 * Draws a full page with a warning, a general message, a button that closes the app and the user's
 * id. The page does not wait for the id: it is read from local storage after the first drawing and
 * filled in when it arrives. While the page is mounted, the phone's back button goes to
 * handleBackButtonClick.
 */
import warning from '@iconify-icons/ph/warning-circle-fill'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { AsyncStorageKeys } from '@/core/storageKeys'
import { appTheme } from '@/core/theme/appTheme'
import { onBackButton } from '@/platform/backButton'
import { useDependency } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, TextVariants } from '@/ui/kit'
import { closeTheApp } from '@/util/closeTheApp'
import { handleBackButtonClick } from '@/util/navigation/handleBackButtonClick'
import { toCapitals } from '@/util/texts'

/** Takes the place of an app that could not be drawn. The user can tell the support the id at its bottom. */
export function ErrorBoundaryView() {
  const [localStorageStore] = useDependency('LocalStorageStore')
  // Stays empty while the read is running, while there is no store and after a read that failed.
  // The failure is swallowed, so the page that reports an error raises none of its own over a
  // missing id.
  const [userId, setUserId] = useState('')
  const { bottom } = useSafeAreaInsets()

  // The arrow hands the result of onBackButton to React as the cleanup of the effect, so braces
  // around the call would lose it.
  useEffect(() => onBackButton(handleBackButtonClick), [])
  // Depends on the store because it may be undefined at first. The optional call then does
  // nothing, and the effect runs again once the store is there.
  useEffect(() => {
    localStorageStore?.getLocalStorageDataValue(AsyncStorageKeys.USER_ID, '').then(setUserId, () => {})
  }, [localStorageStore])

  return (
    <View style={styles.page}>
      <Icon image={warning} size={128} color={colors.error} />
      <TextVariants.BodyLarge text={i18n.t('GENERIC_ERROR_MESSAGE')} style={{ textAlign: 'center' }} />
      <View>
        <ButtonVariants.OutlinedButton
          text={toCapitals(i18n.t('GENERAL_DIALOG_OK'))}
          showEvent={QVEvents.NO_OP}
          clickEvent={QVEvents.NO_OP}
          onPress={closeTheApp}
        />
      </View>
      <View style={[styles.userId, { bottom: sizes.spacing3 + bottom }]}>
        <TextVariants.BodySmall text={userId} />
      </View>
    </View>
  )
}

/**
 * The component above can use these because it runs only after the whole module has been
 * evaluated. The styles below read them at once, so this line has to stay before them.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: sizes.spacing5,
    padding: sizes.spacing6,
    backgroundColor: colors.tertiarySurface,
  },
  userId: { position: 'absolute' },
})
