import type { ComponentType } from 'react'
import { Image, type ImageSourcePropType } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { appTheme } from '@/core/theme/appTheme'
import type { DrawingProps } from './AppIcons'

/** As each module of '@iconify-icons/ph' holds one. */
interface PhosphorSymbol {
  body: string
}

/** A symbol, a drawing of our own, or a picture. */
export type Picture = PhosphorSymbol | ComponentType<DrawingProps> | ImageSourcePropType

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
  if (isSymbol(image)) {
    return (
      <Svg width={size} height={size} viewBox={outlineColor ? '-12 -12 280 280' : '0 0 256 256'}>
        {outlineColor && (
          <Path d={outlineOf(image.body)} stroke={outlineColor} strokeWidth={44} strokeLinejoin="round" />
        )}
        <Path d={outlineOf(image.body)} fill={color} />
      </Svg>
    )
  }
  return <Image source={image} style={{ width: size, height: size }} resizeMode="contain" />
}

const isSymbol = (image: Picture): image is PhosphorSymbol =>
  typeof image === 'object' && 'body' in image && !('uri' in image)

/** Each symbol is one shape, though a few come in several pieces. */
const outlineOf = (body: string) => Array.from(body.matchAll(/ d="([^"]+)"/g), ([, outline]) => outline).join('')
