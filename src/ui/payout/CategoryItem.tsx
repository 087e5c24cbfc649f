/*
 * Draws one square category tab with a picture and a title. The merchant's name is looked up in
 * CategoryMap, which supplies both. The parent holds the selection; a selected tab changes its
 * colours and stops taking presses.
 */
import { Image, Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native'
import type { MerchantTypeData } from '@/core/backendRecords'
import { ClassicColors } from '@/core/theme/ClassicColors'
import { ClassicDimensions } from '@/core/theme/ClassicDimensions'
import { ClassicFonts } from '@/core/theme/ClassicFonts'
import { startFonts, useFonts } from '@/ui/kit/useFonts'
import { CARDS_IN_VIEW } from '@/util/payout/categoryRow'
import { CategoryMap } from '@/util/payout/voucherCategories'

/**
 * Starts once, when the module loads, so all tabs wait for the same font.
 */
const font = startFonts({
  [ClassicFonts.medium]: require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf'),
})

interface Props {
  /**
   * Has to match a key of CategoryMap exactly, or the tab isn't drawn.
   */
  category: Pick<MerchantTypeData, 'merchantName'>
  isSelected?: boolean
  onClick: () => void
}

/** A shop category in the row of tabs above the vouchers. */
export function CategoryItem({ category, isSelected = false, onClick }: Props) {
  // Follows the window, so the tabs resize when the phone is turned; the aspect ratio of 1 sets
  // the height.
  const { width } = useWindowDimensions()
  const hasFont = useFonts(font)
  const entry = CategoryMap[category.merchantName]
  // Stands after the hooks, which must run on every render, even for an unknown name.
  if (!entry) return null

  // A title with a space may take two lines. A single word gets one and shrinks to fit, instead of
  // breaking in the middle.
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      disabled={isSelected}
      onPress={onClick}
      style={[styles.tile, { width: width / CARDS_IN_VIEW }, isSelected && styles.selectedTile]}
    >
      <Image source={entry.imagePath} style={styles.picture} />
      <Text
        adjustsFontSizeToFit
        numberOfLines={entry.title.includes(' ') ? 2 : 1}
        style={[styles.title, hasFont && styles.font, isSelected && styles.selectedTitle]}
      >
        {entry.title}
      </Text>
    </Pressable>
  )
}

/**
 * The tile always has a border of 2, transparent until selected, so selecting it doesn't shift its
 * content.
 */
const styles = StyleSheet.create({
  tile: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ClassicDimensions.gap_2,
    padding: ClassicDimensions.gap_1,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: ClassicDimensions.card_border_radius,
    backgroundColor: ClassicColors.category_background_default,
  },
  selectedTile: {
    borderColor: ClassicColors.category_border_color,
    backgroundColor: ClassicColors.category_background_selected,
  },
  picture: { width: 48, height: 38 },
  title: {
    color: ClassicColors.category_title_color,
    fontSize: ClassicDimensions.text_small,
    lineHeight: 11,
    // The lines are too low for a g, which would be cut off at the bottom.
    paddingBottom: 2,
    textAlign: 'center',
  },
  font: { fontFamily: ClassicFonts.medium },
  selectedTitle: { color: ClassicColors.category_title_selected_color },
})
