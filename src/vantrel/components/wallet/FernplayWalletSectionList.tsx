import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactElement, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { LinearTransition, SlideInRight, SlideOutLeft } from 'react-native-reanimated'
import { PayoutStatus } from '@/core/backendRecords'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies, useDependency } from '@/ui/hooks/useDependencies'
import { CardShimmerView, TextVariants } from '@/ui/kit'
import { PendingWrapper } from '@/ui/payout/wallet/PendingWrapper'
import { type RowPlace, WalletHistory } from '@/ui/payout/wallet/WalletHistory'
import { DAY_IN_MS } from '@/util/dates'
import { formatDateTime } from '@/util/dateTexts'
import { groupEntriesByDate, type ListedWalletEntry } from '@/util/walletEntries'
import { mergeAppsAndUsageWithWalletEntries } from '../../domain/rules/mergeAppsAndUsageWithWalletEntries'
import { DefaultWalletCardRenderer } from './DefaultWalletCardRenderer'

/** How far back the games are looked for that have earned something. */
const DAYS_OF_PLAY = 90
const SLIDE_IN = SlideInRight.duration(280)
const SLIDE_OUT = SlideOutLeft.duration(200)

/** All that has gone in and out of the wallet, by day, with the games' names. */
export const FernplayWalletSectionList = observer((around: { header?: ReactElement; footer?: ReactElement }) => {
  const { walletStore, installedAppsStore } = useDependencies()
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
  const load = async () => {
    usageStore?.loadAllTopApps(new Date(Date.now() - DAYS_OF_PLAY * DAY_IN_MS))
    await walletStore.loadWallet()
    if (!installedAppsStore.hasLoadedInstalledApps()) await installedAppsStore.fetchInstalledApps()
  }

  return (
    <WalletHistory
      {...around}
      sections={sections.get()}
      isLoading={
        walletStore.isLoadWalletRequestLoading ||
        installedAppsStore.isLoadingInstalledApps !== null ||
        Boolean(usageStore?.isLoading)
      }
      load={load}
      contentContainerStyle={styles.list}
      renderDay={(day, place) => <DayHeader day={day} {...place} />}
      renderEntry={(entry, place) => <WalletListItem entry={entry} {...place} />}
    />
  )
})

const DayHeader = ({ day, isLoading, isNew }: Omit<RowPlace, 'index'> & { day: string }) => (
  <Animated.View
    entering={isNew ? SLIDE_IN : undefined}
    exiting={SLIDE_OUT}
    layout={LinearTransition.duration(200)}
    style={styles.day}
  >
    {isLoading ? (
      <CardShimmerView isLoading style={styles.dayPlaceholder} />
    ) : (
      <TextVariants.TitleMedium
        role="heading"
        text={formatDateTime(day).date}
        style={{ color: 'on-primary-surface', opacity: 0.5, textAlign: 'left' }}
      />
    )}
  </Animated.View>
)

const WalletListItem = ({ entry, index, isLoading, isNew }: RowPlace & { entry: ListedWalletEntry }) => (
  <Animated.View
    entering={isNew && index < 10 ? SlideInRight.duration(280).delay(index * 60) : undefined}
    exiting={SLIDE_OUT}
    style={styles.row}
  >
    <ShimmerWrapper isLoading={isLoading}>
      <PendingWrapper isPending={entry.extra?.status === PayoutStatus.PENDING} text={i18n.t('PENDING')}>
        {DefaultWalletCardRenderer(entry)}
      </PendingWrapper>
    </ShimmerWrapper>
  </Animated.View>
)

const ShimmerWrapper = ({ isLoading, children }: { isLoading: boolean; children: ReactElement }) =>
  isLoading ? <CardShimmerView isLoading style={styles.placeholder} /> : children

const { sizes } = appTheme

const styles = StyleSheet.create({
  list: { paddingHorizontal: sizes.spacing4, paddingBottom: sizes.spacing4 },
  day: { paddingTop: sizes.spacing4 },
  dayPlaceholder: { width: '45%', height: 22 },
  row: { paddingTop: sizes.spacing2 },
  placeholder: { height: 64, borderRadius: sizes.radius2 },
})
