/*
 * Shows the placeholders of Shimmer: blocks that take their size from children, one for a card and
 * one for an element. The first example ends with the same boxes loaded, to compare them with
 * their blocks.
 */
import { View } from 'react-native'
import { CardShimmerView, ShimmerElement, ShimmerView } from './Shimmer'
import { TextVariants } from './texts/TextVariants'

const box = { flex: 1, height: 64, borderRadius: 16, backgroundColor: '#1D1E21' }

/**
 * In the second group the block takes the marginLeft of 16 and the unseen child keeps the padding
 * of 16. With either on both, that side would get 32.
 */
export const examples = {
  'Blocks for children': () => (
    <View style={{ gap: 12 }}>
      <ShimmerView isLoading style={{ flexDirection: 'row', gap: 12 }}>
        <View style={box} />
        <View style={box} />
      </ShimmerView>
      <ShimmerView isLoading style={{ gap: 8, alignItems: 'flex-start' }}>
        <TextVariants.TitleMedium text="A title that takes its room" />
        <View style={{ padding: 16, marginLeft: 16 }}>
          <TextVariants.BodySmall text="Padding counts once" />
        </View>
      </ShimmerView>
      <ShimmerView isLoading={false} style={{ flexDirection: 'row', gap: 12 }}>
        <View style={box} />
        <View style={box} />
      </ShimmerView>
    </View>
  ),
  'One for a card': () => <CardShimmerView isLoading style={{ height: 120 }} />,
  Element: () => <ShimmerElement isLoading style={{ height: 40, width: 120 }} />,
}
