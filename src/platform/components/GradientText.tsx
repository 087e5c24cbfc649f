import MaskedView from '@react-native-masked-view/masked-view'
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import { Text, type TextProps } from 'react-native'

export type GradientTextProps = TextProps & Pick<LinearGradientProps, 'colors' | 'locations' | 'start' | 'end'>

/** A text whose letters show a gradient. */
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
