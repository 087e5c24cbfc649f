import { DarkTheme, NavigationContainer } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type RefObject, Suspense, useEffect, useRef, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { getLocale, i18n } from '@/core/i18n/i18n'
import { getLogger } from '@/core/moduleLogger'
import { appTheme } from '@/core/theme/appTheme'
import { onBackButton } from '@/platform/backButton'
import { useAppState } from '@/ui/hooks/useAppState'
import { useCheckIfUsagePermissionHasChanged } from '@/ui/hooks/useCheckIfUsagePermissionHasChanged'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { useQuests } from '@/ui/hooks/useQuests'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { InfoSnackbar, SnackBarDuration } from '@/ui/kit'
import { isTillmoss } from '@/util/brand'
import { closeTheApp } from '@/util/closeTheApp'
import { navigationRef } from '@/util/navigation/navigationRef'
import { BoosterExpirySnackbar } from './BoosterExpirySnackbar'
import { BottomSheetHandler } from './BottomSheetHandler'
import { NoNetworkDialog } from './dialogs/NoNetworkDialog'
import { RetargetDialog } from './dialogs/RetargetDialog'
import type { DialogHandle } from './dialogs/WithDialogHOC'
import { laterPart } from './laterParts'
import { AppNavigator } from './navigation/AppNavigator'

interface Props {
  retargetDialogRef: RefObject<DialogHandle | null>
  noNetworkDialog: RefObject<DialogHandle | null>
}

const ClickPromoHost = laterPart('ClickPromoHost')
const { colors } = appTheme
const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: colors.primarySurface } }

/** All that the user sees: the pages, and what comes over them from anywhere in the app. */
export const AppShell = observer(({ retargetDialogRef, noNetworkDialog }: Props) => {
  const { errorStore } = useDependencies()
  const language = useSyncExternalStore(i18n.onChange, i18n.getLanguage)
  useRefreshOnReturn()
  useCheckIfUsagePermissionHasChanged()
  useEffect(() => onBackButton(goBack), [])

  return (
    <View style={{ flex: 1 }}>
      <RetargetDialog ref={retargetDialogRef} />
      <NoNetworkDialog ref={noNetworkDialog} onDismiss={closeTheApp} />
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        documentTitle={{ enabled: false }}
        onUnhandledAction={({ type, payload }) => getLogger().debug(`No page takes ${type}`, { payload })}
      >
        <BottomSheetHandler />
        <Suspense>
          <ClickPromoHost />
        </Suspense>
        {/* Pages that are open draw themselves anew in a new language; the container keeps where the user is. */}
        <AppNavigator key={language} />
        {isTillmoss && errorStore.errorMessage !== '' && (
          <InfoSnackbar
            text={errorStore.errorMessage}
            duration={SnackBarDuration.LONG}
            onDismiss={errorStore.clearError}
          />
        )}
        <BoosterExpirySnackbar />
      </NavigationContainer>
    </View>
  )
})

function goBack(): boolean {
  const canGoBack = navigationRef.current?.canGoBack() ?? false
  if (canGoBack) navigationRef.current?.goBack()
  return canGoBack
}

/** What may have changed while the user was away is asked for again, and what was under way is given up. */
function useRefreshOnReturn() {
  const { onboardingStore, offerWallStore, installedAppsStore, clickOfferStore, payoutLockerStore } = useDependencies()
  const streaks = useStreaks()
  const quests = useQuests()
  const exchangeRate = useExchangeRate(false)
  const changes = useRef(0)
  const speakPhonesLanguage = () => void i18n.changeLanguage(getLocale())

  useAppState({
    onStart: speakPhonesLanguage,
    onForeground: async () => {
      changes.current += 1
      const change = changes.current
      speakPhonesLanguage()
      if (!(await onboardingStore.hasToSAccepted()) || change !== changes.current) return
      clickOfferStore.onForeground()
      offerWallStore.fetchOfferwallApps(true)
      installedAppsStore.refreshInstalledApps(true)
      offerWallStore.checkUsagePermissionAccepted()
      streaks.onForeground()
      quests.onForeground()
      payoutLockerStore.refresh()
    },
    onBackground: () => {
      changes.current += 1
      offerWallStore.resetLoadingState()
      installedAppsStore.setHasLoadedInstalledApps(false)
      exchangeRate.onBackground()
      streaks.onBackground()
      quests.onBackground()
    },
  })
}
