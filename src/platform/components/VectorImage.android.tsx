/*
 * Draws SVG markup in a square with `react-native-svg`.
 */
import { SvgXml } from 'react-native-svg'
import type { VectorImageProps } from './VectorImage'

export const VectorImage = ({ markup, size }: VectorImageProps) => <SvgXml xml={markup} width={size} height={size} />
