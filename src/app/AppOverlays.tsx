/*
 * Draws what lies over the pages and, with them, renews the app's data when the user comes back.
 * The overlays show by flags in the stores, so a store brings one up without knowing the page in
 * front. On a return the phone's language is set first, then the terms are checked, and only then
 * do the stores load. Going to the background resets loading states and makes a check still under
 * way count for nothing.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { getLocale, i18n } from '@/core/i18n/i18n'
import { useAppState } from '@/ui/hooks/useAppState'
import { useCheckIfUsagePermissionHasChanged } from '@/ui/hooks/useCheckIfUsagePermissionHasChanged'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { useQuests } from '@/ui/hooks/useQuests'
import { useStreaks } from '@/ui/hooks/useStreaks'
import { InfoSnackbar, SnackBarDuration } from '@/ui/kit'
import { isTillmoss } from '@/util/brand'
import { BoosterExpirySnackbar } from './BoosterExpirySnackbar'
import { BottomSheetHandler } from './BottomSheetHandler'
import { laterPart } from './laterParts'

const ClickPromoHost = laterPart('ClickPromoHost')

/** What may come over any page. */
export const AppOverlays = observer(({ isReturn }: { isReturn: boolean }) => {
  const { clickOfferStore, corePayoutStore, errorStore } = useDependencies()
  useRefreshOnReturn(isReturn)
  useAppState({ onStart: corePayoutStore.news.catchUp, onForeground: corePayoutStore.news.catchUp })
  useCheckIfUsagePermissionHasChanged()
  return (
    <>
      <BottomSheetHandler />
      {clickOfferStore.showOverlay && <ClickPromoHost />}
      {isTillmoss && errorStore.errorMessage !== '' && (
        <InfoSnackbar
          text={errorStore.errorMessage}
          duration={SnackBarDuration.LONG}
          onDismiss={errorStore.clearError}
        />
      )}
      <BoosterExpirySnackbar />
    </>
  )
})

/** What may have changed while the user was away is asked for again, and what was under way is given up. */
function useRefreshOnReturn(isReturn: boolean) {
  const { onboardingStore, offerWallStore, installedAppsStore, clickOfferStore, payoutLockerStore } = useDependencies()
  const streaks = useStreaks()
  const quests = useQuests()
  const exchangeRate = useExchangeRate(false)
  // Raised by every refresh and every move to the background, so that a refresh can tell after its
  // wait whether it is still the latest. If it took 1 and the user left meanwhile, the count is 2
  // and it stops before any store loads.
  const changes = useRef(0)
  const speakPhonesLanguage = () => void i18n.changeLanguage(getLocale())

  const refresh = async () => {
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
  }

  useAppState({
    onStart: isReturn ? refresh : speakPhonesLanguage,
    onForeground: refresh,
    // Raising the count first keeps a pending terms check from starting loads after these resets.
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
