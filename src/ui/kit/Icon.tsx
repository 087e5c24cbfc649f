import type { ComponentType } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { PlainImage } from '@/platform/components/PlainImage'
import { VectorImage } from '@/platform/components/VectorImage'
import type { DrawingProps } from './AppIcons'

/** The inside of an SVG file, as each module of '@iconify-icons/ph' holds one. What is "currentColor" there takes the icon's. */
interface Vector {
  width?: number
  height?: number
  body: string
}

/** A symbol, a drawing of our own, or a picture. */
export type Picture = Vector | ComponentType<DrawingProps> | ImageSourcePropType

interface Props {
  image: Picture
  size?: number
  /** Symbols take it; pictures keep their own colours. */
  color?: string
  /** Sets a symbol off from its ground. */
  outlineColor?: string
}

export function Icon({ image, size = 24, color = appTheme.colors.onSurface, outlineColor }: Props) {
  if (typeof image === 'function') {
    const Drawing = image
    return <Drawing width={size} height={size} color={color} />
  }
  if (isVector(image)) return <VectorImage markup={toMarkup(image, color, outlineColor)} size={size} />
  return <PlainImage source={image} style={{ width: size, height: size }} resizeMode="contain" />
}

const isVector = (image: Picture): image is Vector => typeof image === 'object' && 'body' in image && !('uri' in image)

function toMarkup({ width = 256, height = width, body }: Vector, color: string, outlineColor?: string): string {
  const shape = body.replaceAll('currentColor', color)
  if (!outlineColor) return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shape}</svg>`
  const outline = `<g stroke="${outlineColor}" stroke-width="44" stroke-linejoin="round">${shape}</g>`
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-12 -12 ${width + 24} ${height + 24}">${outline}${shape}</svg>`
}
