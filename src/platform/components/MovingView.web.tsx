import type { ComponentProps } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type Animated from 'react-native-reanimated'

type Css = Record<string, unknown>

/**
 * Moves as the animation and transition properties of its style say. A browser knows these by itself: the app starts
 * sooner without the library that does it on phones.
 */
export function MovingView({ style, ...view }: ComponentProps<typeof Animated.View>) {
  const { animationName, ...css } = (StyleSheet.flatten(style as ViewStyle) ?? {}) as Css
  for (const [name, value] of Object.entries(css)) {
    if (/^(animation|transition)(Duration|Delay)$/.test(name)) css[name] = `${value}ms`
    if (name === 'transitionProperty') css[name] = [value].flat().map(hyphenate).join()
  }
  return <View {...(view as object)} style={[animationName ? getAnimation(animationName) : undefined, css]} />
}

const hyphenate = (name: unknown) => String(name).replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)

const animations: Record<string, ViewStyle> = {}

/** The browser gets each animation once. */
function getAnimation(keyframes: unknown): ViewStyle {
  const key = JSON.stringify(keyframes)
  animations[key] ??= makeAnimation(key)
  return animations[key]
}

function makeAnimation(keyframes: string): ViewStyle {
  // Here nobody else turns the parts of a transform into the text that a browser reads.
  const animationKeyframes = JSON.parse(keyframes, (name, value) => (name === 'transform' ? toText(value) : value))
  return StyleSheet.create({ moving: { animationKeyframes } as ViewStyle }).moving
}

const toText = (transform: Record<string, string | number>[]) =>
  transform
    .flatMap(part => Object.entries(part))
    .map(([name, value]) => `${name}(${value}${typeof value === 'number' && /^translate/.test(name) ? 'px' : ''})`)
    .join(' ')

/** Whether the user wants things to stand still. */
export const useReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches

export const cubicBezier = (...points: [x1: number, y1: number, x2: number, y2: number]) =>
  `cubic-bezier(${points.join()})` as unknown as ReturnType<typeof import('react-native-reanimated').cubicBezier>
