/*
 * Shows the picture in three states side by side: with a height of 0, which becomes a square of
 * 70, covering 180 by 70, and without a url, where a spinner stands.
 */
import { View } from 'react-native'
import { makePartnerApp } from '@/testing/records'
import { ImageViewWithLoader } from './ImageViewWithLoader'

const { iconUrl, landscapeImageUrl } = makePartnerApp()

export const examples = {
  'There and on its way': () => (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <ImageViewWithLoader url={iconUrl} width={70} height={0} borderRadius={12} />
      <ImageViewWithLoader url={landscapeImageUrl} width={180} height={70} borderRadius={12} resizeMode="cover" />
      <ImageViewWithLoader width={70} height={70} />
    </View>
  ),
}
