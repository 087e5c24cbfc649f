/*
 * Starts the splash store and leaves for the first real page once it is initialized. Until then
 * the ground stays empty for a short while and then shows an animation, or a spinner where no
 * address for one is found. The end of the initialization sets off two things: the configs are
 * loaded after a drawing, and the navigation is reset to the page that the user's terms and
 * profile call for.
 */
import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { appTheme } from '@/core/theme/appTheme'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { useDeepLinkReaction } from '@/ui/hooks/useDeepLinkReaction'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { Spinner } from '@/ui/kit'
import { afterDrawing } from '@/util/afterDrawing'
import { getAnimationUrl } from '@/util/getAnimationUrl'
import { ROUTES } from '@/util/navigation/routes'
import { paintStatusBar } from '../components/paintStatusBar'
import { useIsAgeAndGenderDue } from './useIsAgeAndGenderDue'

/** In milliseconds. A start that is over by then does without the animation, whose player would only prolong it. */
const SHORT_START = 300

/** Shows while the app starts, and then decides where the user goes on. */
export const SplashScreen = observer(() => {
  const navigation = useNavigation()
  const [splashStore] = useDependency('SplashStore')
  const [configStore] = useDependency('VXConfigStore')
  // As long as the store isn't there both count as false, so nothing navigates too early.
  const { isInitialized = false, isTosAccepted = false } = splashStore ?? {}
  const isAgeAndGenderDue = useIsAgeAndGenderDue()
  useScreenLogging(QVEvents.SPLASH_SCREEN_SHOW, isInitialized)
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    // The third argument is handed to setIsLong, so the timer calls setIsLong(true). Leaving the
    // page earlier clears it.
    const timer = setTimeout(setIsLong, SHORT_START, true)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    splashStore?.init()
  }, [splashStore])
  useDeepLinkReaction()
  useEffect(() => {
    if (isInitialized) afterDrawing().then(() => configStore?.loadConfigs())
  }, [isInitialized, configStore])
  useEffect(() => {
    if (!isInitialized) return
    // Terms that aren't accepted come first: such a user gets the welcome page even if age and
    // gender are due as well. The reset replaces the history, so going back doesn't lead to the
    // splash.
    const known = isAgeAndGenderDue ? ROUTES.AGE_AND_GENDER : ROUTES.MAIN
    navigation.reset({ routes: [{ name: isTosAccepted ? known : ROUTES.WELCOME }] })
  }, [isInitialized, isTosAccepted, isAgeAndGenderDue, navigation])

  return <SplashGround>{isLong && <StartAnimation />}</SplashGround>
})

/** Stays for the next page where that is still loading. */
export function SplashGround({ children }: { children?: ReactNode }) {
  // A layout effect runs before the browser paints, so the bar changes together with the ground
  // and not a frame later. The cleanup calls paintStatusBar again without the flag when the ground
  // goes.
  useLayoutEffect(() => {
    paintStatusBar(true)
    return () => paintStatusBar()
  }, [])
  return <View style={styles.screen}>{children}</View>
}

function StartAnimation() {
  const address = getAnimationUrl('fv_splash')
  if (!address) return <Spinner size={48} color={colors.primary} />
  return <RemoteAnimation address={address} isLooping={false} style={styles.animation} />
}

const { colors } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.secondary },
  animation: { width: 230, height: 145 },
})
