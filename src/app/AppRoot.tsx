import { container } from '@/core/container'
import { useAppFonts } from '@/ui/kit/useAppFonts'
import { registerDependencies, registerFlyValue } from './registerDependencies'
import { StartScreen } from './StartScreen'

/** The name by which the Android shell starts the app. */
export const APP_NAME = 'fernplayProduction'

registerDependencies()
registerFlyValue()

export function AppRoot() {
  return useAppFonts() && <StartScreen splash={container.resolve('SplashStore')} />
}
