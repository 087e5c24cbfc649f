/*
 * Shows a notice one second after its screen gets focus, if the usage store still asks for it, and
 * hides it three seconds later. The store's flag changes at that last step, so a visit that ends
 * during the delay leaves it as it was.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { Snackbar, TextVariants } from '@/ui/kit'

const DELAY_MS = 1000
const DURATION_MS = 3000

/** Tells a user who is here for the first time what the list is for. Who leaves before it shows gets it next time. */
export function FirstVisitSnackbar() {
  const [usageStore] = useDependency('VXUsageStore')
  const [isVisible, setIsVisible] = useState(false)

  // Without useCallback the effect would run again at each render and start the delay anew.
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        // Read when the delay is over, not when it starts, so a flag changed in between counts.
        if (!usageStore?.shouldShowFirstTimeSnackbar) return
        setIsVisible(true)
        setTimeout(() => {
          setIsVisible(false)
          usageStore.markFirstTimeSnackbarShown()
        }, DURATION_MS)
      }, DELAY_MS)
      // Clears the delay alone. A notice that is already up still hides and gets marked after the
      // user leaves.
      return () => clearTimeout(timer)
    }, [usageStore]),
  )

  if (!isVisible) return null
  return (
    <Snackbar style={styles.box}>
      <TextVariants.BodyMedium text={i18n.t('VANTREL_DASHBOARD_SNACKBAR')} style={{ color: 'on-primary' }} />
    </Snackbar>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  box: { paddingHorizontal: sizes.spacing4, borderRadius: sizes.radius3, backgroundColor: colors.hint },
})
