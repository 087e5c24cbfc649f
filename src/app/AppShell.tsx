import { DarkTheme, NavigationContainer } from '@react-navigation/native'
import { startTransition, useEffect, useState, useSyncExternalStore } from 'react'
import { i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { appTheme } from '@/core/theme/appTheme'
import { onBackButton } from '@/platform/backButton'
import { useDependency } from '@/ui/hooks/useDependencies'
import { afterDrawing } from '@/util/afterDrawing'
import { navigationRef } from '@/util/navigation/navigationRef'
import { AppOverlays } from './AppOverlays'
import { AppNavigator } from './navigation/AppNavigator'

const { colors } = appTheme
const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: colors.primarySurface } }

/** All that the user sees: the pages, and what comes over them from anywhere in the app. */
export function AppShell() {
  const language = useSyncExternalStore(i18n.onChange, i18n.getLanguage)
  const [hasFirstPage, setHasFirstPage] = useState(false)
  // Android may end the app's screen and keep its process: whoever opens the app then has only been away.
  const [splashStore] = useDependency('SplashStore')
  const [isReturn] = useState(splashStore?.isInitialized ?? false)
  const showOverlays = () => startTransition(() => setHasFirstPage(true))
  useEffect(() => onBackButton(goBack), [])

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      // The first change is the end of the splash. Its page comes before all that may come over it.
      onStateChange={hasFirstPage ? undefined : () => afterDrawing().then(showOverlays)}
      onUnhandledAction={({ type, payload }) => getLogger().debug(`No page takes ${type}`, { payload })}
    >
      {/* Pages that are open draw themselves anew in a new language; the container keeps where the user is. */}
      <AppNavigator key={language} />
      {hasFirstPage && <AppOverlays isReturn={isReturn} />}
    </NavigationContainer>
  )
}

function goBack(): boolean {
  const canGoBack = navigationRef.current?.canGoBack() ?? false
  if (canGoBack) navigationRef.current?.goBack()
  return canGoBack
}
