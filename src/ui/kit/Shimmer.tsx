/*
 * Puts shimmering blocks where content is still loading, and gives way to the content when
 * `isLoading` is false. The exported components differ in where a block gets its size: from each
 * child, from the style of a card, or from the View around it. All end in Shimmer, which sweeps a
 * light across a clipped box, or lets it fade in and out for users who want less motion.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { MovingView, useReducedMotion } from '@/platform/components/MovingView'
import { hidden } from './hidden'

const { colors, sizes } = appTheme

interface Props {
  isLoading: boolean
  style?: StyleProp<ViewStyle>
  /** Of the blocks that stand for what is coming. */
  shimmerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** While loading, a shimmering block stands for each child, in its place and of its size. */
export function ShimmerView({ isLoading, style, shimmerStyle, children }: Props) {
  // Only elements get a block; a bare string or number is shown as it is, even while loading.
  return (
    <View style={style} aria-busy={isLoading}>
      {isLoading
        ? Children.map(children, child =>
            isValidElement<Styled>(child) ? <ShimmerBlock shimmerStyle={shimmerStyle}>{child}</ShimmerBlock> : child,
          )
        : children}
    </View>
  )
}

/** While loading, one shimmering block stands for a whole card. */
export function CardShimmerView({ isLoading, style, shimmerStyle, children }: Props) {
  // `style` is for the block alone: the loaded children come without a wrapper and bring their own
  // measures.
  return isLoading ? <Shimmer style={[styles.card, shimmerStyle, style]} /> : children
}

export function ShimmerElement({ isLoading, style, children }: Omit<Props, 'shimmerStyle'>) {
  // Here the View keeps `style` in both states, so a size given there holds when the content
  // arrives.
  return <View style={style}>{isLoading ? <Shimmer style={styles.element} /> : children}</View>
}

interface Styled {
  style?: StyleProp<ViewStyle>
}

/** The child itself gives the block its size, unseen. */
function ShimmerBlock({
  shimmerStyle,
  children,
}: {
  shimmerStyle?: StyleProp<ViewStyle>
  children: ReactElement<Styled>
}) {
  // One flat object, as a style may also be a nested array, and its entries are sorted by name
  // below. The block takes margins, flex and sizes, to lie where the child would; padding and
  // border widths stay with the child, which loses its margins.
  const style = StyleSheet.flatten(children.props.style) ?? {}
  return (
    <View {...hidden(true)} style={[styles.card, shimmerStyle, without(style, /^padding|^border.*Width/)]}>
      <View style={styles.unseen}>{cloneElement(children, { style: without(style, /^margin/) })}</View>
      <Shimmer style={StyleSheet.absoluteFill} />
    </View>
  )
}

/**
 * `names` must not have the g flag: `test` would then go on from its last match and miss entries.
 */
const without = (style: ViewStyle, names: RegExp): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([name]) => !names.test(name)))

function Shimmer({ style }: { style?: StyleProp<ViewStyle> }) {
  const isStill = useReducedMotion()
  return (
    <View style={[styles.shimmer, style]}>
      <MovingView style={[StyleSheet.absoluteFill, { ...LOOP, animationName: isStill ? FADE : SWEEP }]}>
        <LinearGradient colors={LIGHT} locations={[0.3, 0.5, 0.7]} start={LEFT} end={RIGHT} style={styles.light} />
      </MovingView>
    </View>
  )
}

const LIGHT = [colors.shimmerBase, colors.shimmerHighlight, colors.shimmerBase] as const
const LEFT = { x: 0, y: 0.4 }
const RIGHT = { x: 1, y: 0.6 }

const LOOP = {
  animationDuration: 1300,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const
/**
 * In percent of the block's own width. The light lies between 0.3 and 0.7 of the gradient, so at
 * -70% it has just left on one side and at 70% on the other, and the jump back isn't seen. What
 * the gradient uncovers has the same base colour.
 */
const SWEEP = { from: { transform: [{ translateX: '-70%' }] }, to: { transform: [{ translateX: '70%' }] } } as const
/**
 * Begins and ends unseen, so that the loop has no jump either.
 */
const FADE = { '0%': { opacity: 0 }, '50%': { opacity: 1 }, '100%': { opacity: 0 } }

const styles = StyleSheet.create({
  shimmer: { overflow: 'hidden', backgroundColor: colors.shimmerBase },
  light: { flex: 1 },
  card: { overflow: 'hidden', borderRadius: sizes.radius4 },
  element: { flex: 1, alignSelf: 'stretch', borderRadius: sizes.radius2 },
  unseen: { opacity: 0, pointerEvents: 'none', flexGrow: 1 },
})
