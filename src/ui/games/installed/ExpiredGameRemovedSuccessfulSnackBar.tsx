/*
 * Shows the store's message about a removed game as a bar that the user can close. Visibility and
 * text both live in `installedAppsStore`, so the bar keeps no state of its own.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ClosableSnackbar, TextVariants } from '@/ui/kit'

const { colors, sizes } = appTheme

/** Says that an expired game has left the list. The store puts it away after a while. */
export const ExpiredGameRemovedSuccessfulSnackBar = observer(() => {
  const { installedAppsStore } = useDependencies()
  // Read during the render so that the observer follows them. `hideRemovalSnackbar` is handed on
  // without its store, so it has to work without `this`.
  const { removalSnackbarVisible, removalSnackbarMessage, hideRemovalSnackbar } = installedAppsStore
  if (!removalSnackbarVisible) return null
  return (
    <ClosableSnackbar onClose={hideRemovalSnackbar} color={colors.onSecondarySurface} style={styles.box}>
      <TextVariants.TitleSmall text={removalSnackbarMessage} numberOfLines={2} style={{ textAlign: 'left' }} />
    </ClosableSnackbar>
  )
})

const styles = StyleSheet.create({
  box: { marginBottom: sizes.spacing2, backgroundColor: colors.secondaryContainer },
})
