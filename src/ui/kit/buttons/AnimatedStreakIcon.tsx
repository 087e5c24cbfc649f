import { View } from 'react-native'
import { RemoteAnimation } from '@/platform/components/RemoteAnimation'
import { getAnimationUrl } from '@/util/getAnimationUrl'
import type { DrawingProps } from '../AppIcons'

/** A flame that is higher than its icon: it burns beyond the upper edge. */
export function AnimatedStreakIcon({ width, height }: DrawingProps) {
  return (
    <View style={{ width, height, overflow: 'visible' }}>
      <RemoteAnimation
        address={getAnimationUrl('streaks_icon')}
        style={{ position: 'absolute', bottom: -5, width: '100%', height: '150%' }}
      />
    </View>
  )
}
