/*
 * Draws the tabs at the bottom of the screen and holds no state of its own. The owner passes the
 * route names, the index of the selected one and a callback that is told the index pressed. Each
 * name is looked up in TABS, which gives the label and the two symbols, and the selected tab gets
 * the filled symbol on a coloured ground. A press changes nothing here until the owner passes
 * another index.
 */
import compass from '@iconify-icons/ph/compass'
import compassFill from '@iconify-icons/ph/compass-fill'
import controller from '@iconify-icons/ph/game-controller'
import controllerFill from '@iconify-icons/ph/game-controller-fill'
import gift from '@iconify-icons/ph/gift'
import giftFill from '@iconify-icons/ph/gift-fill'
import smiley from '@iconify-icons/ph/smiley'
import smileyFill from '@iconify-icons/ph/smiley-fill'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { Icon } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { ROUTES, type TabRoutes } from '@/util/navigation/routes'

/** The label, and the symbol without and with the focus. */
const TABS = {
  [ROUTES.GAME_LIST]: ['HEADER_DISCOVER', compass, compassFill],
  [ROUTES.GAMES_STACK]: ['VANTREL_HEADER_GAMES', controller, controllerFill],
  [ROUTES.REWARDS]: ['NAVIGATION_REWARDS', gift, giftFill],
  [ROUTES.PROFILE]: ['NAVIGATION_PROFILE', smiley, smileyFill],
} as const satisfies Record<keyof TabRoutes, unknown>

interface Props {
  /**
   * The tabs stand in the order of this list, and each name also serves as a React key, so none
   * may occur twice.
   */
  names: string[]
  /**
   * Counts from 0 within names. An index outside the list leaves every tab unselected.
   */
  selected: number
  onPress: (index: number) => void
}

export function TabBar({ names, selected, onPress }: Props) {
  // The space the phone needs at the bottom is added to the height and also kept free as padding.
  // With an inset of 34 the bar is 66 + 34 = 100 high, and the tabs still have only the upper 66,
  // the border included.
  const { bottom } = useSafeAreaInsets()
  return (
    <View role="tablist" style={[styles.bar, { height: TAB_BAR_HEIGHT + bottom, paddingBottom: bottom }]}>
      {names.map((name, index) => {
        const isSelected = index === selected
        // The cast hides from the compiler that names holds plain strings. A name without an entry
        // in TABS would throw here, so a new tab route needs its label and symbols there first.
        const [label, plain, filled] = TABS[name as keyof TabRoutes]
        return (
          <Pressable key={name} role="tab" aria-selected={isSelected} style={styles.tab} onPress={() => onPress(index)}>
            <View style={[styles.symbol, isSelected && styles.selected]}>
              {isSelected ? (
                <Icon image={filled} size={26} outlineColor={colors.onPrimary} />
              ) : (
                <Icon image={plain} size={26} />
              )}
            </View>
            {/* The bar is as high as it is, however large the phone writes. */}
            <TextBase variant="titleSmall" numberOfLines={1} allowFontScaling={false}>
              {i18n.t(label)}
            </TextBase>
          </Pressable>
        )
      })}
    </View>
  )
}

/**
 * TabBar reads these only when it is drawn, after the module has been evaluated, but the styles
 * below need them immediately. Keep this line above them.
 */
const { colors, sizes } = appTheme

/** For notices that float above the bar, without the phone's own keys below it. */
export const TAB_BAR_HEIGHT = 66

/**
 * The box around a symbol measures 64 by 32 with or without the selection, and both symbols are
 * drawn at 26, so choosing a tab changes colours and shape but does not shift the row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.dimSurface,
    backgroundColor: colors.primarySurface,
  },
  // A long label takes what the others leave free.
  tab: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: sizes.spacing1 },
  symbol: { width: 64, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: sizes.radius4 },
  selected: { backgroundColor: colors.primary },
})
