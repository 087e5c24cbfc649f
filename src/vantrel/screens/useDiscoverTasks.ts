import { reaction } from 'mobx'
import { useEffect } from 'react'
import { QVEvents } from '@/core/analytics/QVEvents'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { CAMPAIGN_TYPE_ADVANCE, CAMPAIGN_TYPE_ADVANCE_PLUS, CAMPAIGN_TYPE_PLAYTIME } from '@/core/partnerApp'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { useExchangeRate } from '@/ui/hooks/useExchangeRate'
import { useOnFocus } from '@/ui/hooks/useOnFocus'

/** What the first tab loads, logs and asks of the user. It watches the stores itself: the screen isn't drawn for it. */
export function useDiscoverTasks() {
  const { offerWallStore, walletStore, bottomSheetStore, installedAppsStore, iapStore, loggingStore } =
    useDependencies()
  const [configStore] = useDependency('VXConfigStore')
  const [mlDataStore] = useDependency('MLDataStore')

  const { fetchExchangeRate } = useExchangeRate(false)

  // Makes up for what has failed. Answers that came are kept, and not asked for again.
  useOnFocus(isFirst => {
    if (isFirst) return
    fetchExchangeRate().catch(() => undefined)
    if (offerWallStore.usagePermissionAccepted) offerWallStore.getReceivedWelcomeBonus()
  })

  const refresh = () => {
    offerWallStore.sendRevenueEventsToFacebook()
    walletStore.loadVaultBalance()
  }
  useAppState({
    onStart: refresh,
    onForeground: () => {
      offerWallStore.checkUsagePermissionAccepted()
      iapStore.fetchMessages()
      refresh()
      if (offerWallStore.usagePermissionAccepted) offerWallStore.resetImpressions()
    },
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the stores live as long as the app
  useEffect(() => {
    const reactions = [
      reaction(
        // Anew with each load that finds coins.
        () =>
          !offerWallStore.isPushwooshEnabled && walletStore.vaultBalance > 0 && !walletStore.isLoadVaultRequestLoading,
        isWanted => isWanted && askForPushNotices(),
        { fireImmediately: true },
      ),
      reaction(
        () => mlDataStore?.ageRange !== '0-0' && configStore?.shouldLogMlData,
        isWanted => isWanted && mlDataStore?.logData(),
        { fireImmediately: true },
      ),
      reaction(
        () => offerWallStore.usagePermissionAccepted,
        isAccepted => isAccepted && greetPlayer(),
        { fireImmediately: true },
      ),
      reaction(() => JSON.stringify(countCampaigns()), logCampaigns, { fireImmediately: true }),
    ]
    return () => {
      for (const end of reactions) end()
    }
  }, [])

  /** After whatever the sheet shows now: that may be about a payout. */
  function askForPushNotices() {
    const content = BottomSheetContentState.PUSH_WOOSH_ACTIVATION
    if (bottomSheetStore.queue.some(entry => entry.content === content)) return
    bottomSheetStore.setBottomSheetContentWithQueue(content)
  }

  function greetPlayer() {
    offerWallStore.getReceivedWelcomeBonus()
    loggingStore.logInAppEvent(QVEvents.ADJOE_AD_OPEN)
    offerWallStore.resetImpressions()
    installedAppsStore.fetchInstalledApps()
    if (offerWallStore.adjoeTestGroup !== null) loggingStore.logAdjoeTestGroup()
  }

  const countCampaigns = () => ({
    [CAMPAIGN_TYPE_PLAYTIME]: offerWallStore.playtimeAppsLength,
    [CAMPAIGN_TYPE_ADVANCE]: offerWallStore.advanceAppsLength,
    [CAMPAIGN_TYPE_ADVANCE_PLUS]: offerWallStore.advancePlusAppsLength,
  })

  function logCampaigns() {
    for (const [type, count] of Object.entries(countCampaigns())) {
      if (count > 0) loggingStore.logAdjoeAdStart(count, type)
    }
  }
}
