import {
  Fragment,
  memo,
  type ReactElement,
  type Ref,
  type RefObject,
  startTransition,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react'
import { type FlatListProps, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { ScrollOffset } from './ScrolledView'

type RenderItem<T> = (info: { item: T; index: number }) => ReactElement

/** What is used of React Native's own list, which a phone has. */
type Props<T> = Pick<
  FlatListProps<T>,
  | 'showsVerticalScrollIndicator'
  | 'contentContainerStyle'
  | 'columnWrapperStyle'
  | 'viewabilityConfigCallbackPairs'
  | 'style'
  // Only phones pull a list down, and draw and forget its rows in portions.
  | 'refreshing'
  | 'onRefresh'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'windowSize'
  | 'removeClippedSubviews'
> & {
  data: readonly T[]
  numColumns?: number
  keyExtractor: (item: T, index: number) => string
  renderItem: RenderItem<T>
  ListHeaderComponent?: ReactElement
  ListFooterComponent?: ReactElement
  ListEmptyComponent?: ReactElement
  /** Is kept up to date. */
  offset?: ScrollOffset
  ref?: Ref<LongListHandle>
}

export interface LongListHandle {
  scrollToOffset: (place: { offset: number; animated?: boolean }) => void
  recordInteraction: () => void
}

const FIRST_ROWS = 4
/** How many screens of rows are ready below those that show: nobody notices the work as long as nothing moves. */
const AHEAD = { atRest: 12, inMotion: 2 }
/** Drawn together at rest, which saves half of the browser's own work. In motion each row has a frame to itself. */
const PORTION = 3
/** Milliseconds without a movement. */
const REST = 100

/**
 * A grid of hundreds of items. To replace rows while the user scrolls, as the list for phones does, costs a browser more
 * frames than it saves: here they are drawn ahead, one after the other, and stay.
 */
export function LongList<T>({
  data,
  numColumns = 1,
  keyExtractor,
  renderItem,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  columnWrapperStyle,
  viewabilityConfigCallbackPairs = [],
  offset,
  ref,
  ...scrolling
}: Props<T>) {
  const scroller = useRef<ScrollView & HTMLElement>(null)
  const elements = useRef<(HTMLElement | null)[]>([])
  const isMoving = useRef(false)
  const [rowCount, setRowCount] = useState(FIRST_ROWS)
  const rows = useMemo(
    () =>
      Array.from({ length: Math.ceil(data.length / numColumns) }, (_, row) =>
        data.slice(row * numColumns, (row + 1) * numColumns),
      ),
    [data, numColumns],
  )
  // What takes the place of a few items is drawn from the start again, however many there are.
  const mostRows = Math.max(rows.length, FIRST_ROWS)
  if (rowCount > mostRows) setRowCount(mostRows)
  // What stands above the rows shows before them.
  const drawnRows = useDeferredValue(rowCount, 0)

  const drawNextRow = useEffectEvent(() => {
    if (!scroller.current || rowCount >= rows.length) return false
    const { scrollHeight, scrollTop, clientHeight } = scroller.current
    const screens = isMoving.current ? AHEAD.inMotion : AHEAD.atRest
    const isWanted = scrollHeight - scrollTop < (screens + 1) * clientHeight
    const portion = isMoving.current ? 1 : Math.max(Math.floor(PORTION / numColumns), 1)
    if (isWanted) startTransition(() => setRowCount(rowCount + portion))
    return isWanted
  })

  const reportSeenItems = useEffectEvent((hasInteracted = true) => {
    const window = scroller.current?.getBoundingClientRect()
    // On a page that was left meanwhile everything is nowhere, and nothing is seen.
    if (!window?.height) return
    const places = elements.current.map(element => element?.getBoundingClientRect())
    for (const { viewabilityConfig, onViewableItemsChanged } of viewabilityConfigCallbackPairs) {
      if (viewabilityConfig.waitForInteraction && !hasInteracted) continue
      const share = (viewabilityConfig.itemVisiblePercentThreshold ?? 0) / 100
      const viewableItems = data.flatMap((item, index) => {
        const place = places[Math.floor(index / numColumns)]
        if (!place) return []
        const visible = Math.min(place.bottom, window.bottom) - Math.max(place.top, window.top)
        return visible < share * place.height ? [] : { item, index, key: keyExtractor(item, index), isViewable: true }
      })
      onViewableItemsChanged?.({ viewableItems, changed: [] })
    }
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each row brings the next one
  useEffect(() => {
    if (drawnRows === rowCount && !drawNextRow() && !isMoving.current) reportSeenItems(false)
  }, [drawnRows, rowCount, rows])

  useEffect(() => {
    let timer = 0
    const move = () => {
      if (offset && scroller.current) offset.value = scroller.current.scrollTop
      isMoving.current = true
      drawNextRow()
      clearTimeout(timer)
      timer = window.setTimeout(() => {
        isMoving.current = false
        drawNextRow()
        reportSeenItems()
      }, REST)
    }
    const element = scroller.current
    element?.addEventListener('scroll', move, { passive: true })
    return () => {
      clearTimeout(timer)
      element?.removeEventListener('scroll', move)
    }
  }, [offset])

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated = true }) => scroller.current?.scrollTo({ y: offset, animated }),
    recordInteraction: () => reportSeenItems(),
  }))

  return (
    <ScrollView ref={scroller} {...scrolling}>
      {ListHeaderComponent}
      {rows.length === 0 && ListEmptyComponent}
      {rows.slice(0, drawnRows).map((items, row) => (
        <Row
          key={keyExtractor(items[0], row * numColumns)}
          row={row}
          items={items}
          renderItem={renderItem as RenderItem<unknown>}
          elements={elements}
          style={columnWrapperStyle}
        />
      ))}
      {drawnRows >= rows.length && ListFooterComponent}
    </ScrollView>
  )
}

interface RowProps {
  row: number
  items: readonly unknown[]
  renderItem: RenderItem<unknown>
  elements: RefObject<unknown[]>
  style: StyleProp<ViewStyle>
}

const Row = memo(({ row, items, renderItem, elements, style }: RowProps) => (
  <View
    ref={element => {
      elements.current[row] = element
    }}
    style={style && [styles.row, style]}
  >
    {items.map((item, column) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row keeps its items
      <Fragment key={column}>{renderItem({ item, index: row * items.length + column })}</Fragment>
    ))}
  </View>
))

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
