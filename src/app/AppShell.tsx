import { DarkTheme, NavigationContainer } from '@react-navigation/native'
import { type RefObject, startTransition, useEffect, useState, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { appTheme } from '@/core/theme/appTheme'
import { onBackButton } from '@/platform/backButton'
import { useDependency } from '@/ui/hooks/useDependencies'
import { afterDrawing } from '@/util/afterDrawing'
import { closeTheApp } from '@/util/closeTheApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { AppOverlays } from './AppOverlays'
import { NoNetworkDialog } from './dialogs/NoNetworkDialog'
import { RetargetDialog } from './dialogs/RetargetDialog'
import type { DialogHandle } from './dialogs/WithDialogHOC'
import { AppNavigator } from './navigation/AppNavigator'

interface Props {
  retargetDialogRef: RefObject<DialogHandle | null>
  noNetworkDialog: RefObject<DialogHandle | null>
}

const { colors } = appTheme
const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: colors.primarySurface } }

/** All that the user sees: the pages, and what comes over them from anywhere in the app. */
export function AppShell({ retargetDialogRef, noNetworkDialog }: Props) {
  const language = useSyncExternalStore(i18n.onChange, i18n.getLanguage)
  const [hasFirstPage, setHasFirstPage] = useState(false)
  // Android may end the app's screen and keep its process: whoever opens the app then has only been away.
  const [splashStore] = useDependency('SplashStore')
  const [isReturn] = useState(splashStore?.isInitialized ?? false)
  const showOverlays = () => startTransition(() => setHasFirstPage(true))
  useEffect(() => onBackButton(goBack), [])

  return (
    <View style={{ flex: 1 }}>
      <RetargetDialog ref={retargetDialogRef} />
      <NoNetworkDialog ref={noNetworkDialog} onDismiss={closeTheApp} />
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
    </View>
  )
}

function goBack(): boolean {
  const canGoBack = navigationRef.current?.canGoBack() ?? false
  if (canGoBack) navigationRef.current?.goBack()
  return canGoBack
}
