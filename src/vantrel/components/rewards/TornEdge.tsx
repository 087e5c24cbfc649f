import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Line, Svg } from 'react-native-svg'
import { appTheme } from '@/core/theme/appTheme'

interface Props {
  vertical?: boolean
  /** Of the half circles that are punched out of the ticket at both ends. */
  radius: number
  /** Between the edge of the ticket and the first dash. */
  inset: number
}

const { primarySurface } = appTheme.colors

/** Where the stub of a ticket is torn off. Takes no room; the ticket itself must hide what hangs over. */
export function TornEdge({ vertical = false, radius, inset }: Props) {
  const hole: ViewStyle = { ...styles.hole, width: 2 * radius, height: 2 * radius, borderRadius: radius }
  const across = vertical ? { left: -radius } : { top: -radius }
  return (
    <View aria-hidden style={styles.edge}>
      {/* A border along one side only isn't dashed on Android. */}
      <View
        style={[
          styles.line,
          vertical
            ? { top: inset, bottom: inset, left: -1, width: 2 }
            : { left: inset, right: inset, top: -1, height: 2 },
        ]}
      >
        <Svg width="100%" height="100%">
          <Line
            x1={vertical ? 1 : 0}
            y1={vertical ? 0 : 1}
            x2={vertical ? 1 : '100%'}
            y2={vertical ? '100%' : 1}
            stroke={primarySurface}
            strokeWidth={2}
            strokeDasharray="5 4"
          />
        </Svg>
      </View>
      <View style={[hole, across, vertical ? { top: -radius } : { left: -radius }]} />
      <View style={[hole, across, vertical ? { bottom: -radius } : { right: -radius }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  edge: { alignSelf: 'stretch' },
  line: { position: 'absolute' },
  hole: { position: 'absolute', backgroundColor: primarySurface },
})
