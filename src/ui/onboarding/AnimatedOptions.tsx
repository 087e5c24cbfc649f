/*
 * Draws the radio tiles for age and gender. Both go through one shared Option and differ in their
 * layout, label and pressed opacity. No tile keeps state: the parent passes isSelected, and a
 * change of it swaps the style, which MovingView then animates.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { CSSTransitionProperties } from 'react-native-reanimated'
import { appTheme } from '@/core/theme/appTheme'
import { cubicBezier, MovingView } from '@/platform/components/MovingView'
import { Icon, TextVariants } from '@/ui/kit'
import type { Picture } from '@/ui/kit/Icon'

interface Props {
  label: string
  icon: Picture
  isSelected: boolean
  isDark: boolean
  onPress: () => void
}

/** One of several side by side. */
export const AnimatedAgeOption = (props: Props) => (
  <Option
    {...props}
    Label={props.isDark ? TextVariants.BodyLarge : TextVariants.TitleMedium}
    style={styles.age}
    contentStyle={styles.tall}
  />
)

/** One of several below each other. */
export const AnimatedGenderOption = (props: Props) => (
  <Option {...props} contentStyle={styles.wide} pressedOpacity={0.8} />
)

/** Grows and lights up once it is chosen. */
function Option({
  label,
  icon,
  isSelected,
  isDark,
  onPress,
  Label = TextVariants.TitleMedium,
  style,
  contentStyle,
  pressedOpacity = 0.7,
}: Props & {
  Label?: typeof TextVariants.TitleMedium
  /**
   * Goes on the pressable around the tile, so a width given here also sets the area that reacts to
   * touch.
   */
  style?: StyleProp<ViewStyle>
  contentStyle: ViewStyle
  pressedOpacity?: number
}) {
  // The order of the tile's styles matters: the selected one comes last, so its background beats
  // the dark one. The label follows suit: a dark tile has 'on-primary-surface' text until it is
  // selected, then 'on-primary'.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    >
      <MovingView style={[SPRINGING, styles.tile, isDark && styles.dark, contentStyle, isSelected && styles.selected]}>
        <Icon image={icon} size={28} />
        <Label text={label} style={{ color: isDark && !isSelected ? 'on-primary-surface' : 'on-primary' }} />
      </MovingView>
    </Pressable>
  )
}

const { colors, sizes } = appTheme

/**
 * The control value 1.56 lies above 1, so the curve overshoots: a chosen tile grows a little
 * beyond 1.05 before it settles. The shadow isn't listed and changes at once.
 */
const SPRINGING: CSSTransitionProperties = {
  transitionProperty: ['transform', 'backgroundColor', 'borderColor'],
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.34, 1.56, 0.64, 1),
}

const styles = StyleSheet.create({
  age: { width: '48%' },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: sizes.radius4,
    borderColor: colors.outline,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
    transform: [{ scale: 1 }],
  },
  dark: { backgroundColor: colors.tertiarySurface },
  tall: { minHeight: 65, padding: sizes.spacing1, gap: 2 },
  wide: { flexDirection: 'row', minHeight: 48, gap: sizes.spacing3 },
  selected: {
    borderColor: colors.primary,
    backgroundColor: colors.primary,
    boxShadow: '0 4px 12px rgba(159, 243, 0, 0.4)',
    transform: [{ scale: 1.05 }],
  },
})
