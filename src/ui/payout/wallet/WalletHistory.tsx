import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { type ReactElement, useCallback, useEffect, useMemo, useRef, useState } from 'react'
import type { FlatListProps, ViewToken } from 'react-native'
import { LinearTransition } from 'react-native-reanimated'
import { WalletEntryType } from '@/core/walletEntries'
import { fakeWalletEntry } from '@/core/walletPlaceholder'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useLatest } from '@/ui/hooks/useLatest'
import { LongList } from '@/ui/kit/LongList'
import { VoucherType } from '@/util/payout/payoutTypes'
import { groupEntriesByDate, type ListedWalletEntry, type WalletSection } from '@/util/walletEntries'
import { LEAVING } from './MovingRow'

/** Where a row stands. */
export interface RowPlace {
  /** Within its day. */
  index: number
  isLoading: boolean
  /** Whether it takes the place of others; else the user has only scrolled to it. */
  isNew: boolean
  /** Its entry has gone, and it follows. */
  isLeaving: boolean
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

type Row = (WalletSection | { entry: ListedWalletEntry; index: number }) & { key: string }

/** New rows may come in one after the other. */
const ARRIVAL_IN_MS = 1000
const FOLLOWING = LinearTransition.duration(LEAVING)
const NONE: ReadonlySet<string> = new Set()
const PLACEHOLDER = 'shimmer-'
const HALF_SEEN = { itemVisiblePercentThreshold: 50, waitForInteraction: false }

/** All that has gone in and out of the wallet, by day. Each brand draws days and entries in its own way. */
export function WalletHistory({ sections, load, renderDay, renderEntry, header, footer, ...list }: Props) {
  const navigation = useNavigation()
  const { loggingStore } = useDependencies()
  const [placeholders] = useState(() => groupEntriesByDate(fakeWalletEntry.entries))
  const [hasAsked, setHasAsked] = useState(false)
  const isLoading = list.isLoading || !hasAsked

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

  const { rows, gone, changedAt } = useRows(isLoading ? placeholders : sections, isLoading)
  return (
    <LongList
      {...list}
      data={rows}
      // Only then, as each row is measured for it: scrolling would stutter.
      itemLayoutAnimation={Date.now() - changedAt < LEAVING ? FOLLOWING : undefined}
      renderItem={({ item }) => {
        const place = {
          isLoading: item.key.startsWith(PLACEHOLDER),
          isNew: Date.now() - changedAt < ARRIVAL_IN_MS,
          isLeaving: gone.has(item.key),
        }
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

/** What is listed. Rows whose entry has gone stay until they have left the screen; only then the others follow. */
function useRows(sections: WalletSection[], isLoading: boolean) {
  const rows = useMemo(
    () =>
      sections.flatMap((section): Row[] => {
        const prefix = isLoading ? PLACEHOLDER : ''
        const entries = section.data.map((entry, index) => ({ entry, index, key: prefix + getKey(entry, index) }))
        return [{ ...section, key: prefix + section.title }, ...entries]
      }),
    [sections, isLoading],
  )
  const [shown, setShown] = useState({ rows, changedAt: 0 })
  const [gone, setGone] = useState<ReadonlySet<string>>(NONE)

  useEffect(() => {
    if (gone.size === 0) return
    const timer = setTimeout(() => {
      setShown({ rows: shown.rows.filter(({ key }) => !gone.has(key)), changedAt: Date.now() })
      setGone(NONE)
    }, LEAVING)
    return () => clearTimeout(timer)
  }, [gone, shown])
  useEffect(() => {
    // Who has begun to leave leaves, and comes in anew if it is back by then.
    if (shown.rows === rows || gone.size > 0) return
    const keys = new Set(rows.map(({ key }) => key))
    const leaving = new Set(shown.rows.flatMap(({ key }) => (keys.has(key) ? [] : key)))
    if (leaving.size > 0) setGone(leaving)
    else setShown({ rows, changedAt: Date.now() })
  }, [rows, shown, gone])
  return { ...shown, gone }
}

const getKey = ({ type, createdOn, value }: ListedWalletEntry, index: number) =>
  [type, createdOn, value.amount, index].join('-')

/** A shop's voucher of which the reports can say which one it is. */
const isKnownVoucher = ({ type, extra }: ListedWalletEntry) =>
  type === WalletEntryType.VOUCHER_SPONSORED && extra?.option?.option?.id?.id && extra.option.category?.name
