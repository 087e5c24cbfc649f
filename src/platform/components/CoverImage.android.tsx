/*
 * Draws the picture with React Native's own image, which covers its room by default.
 */
import { Image } from 'react-native'
import type { CoverImageProps } from './CoverImage'

export const CoverImage = ({ address, style }: CoverImageProps) => <Image source={{ uri: address }} style={style} />
