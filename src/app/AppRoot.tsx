import { NavigationContainer } from '@react-navigation/native'
import { container } from '@/core/container'
import { getLocale, i18n } from '@/core/i18n/i18n'
import { useAppState } from '@/ui/hooks/useAppState'
import { useAppFonts } from '@/ui/kit/useAppFonts'
import { navigationRef } from '@/util/navigation/navigationRef'
import { AppProviders } from './AppProviders'
import { BottomSheetHandler } from './BottomSheetHandler'
import { registerDependencies, registerFlyValue } from './registerDependencies'
import { StartScreen } from './StartScreen'

/** The name by which the Android shell starts the app. */
export const APP_NAME = 'fernplayProduction'

registerDependencies()
registerFlyValue()

export function AppRoot() {
  return (
    useAppFonts() && (
      <AppProviders>
        <App />
      </AppProviders>
    )
  )
}

function App() {
  // The user may have been in the phone's settings.
  useAppState({ onForeground: () => i18n.changeLanguage(getLocale()) })
  return (
    <NavigationContainer ref={navigationRef}>
      <BottomSheetHandler />
      <StartScreen splash={container.resolve('SplashStore')} />
    </NavigationContainer>
  )
}
