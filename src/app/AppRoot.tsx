import { type RefObject, useEffect, useRef, useState } from 'react'
import { StatusBar } from 'react-native'
import { container } from '@/core/container'
import { firstLanguage, getLocale, i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { platform } from '@/platform/platform'
import { ModalHost } from '@/ui/kit/ModalHost'
import { useAppFonts } from '@/ui/kit/useAppFonts'
import { closeTheApp } from '@/util/closeTheApp'
import { isMountedRef } from '@/util/navigation/navigationRef'
import { AppProviders } from './AppProviders'
import { AppShell } from './AppShell'
import { ErrorBoundary } from './dialogs/ErrorBoundary'
import { ErrorBoundaryView } from './dialogs/ErrorBoundaryView'
import { NoNetworkDialog } from './dialogs/NoNetworkDialog'
import { RetargetDialog } from './dialogs/RetargetDialog'
import type { DialogHandle } from './dialogs/WithDialogHOC'
import { logUncaughtErrors } from './logUncaughtErrors'
import { registerDependencies, registerFlyValue } from './registerDependencies'
import { onWelcomeBack } from './welcomeBack'

/** The name by which the Android shell starts the app. */
export const APP_NAME = 'fernplayProduction'

/** Milliseconds that the phone's language has to come. After that the app speaks English until it does. */
const PATIENCE = 2000

registerDependencies()
registerFlyValue()
logUncaughtErrors()

export function AppRoot() {
  const noNetworkDialog = useRef<DialogHandle>(null)
  const retargetDialog = useRef<DialogHandle>(null)
  const areFontsReady = useAppFonts()
  const [areTextsReady, setAreTextsReady] = useState(() => i18n.getLanguage() === getLocale())
  const [isWelcomeBack, setIsWelcomeBack] = useState(false)

  useEffect(() => {
    const start = () => setAreTextsReady(true)
    firstLanguage.then(start)
    setTimeout(start, PATIENCE)
    container.resolve('HeaderConfigService').loadConfig()
    isMountedRef.current = true
    return onWelcomeBack(() => setIsWelcomeBack(true))
  }, [])

  if (!areFontsReady || !areTextsReady) return null
  return (
    <AppProviders>
      <ErrorBoundary
        fallback={() => <ErrorBoundaryView />}
        onError={error => getLogger().fatal('Unhandled error', error)}
      >
        {/* A `barStyle` here would undo what the pages set. */}
        <StatusBar backgroundColor="#000000" />
        <ModalHost>
          <AppShell />
        </ModalHost>
        {/* Beside it: an open sheet keeps the user from all that lies in there. */}
        <RetargetDialog ref={retargetDialog} />
        <NoNetworkDialog ref={noNetworkDialog} onDismiss={closeTheApp} />
      </ErrorBoundary>
      {isWelcomeBack && <Greeting dialog={retargetDialog} />}
      <NetworkWatch dialog={noNetworkDialog} />
    </AppProviders>
  )
}

/** Shows the dialog, which is there before this: the attribution may be known long before either. */
function Greeting({ dialog }: { dialog: RefObject<DialogHandle | null> }) {
  useEffect(() => dialog.current?.show(), [dialog])
  return null
}

/** Tells of a lost network: in the dialog, which is there before this, or in a toast where the app can't be drawn. */
function NetworkWatch({ dialog }: { dialog: RefObject<DialogHandle | null> }) {
  useEffect(
    () =>
      platform.network.watch(isConnected => {
        if (isConnected === null) return
        if (isConnected) dialog.current?.dismiss()
        else if (dialog.current) dialog.current.show()
        else platform.notices.toast(i18n.t('NO_NETWORK_DIALOG_TITLE'), 'long')
      }),
    [dialog],
  )
  return null
}
