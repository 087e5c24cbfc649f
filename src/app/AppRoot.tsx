import { container } from '@/core/container'
import { getLocale, i18n } from '@/core/i18n/i18n'
import { AppStateProvider, useAppState } from '@/ui/hooks/useAppState'
import { useAppFonts } from '@/ui/kit/useAppFonts'
import { registerDependencies, registerFlyValue } from './registerDependencies'
import { StartScreen } from './StartScreen'

/** The name by which the Android shell starts the app. */
export const APP_NAME = 'fernplayProduction'

registerDependencies()
registerFlyValue()

export function AppRoot() {
  return (
    useAppFonts() && (
      <AppStateProvider>
        <App />
      </AppStateProvider>
    )
  )
}

function App() {
  // The user may have been in the phone's settings.
  useAppState({ onForeground: () => i18n.changeLanguage(getLocale()) })
  return <StartScreen splash={container.resolve('SplashStore')} />
}
