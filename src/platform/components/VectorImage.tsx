/*
 * Draws SVG markup in a square whose sides are `size` long.
 */
import { SvgXml } from 'react-native-svg'

export interface VectorImageProps {
  /** An SVG file. */
  markup: string
  size: number
}

export const VectorImage = ({ markup, size }: VectorImageProps) => <SvgXml xml={markup} width={size} height={size} />
