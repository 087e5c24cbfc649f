/*
 * Draws the strip along the top of the sheet. It observes the store, so the rim is repainted when
 * backdropColor changes; while that is empty or unset, the theme's primary colour is used.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'

const { colors, sizes } = appTheme

/** The upper edge of the sheet: a rim in the colour of the content, and the bar to pull at. */
export const BottomSheetBackDrop = observer(() => {
  const { bottomSheetStore } = useDependencies()
  return (
    <View style={[styles.rim, { backgroundColor: bottomSheetStore.backdropColor || colors.primary }]}>
      <View style={styles.panel}>
        <View style={styles.handle} />
      </View>
    </View>
  )
})

/**
 * The panel starts 3 points below the rim's top, which leaves a thin line of the rim's colour
 * above it. It ends at 3 + 32 = 35, past the rim's 32, so no gap shows where the content begins.
 */
const styles = StyleSheet.create({
  rim: { height: 32, borderTopLeftRadius: sizes.radius8, borderTopRightRadius: sizes.radius8 },
  panel: {
    height: 32,
    marginTop: 3,
    marginBottom: -1,
    alignItems: 'center',
    borderTopLeftRadius: sizes.radius7,
    borderTopRightRadius: sizes.radius7,
    backgroundColor: colors.primarySurface,
  },
  handle: {
    width: 61,
    height: 5,
    marginTop: sizes.spacing2,
    borderRadius: sizes.radius2,
    backgroundColor: colors.onPrimarySurface,
    opacity: 0.2,
  },
})
