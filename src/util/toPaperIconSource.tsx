/*
 * Wraps an icon component in a function that takes a size and a colour; strings, image sources and
 * undefined pass through unchanged. The colour goes to both `fill` and `color`, whichever the
 * drawing reads.
 */
import type { ComponentType, ReactNode } from 'react'
import type { ImageSourcePropType } from 'react-native'

type Drawing = ComponentType<{ width: number; height: number; fill: string; color: string }>
type KitDrawing = (props: { size: number; color: string }) => ReactNode

/** A picture in the form that the component kit's buttons take. */
export function toPaperIconSource(
  icon?: string | ImageSourcePropType | Drawing,
): string | ImageSourcePropType | KitDrawing | undefined {
  if (typeof icon !== 'function') return icon
  const Icon = icon
  return ({ size, color }) => <Icon width={size} height={size} fill={color} color={color} />
}
