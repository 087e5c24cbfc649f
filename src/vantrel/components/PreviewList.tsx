/*
 * Lays out games in rows of three. Once loading is over and there are none, placeholders take
 * their place: six for a "preview", one for any other type. While loading, an empty list stays
 * empty.
 */
import type { ComponentType } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import type { UsageApp } from '@/core/usage'

interface Props {
  data: readonly UsageApp[]
  ListItem: ComponentType<{ app: UsageApp }>
  PlaceHolderView: ComponentType
  /** Without games a "preview" is full of placeholders, and any other list has one. */
  placeHolderType: string
  /**
   * Counts as true when left out, so placeholders show only where a caller passes false.
   */
  isLoading?: boolean
}

const COLUMNS = 3

/** Games that are on the phone. */
export function PreviewList({ data, ListItem, PlaceHolderView, placeHolderType, isLoading = true }: Props) {
  // The items are undefined on purpose: `renderItem` tells a placeholder from a game by that, and
  // the key falls back to the index.
  const placeholders = new Array<undefined>(placeHolderType === 'preview' ? 6 : 1).fill(undefined)
  return (
    <FlatList<UsageApp | undefined>
      data={data.length || isLoading ? data : placeholders}
      numColumns={COLUMNS}
      keyExtractor={(app, index) => app?.packageName ?? `${index}`}
      renderItem={({ item }) => (item ? <ListItem app={item} /> : <PlaceHolderView />)}
      showsVerticalScrollIndicator={false}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.rows}
    />
  )
}

const { spacing5 } = appTheme.sizes

const styles = StyleSheet.create({
  rows: { flexGrow: 1, justifyContent: 'center', gap: spacing5, paddingVertical: spacing5 },
  row: { justifyContent: 'space-evenly' },
})
