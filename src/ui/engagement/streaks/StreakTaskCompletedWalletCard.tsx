import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import type { WalletEntriesData } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { WalletCard } from '@/ui/payout/wallet/WalletCard'

/** What a day of a streak has paid. The name of its game comes as soon as the installed games are known. */
export const StreakTaskCompletedWalletCard = observer(({ entry }: { entry: WalletEntriesData }) => {
  const { installedAppsStore } = useDependencies()
  const app = installedAppsStore.findInstalledAppWithAppId(entry.extra?.appId ?? '')

  useEffect(() => {
    if (!installedAppsStore.hasLoadedInstalledApps()) installedAppsStore.fetchInstalledApps()
  }, [installedAppsStore])

  return (
    <WalletCard
      icon={app?.iconUrl}
      text={app ? i18n.t('STREAKS_WALLET_ENTRY_TITLE', { app: app.name }) : i18n.t('DAILY_STREAKS')}
      amount={entry.value.amount}
    />
  )
})
