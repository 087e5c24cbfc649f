/*
 * Draws a game's landscape picture, centred and half as high as it is wide.
 */
import type { PartnerApp } from '@/core/partnerApp'
import { ImageViewWithLoader } from '@/ui/kit'

interface Props {
  partnerApp: PartnerApp
  width: number
  borderRadius?: number
  resizeType?: 'cover' | 'contain'
}

/** The wide picture of a game. */
export function PartnerAppFeatureImage({ partnerApp, width, borderRadius, resizeType }: Props) {
  // A width of 320 gives a height of 160. A negative width, from a window narrower than its
  // margins, gives 0.
  return (
    <ImageViewWithLoader
      url={partnerApp.landscapeImageUrl}
      width={width}
      height={Math.max(width / 2, 0)}
      borderRadius={borderRadius}
      resizeMode={resizeType}
      style={{ alignSelf: 'center' }}
    />
  )
}
