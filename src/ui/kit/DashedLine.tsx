import { StyleSheet, View } from 'react-native'

/** Android dashes a border only where it goes all the way around: this shows the upper edge of such a one. */
export const DashedLine = ({ color }: { color: string }) => (
  <View style={styles.line}>
    <View style={[styles.box, { borderColor: color }]} />
  </View>
)

const styles = StyleSheet.create({
  line: { height: 1, overflow: 'hidden' },
  box: { height: 4, borderWidth: 1, borderStyle: 'dashed' },
})
