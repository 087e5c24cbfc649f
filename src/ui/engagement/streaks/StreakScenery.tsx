import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { Icon, Pictures } from '@/ui/kit'
import { Sunburst } from '@/ui/sheets/Sunburst'

const LARGEST = 180

/** The picture of the streaks, with rays behind it that fade into the page. */
export const StreakScenery = ({ height }: { height: number }) => (
  <View aria-hidden style={[styles.scene, { height }]}>
    <Sunburst size={800} color={appTheme.colors.customYellow} />
    <LinearGradient colors={['#0000', '#000']} style={StyleSheet.absoluteFill} />
    <Icon image={Pictures.streaks} size={Math.min(height * 0.8, LARGEST)} />
  </View>
)

const styles = StyleSheet.create({
  scene: { width: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
