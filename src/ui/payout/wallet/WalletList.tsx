/*
 * Turns the wallet store's entries and the installed apps into sections by day and hands them to
 * `WalletHistory`, together with one drawing function for days and one for entries. Loading goes
 * through the store: `load` calls it, and new entries reach the list because the component
 * observes it. `Day` and `Entry` wrap their rows in a `MovingRow` that is told whether the row is
 * new or leaving.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { PayoutStatus } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { CardShimmerView } from '@/ui/kit'
import { formatDateTime } from '@/util/dateTexts'
import { groupEntriesByDate, type ListedWalletEntry, mergeAppsWithWalletEntries } from '@/util/walletEntries'
import { DateSeparator } from './DateSeparator'
import { DefaultWalletCardRenderer } from './DefaultWalletCardRenderer'
import { MovingRow } from './MovingRow'
import { PendingWrapper } from './PendingWrapper'
import { type RowPlace, WalletHistory } from './WalletHistory'

const { colors, sizes } = appTheme
/** Of each day. */
const MOST_ARRIVALS = 10

interface Props {
  header?: ReactElement
  footer?: ReactElement
  backgroundColor?: string
  /**
   * Replaces only the card; the shimmer, the pending mark and the movement stay around it.
   */
  walletCardRenderer?: (entry: ListedWalletEntry) => ReactElement
}

/** The wallet's history as the brands share it. */
export const WalletList = observer(
  ({ backgroundColor = colors.primarySurface, walletCardRenderer = DefaultWalletCardRenderer, ...around }: Props) => {
    const { installedAppsStore, walletStore } = useDependencies()
    const { entries, isLoadWalletRequestLoading } = walletStore
    const { installedApps } = installedAppsStore
    // Merging and grouping run again only when one of the two arrays is replaced. An array changed
    // in place keeps its identity and would leave the old sections, so new data has to come as a
    // new array.
    const sections = useMemo(
      () => groupEntriesByDate(mergeAppsWithWalletEntries(entries, installedApps)),
      [entries, installedApps],
    )
    return (
      <WalletHistory
        {...around}
        sections={sections}
        isLoading={isLoadWalletRequestLoading}
        load={() => walletStore.loadWallet()}
        style={{ backgroundColor }}
        renderDay={(day, place) => <Day day={day} {...place} />}
        renderEntry={(entry, place) => <Entry entry={entry} draw={walletCardRenderer} {...place} />}
      />
    )
  },
)

const Day = observer(({ day, isLoading, ...place }: Omit<RowPlace, 'index'> & { day: string }) => (
  <MovingRow {...place}>
    <DateSeparator date={formatDateTime(day).date} isLoading={isLoading} />
  </MovingRow>
))

interface EntryProps extends RowPlace {
  entry: ListedWalletEntry
  draw: (entry: ListedWalletEntry) => ReactElement
}

/**
 * `index` sets the delay: entry 3 gets 240, entry 9 gets 720, and from entry 10 on a row is no
 * longer marked as new. The first entry has no top padding, so the space lies only between
 * entries.
 */
const Entry = observer(({ entry, draw, index, isLoading, isNew, isLeaving }: EntryProps) => (
  <MovingRow isNew={isNew && index < MOST_ARRIVALS} isLeaving={isLeaving} delay={index * 80}>
    <View style={index > 0 && styles.next}>
      <CardShimmerView isLoading={isLoading} style={styles.placeholder}>
        <PendingWrapper isPending={entry.extra?.status === PayoutStatus.PENDING} text={i18n.t('PENDING')}>
          {draw(entry)}
        </PendingWrapper>
      </CardShimmerView>
    </View>
  </MovingRow>
))

const styles = StyleSheet.create({
  next: { paddingTop: sizes.spacing4 },
  placeholder: { height: 60, borderRadius: sizes.radius1 },
})
