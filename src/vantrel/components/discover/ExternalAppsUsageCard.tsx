/*
 * Turns today's playing time into coins, shows them against the daily limit and sends them as a
 * claim. Usage, entries, rates and partner games come from separate stores, which are loaded again
 * at the start, at each return to the app and at midnight. The claim is worked out from them at
 * every drawing and once more at the press, so no amount is kept in the card. Coins already paid
 * and coins still to claim share one bar, and a cover replaces the button once the paid ones leave
 * no room for another minute.
 */
import lock from '@iconify-icons/ph/lock-fill'
import timer from '@iconify-icons/ph/timer-fill'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { appTheme } from '@/core/theme/appTheme'
import { platform } from '@/platform/platform'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { useMidnight } from '@/ui/hooks/useMidnight'
import { useOnChange } from '@/ui/hooks/useOnChange'
import { Icon, Pictures, TextVariants } from '@/ui/kit'
import { createPlaytimeClaim, getCoinRate, getCoinsPaidToday, getDailyCap } from '../../domain/rules/playtimeClaim'
import { EarnCard } from './EarnCard'
import { UsagePermissionCard } from './UsagePermissionCard'
import { UsageProgressBar } from './UsageProgressBar'

/** What was played today in games outside the offerwall, and the button that turns it into coins. */
export const ExternalAppsUsageCard = observer(() => {
  const { walletStore, userStore, offerWallStore, installedAppsStore } = useDependencies()
  // These three stores may be undefined at first, which is why they are read with a fallback
  // throughout.
  const [usageStore] = useDependency('VXUsageStore')
  const [configStore] = useDependency('VXConfigStore')
  const [rewardStore] = useDependency('RewardStore')

  const [hasBegun, setHasBegun] = useState(false)
  // The loads run side by side, and nothing here waits for them; the card follows their progress
  // through the stores.
  const load = () => {
    setHasBegun(true)
    try {
      walletStore.loadWallet()
      rewardStore?.followBookings()
      usageStore?.loadTodayTopApps()
      configStore?.loadConfigs()
      userStore.loadUserData()
      offerWallStore.checkUsagePermissionAccepted()
      installedAppsStore.fetchInstalledApps()
    } catch (error) {
      reportError('Failed to load initial data for ExternalAppsUsageCard', error)
    }
  }
  useAppState({ onStart: load, onForeground: load })
  // Without this, a card that stays in view past midnight would go on showing the minutes of the
  // day before.
  useOnChange(useMidnight(), load)

  const { usagePermissionAccepted: hasAccess, clickedAppsForPotentialInstall } = offerWallStore
  // Games opened through the offerwall are handed to the claim as a set to leave out, for they pay
  // in their own way.
  const partnerGames = installedAppsStore.getOpenedAppIdsSet(clickedAppsForPotentialInstall)
  const rate = getCoinRate(configStore?.coinsPerMinute)
  const cap = getDailyCap(configStore?.maxCoinsPerDay)
  // The reward store's entries go first, and the wallet's stand in until that store is there. The
  // text for the cover reads the wallet alone, so the two must not be merged.
  const getEntries = () => rewardStore?.getEntries(rate) ?? walletStore.entries
  const findClaim = () =>
    createPlaytimeClaim(usageStore?.getPlayTimeTodayByGame ?? [], getEntries(), configStore ?? {}, partnerGames)

  // With 10 coins paid and 3 new minutes at 2 coins each, the bar stands at 16, its striped part
  // at 10, and the footer says 8 minutes.
  const paidCoins = getCoinsPaidToday(getEntries())
  const coins = hasAccess ? paidCoins + findClaim().coins : 0
  // A rest that doesn't pay a whole minute is never paid.
  const isCapReached = (coins: number) => cap - coins < rate

  const claim = () => {
    // Time has passed since the card was drawn.
    const { batch, coins } = findClaim()
    // Whatever can be claimed is sent first, even if the latest load of the usage has failed.
    if (batch.length > 0) return rewardStore?.addBatchPlaytime(batch, coins)
    // An empty batch means that nothing was earned only if today's usage has been loaded. After a
    // failed load the user gets an error, and the load is tried again.
    if (!usageStore || usageStore.hasLoadedToday) return rewardStore?.explainEmptyClaim()
    platform.notices.toast(i18n.t('GENERIC_ERROR_MESSAGE'), 'long')
    usageStore.loadTodayTopApps()
  }

  /** Whoever reads of the limit comes back tomorrow: coins that haven't arrived may yet have to be claimed again. */
  const explainCover = () =>
    isCapReached(getCoinsPaidToday(walletStore.entries))
      ? rewardStore?.showMaxClaimReachedSnackbar()
      : rewardStore?.explainEmptyClaim()

  // A reward store that is undefined doesn't count as loading; only one that says it isn't
  // hydrated does.
  const isLoading =
    // Or the button would come, go and come again.
    !hasBegun ||
    rewardStore?.isHydrated === false ||
    usageStore?.isLoading ||
    walletStore.isLoadWalletRequestLoading ||
    userStore.loading ||
    installedAppsStore.isLoadingInstalledApps !== null

  return (
    <EarnCard
      title={i18n.t('VANTREL_YOUR_GAMES')}
      picture={Pictures.joystick}
      obstacle={hasAccess ? undefined : lock}
      isLoading={isLoading}
    >
      {!hasAccess && <View style={styles.permission}>{!isLoading && <UsagePermissionCard />}</View>}
      <View style={styles.bar}>
        {!isLoading && (
          <UsageProgressBar
            progress={coins}
            minValue={coins}
            maxValue={cap}
            inactiveProgress={paidCoins}
            games={i18n.t('VANTREL_YOUR_GAMES')}
            showClaimButton
            onClaim={claim}
            isDisabled={!hasAccess}
            showDisableView={isCapReached(paidCoins)}
            onPressDisableView={explainCover}
          />
        )}
      </View>
      {hasAccess && (
        <View style={styles.footer}>
          <Icon image={timer} size={16} />
          <View style={styles.words}>
            <TextVariants.BodySmall
              text={i18n.t('VANTREL_EXTERNAL_USAGE_TIME', {
                progress: Math.floor(coins / rate),
                maxTime: Math.floor(cap / rate),
              })}
            />
          </View>
        </View>
      )}
    </EarnCard>
  )
})

const { sizes } = appTheme

/**
 * The fixed heights hold the places of the permission card and the bar while they are left out
 * during loading.
 */
const styles = StyleSheet.create({
  permission: { minHeight: 92, borderRadius: sizes.radius3 },
  bar: { height: 48, borderRadius: sizes.radius6 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1 },
})
