import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { type ReactElement, useCallback, useMemo, useRef, useState } from 'react'
import type { FlatListProps, ViewToken } from 'react-native'
import { WalletEntryType } from '@/core/walletEntries'
import { fakeWalletEntry } from '@/core/walletPlaceholder'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { LongList } from '@/ui/kit/LongList'
import { VoucherType } from '@/util/payout/payoutTypes'
import { groupEntriesByDate, type ListedWalletEntry, type WalletSection } from '@/util/walletEntries'

/** Where a row stands. */
export interface RowPlace {
  /** Within its day. */
  index: number
  isLoading: boolean
  /** Whether it takes the place of others; else the user has only scrolled to it. */
  isNew: boolean
}

interface Props extends Pick<FlatListProps<Row>, 'style' | 'contentContainerStyle'> {
  sections: WalletSection[]
  isLoading: boolean
  /** Asks for the entries: whenever the list comes before the user, and when they pull it down. */
  load: () => void
  /** The day is written as "2024-05-01". */
  renderDay: (day: string, place: Omit<RowPlace, 'index'>) => ReactElement
  renderEntry: (entry: ListedWalletEntry, place: RowPlace) => ReactElement
  header?: ReactElement
  footer?: ReactElement
}

type Row = WalletSection | { entry: ListedWalletEntry; index: number }

/** New rows may come in one after the other. */
const ARRIVAL_IN_MS = 1000
const HALF_SEEN = { itemVisiblePercentThreshold: 50, waitForInteraction: false }

/** All that has gone in and out of the wallet, by day. Each brand draws days and entries in its own way. */
export function WalletHistory({ sections, load, renderDay, renderEntry, header, footer, ...list }: Props) {
  const navigation = useNavigation()
  const { loggingStore } = useDependencies()
  const [placeholders] = useState(() => groupEntriesByDate(fakeWalletEntry.entries))
  const [hasAsked, setHasAsked] = useState(false)
  const isLoading = list.isLoading || !hasAsked
  const [lastChange, setLastChange] = useState({ isLoading, at: 0 })
  if (lastChange.isLoading !== isLoading) setLastChange({ isLoading, at: Date.now() })

  const seenDays = useRef(new Set<string>())
  const askAnew = useLatest(load)
  useFocusEffect(
    useCallback(() => {
      seenDays.current.clear()
      askAnew()
      setHasAsked(true)
    }, [askAnew]),
  )
  useAppState({ onForeground: () => navigation.isFocused() && load() })

  const logVouchers = useLatest(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => {
    for (const { item } of viewableItems) {
      const voucher = 'data' in item && !seenDays.current.has(item.title) && item.data.find(isKnownVoucher)
      if (!voucher) continue
      seenDays.current.add(item.title)
      const { code, option } = voucher.extra ?? {}
      const type = code ? VoucherType.COUPON_OPTION : VoucherType.DEAL_OPTION
      loggingStore.logWalletCardShow(type, option?.category.name, option?.option.id.id)
    }
  })

  const [viewability] = useState(() => [{ viewabilityConfig: HALF_SEEN, onViewableItemsChanged: logVouchers }])

  const rows = useMemo(
    () =>
      (isLoading ? placeholders : sections).flatMap((section): Row[] => [
        section,
        ...section.data.map((entry, index) => ({ entry, index })),
      ]),
    [isLoading, placeholders, sections],
  )
  return (
    <LongList
      {...list}
      data={rows}
      keyExtractor={row => (isLoading ? 'shimmer-' : '') + getKey(row)}
      renderItem={({ item }) => {
        const place = { isLoading, isNew: Date.now() - lastChange.at < ARRIVAL_IN_MS }
        return 'data' in item ? renderDay(item.title, place) : renderEntry(item.entry, { ...place, index: item.index })
      }}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshing={isLoading}
      onRefresh={load}
      viewabilityConfigCallbackPairs={viewability}
      initialNumToRender={10}
      removeClippedSubviews
    />
  )
}

function getKey(row: Row): string {
  if ('data' in row) return row.title
  const { type, createdOn, value } = row.entry
  return [type, createdOn, value.amount, row.index].join('-')
}

/** A shop's voucher of which the reports can say which one it is. */
const isKnownVoucher = ({ type, extra }: ListedWalletEntry) =>
  type === WalletEntryType.VOUCHER_SPONSORED && extra?.option?.option?.id?.id && extra.option.category?.name
