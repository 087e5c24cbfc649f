/*
 * Shows a gradient through the letters of a text. The text is drawn twice with the same
 * properties, as the mask and invisibly inside the gradient, so that both have the same size.
 */
import MaskedView from '@react-native-masked-view/masked-view'
import { Text } from 'react-native'
import type { GradientTextProps } from './GradientText'
import { LinearGradient } from './LinearGradient'

export function GradientText({ colors, locations, start, end, style, ...text }: GradientTextProps) {
  return (
    <MaskedView maskElement={<Text {...text} style={style} />}>
      <LinearGradient colors={colors} locations={locations} start={start} end={end}>
        {/* Gives the gradient the size of the text. */}
        <Text {...text} style={[style, { opacity: 0 }]} />
      </LinearGradient>
    </MaskedView>
  )
}
