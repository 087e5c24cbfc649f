import { StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'

/** Rays that run out from behind a picture. */
export const Sunburst = ({ size, color }: { size: number; color: string }) => (
  <View aria-hidden style={[StyleSheet.absoluteFill, styles.centred]}>
    <Svg width={size} height={size} viewBox="-50 -50 100 100" style={styles.rays}>
      <Path d={RAYS} fill={color} opacity={0.25} />
    </Svg>
  </View>
)

/** Twelve, each as wide as the gap beside it. */
const RAYS = Array.from({ length: 12 }, (_, ray) => {
  const corner = (angle: number) => [Math.cos(angle), Math.sin(angle)].map(length => (50 * length).toFixed(1)).join(' ')
  const angle = (ray / 6) * Math.PI
  return `M0 0L${corner(angle)}L${corner(angle + Math.PI / 12)}Z`
}).join('')

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  // They may be wider than their room, which cuts them off.
  rays: { flexShrink: 0 },
})
