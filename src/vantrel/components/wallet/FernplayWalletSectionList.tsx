/*
 * Draws the wallet's history, grouped by day, from three sources: the wallet's entries, the
 * installed apps and the games used most. A computed value merges and groups them, and reading it
 * in the observer redraws the list when a source changes. The history list calls the loader and
 * gives each header and row its place, from which the rows take their motion and placeholder.
 */
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { memo, type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PayoutStatus } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { CardShimmerView, TextVariants } from '@/ui/kit'
import { MovingRow } from '@/ui/payout/wallet/MovingRow'
import { PendingWrapper } from '@/ui/payout/wallet/PendingWrapper'
import { type RowPlace, WalletHistory } from '@/ui/payout/wallet/WalletHistory'
import { DAY_IN_MS } from '@/util/dates'
import { formatDateTime } from '@/util/dateTexts'
import { groupEntriesByDate, type ListedWalletEntry } from '@/util/walletEntries'
import { mergeAppsAndUsageWithWalletEntries } from '../../domain/rules/mergeAppsAndUsageWithWalletEntries'
import { FailedWallet } from '../FailedWallet'
import { DefaultWalletCardRenderer } from './DefaultWalletCardRenderer'

/** How far back the games are looked for that have earned something. */
const DAYS_OF_PLAY = 90
/** Of each day. */
const MOST_ARRIVALS = 10

/** All that has gone in and out of the wallet, by day, with the games' names. */
export const FernplayWalletSectionList = observer((around: { header?: ReactElement; footer?: ReactElement }) => {
  const { walletStore, installedAppsStore } = useDependencies()
  const { bottom } = useSafeAreaInsets()
  // The usage store may be absent; the games are then an empty list, and it counts as not loading.
  const [usageStore] = useDependency('VXUsageStore')
  // The list of used games changes in place.
  const [sections] = useState(() =>
    computed(() =>
      groupEntriesByDate(
        mergeAppsAndUsageWithWalletEntries(
          walletStore.entries,
          installedAppsStore.installedApps,
          usageStore?.topUsedGamesForAll ?? [],
        ),
      ),
    ),
  )
  // The usage scan is started but not awaited, so the wallet need not wait for it; its progress
  // reaches the list through the loading flag below instead. The installed apps are fetched after
  // the wallet, and only if that has not been done before.
  const load = async () => {
    usageStore?.loadAllTopApps(new Date(Date.now() - DAYS_OF_PLAY * DAY_IN_MS))
    await walletStore.loadWallet()
    if (!installedAppsStore.hasLoadedInstalledApps()) await installedAppsStore.fetchInstalledApps()
  }

  // The list counts as loading while any of the three sources is. For the installed apps, null is
  // the idle value, so the test is against null and not for truth. The bottom inset is added to
  // the padding to keep the last row clear of the screen's edge.
  return (
    <WalletHistory
      {...around}
      header={
        <>
          {around.header}
          <FailedWallet />
        </>
      }
      sections={sections.get()}
      isLoading={
        walletStore.isLoadWalletRequestLoading ||
        installedAppsStore.isLoadingInstalledApps !== null ||
        Boolean(usageStore?.isLoading)
      }
      load={load}
      contentContainerStyle={[styles.list, { paddingBottom: sizes.spacing4 + bottom }]}
      renderDay={(day, place) => <DayHeader day={day} {...place} />}
      renderEntry={(entry, place) => <WalletListItem entry={entry} {...place} />}
    />
  )
})

// The list draws all its rows anew at every few points that it scrolls.
const DayHeader = memo(({ day, isLoading, ...place }: Omit<RowPlace, 'index'> & { day: string }) => (
  <MovingRow {...place} motion="passing">
    <View style={styles.day}>
      <CardShimmerView isLoading={isLoading} style={styles.dayPlaceholder}>
        <TextVariants.TitleMedium
          role="heading"
          text={formatDateTime(day).date}
          style={{ color: 'on-primary-surface', opacity: 0.5, textAlign: 'left' }}
        />
      </CardShimmerView>
    </View>
  </MovingRow>
))

/**
 * The place is spread into single props, since memo compares them one by one and a fresh place
 * object would defeat it. The entry is compared by identity, so a changed entry must arrive as a
 * new object to be redrawn. Rows 0 to 9 of a day may enter as new, each 60 later than the one
 * before, so row 3 waits 180; from row 10 on they do not count as new, which keeps a long day from
 * trickling in.
 */
const WalletListItem = memo(
  ({ entry, index, isLoading, isNew, isLeaving }: RowPlace & { entry: ListedWalletEntry }) => (
    <MovingRow isNew={isNew && index < MOST_ARRIVALS} delay={index * 60} isLeaving={isLeaving} motion="passing">
      <View style={styles.row}>
        <CardShimmerView isLoading={isLoading} style={styles.placeholder}>
          <PendingWrapper isPending={entry.extra?.status === PayoutStatus.PENDING} text={i18n.t('PENDING')}>
            {DefaultWalletCardRenderer(entry)}
          </PendingWrapper>
        </CardShimmerView>
      </View>
    </MovingRow>
  ),
)

const { sizes } = appTheme

const styles = StyleSheet.create({
  list: { paddingHorizontal: sizes.spacing4 },
  day: { paddingTop: sizes.spacing4 },
  dayPlaceholder: { width: '45%', height: 22 },
  row: { paddingTop: sizes.spacing2 },
  placeholder: { height: 64, borderRadius: sizes.radius2 },
})
