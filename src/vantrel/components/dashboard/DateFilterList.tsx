/*
 * Shows a row of chips that scrolls sideways, one for each period, and moves the selected one to
 * the middle. The selection belongs to the parent: a press only calls `onSelect`, and highlight
 * and scrolling follow when the new `selected` comes back as a prop.
 */
import { useCallback, useEffect, useRef } from 'react'
import { FlatList, Pressable, StyleSheet } from 'react-native'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { TextVariants } from '@/ui/kit'
import { FilterValue } from '../../domain/rules/dashboardPeriods'

/**
 * `satisfies` makes the compiler ask for a label for each period, so one that is added without a
 * label fails to build.
 */
const LABELS = {
  [FilterValue.ALL_TIME]: 'VANTREL_TIME_FILTER_ALL',
  [FilterValue.TODAY]: 'VANTREL_TIME_FILTER_TODAY',
  [FilterValue.LAST_7_DAYS]: 'VANTREL_TIME_FILTER_LAST_7_DAYS',
  [FilterValue.LAST_30_DAYS]: 'VANTREL_TIME_FILTER_LAST_30_DAYS',
} satisfies Record<FilterValue, TranslationKey>

/**
 * The chips stand in this order, and the index that is scrolled to refers to it.
 */
const PERIODS = Object.values(FilterValue)

interface Props {
  selected: FilterValue
  onSelect: (period: FilterValue) => void
}

/** The chips that choose a period. The chosen one comes to the middle. */
export function DateFilterList({ selected, onSelect }: Props) {
  const list = useRef<FlatList<FilterValue>>(null)

  // A stable function, so the effect below runs on mounting and on a new selection but not on each
  // render. `?.` covers a retry whose timer fires when the list is already gone.
  const bringToMiddle = useCallback((index: number) => list.current?.scrollToIndex({ index, viewPosition: 0.5 }), [])
  // On mounting, the chips may not be measured yet. The scroll then fails, and
  // `onScrollToIndexFailed` tries the same index again after 100 ms.
  useEffect(() => bringToMiddle(PERIODS.indexOf(selected)), [bringToMiddle, selected])

  // `data` is the same array on each render, so `extraData` has to tell the list that the
  // selection changed. Without it the old chip could stay highlighted.
  return (
    <FlatList
      ref={list}
      role="tablist"
      horizontal
      data={PERIODS}
      extraData={selected}
      keyExtractor={value => value}
      renderItem={({ item }) => (
        <Chip text={i18n.t(LABELS[item])} isSelected={item === selected} onPress={() => onSelect(item)} />
      )}
      // In its first moment the list doesn't know yet where its chips are.
      onScrollToIndexFailed={({ index }) => setTimeout(bringToMiddle, 100, index)}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.chips}
    />
  )
}

/**
 * Colours show the eye which chip is chosen, and `aria-selected` tells a screen reader.
 */
function Chip({ text, isSelected, onPress }: { text: string; isSelected: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      hitSlop={sizes.spacing1}
      style={[styles.chip, isSelected && styles.selected]}
      onPress={onPress}
    >
      {isSelected ? (
        <TextVariants.LabelLarge text={text} style={{ color: 'on-primary', textAlign: 'center' }} />
      ) : (
        <TextVariants.BodyLarge
          text={text}
          style={{ color: 'on-primary-surface', opacity: 0.4, textAlign: 'center' }}
        />
      )}
    </Pressable>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: sizes.spacing1, paddingTop: sizes.spacing1, paddingHorizontal: sizes.spacing4 },
  chip: {
    minWidth: 65,
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: sizes.radius5,
  },
  selected: { backgroundColor: colors.primary },
})
