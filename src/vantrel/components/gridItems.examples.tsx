/*
 * Shows the grid items side by side, and the placeholder for an empty list on its own.
 */
import { View } from 'react-native'
import {
  DiscoverPlaceholderItem,
  DiscoverScreenListItem,
  PreviewPlaceholderItem,
  PreviewScreenListItem,
} from './gridItems'

/** One lilac pixel. */
const icon = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGPY2fofAAQ4Aj5Tacp8AAAAAElFTkSuQmCC'

export const examples = {
  // The second name is too long for its narrow item, which shows how the text is cut off.
  Games: () => (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <DiscoverScreenListItem app={{ appName: 'Word Orchard', icon }} />
      <PreviewScreenListItem app={{ appName: 'The Longest Name of Any Game', icon }} />
      <PreviewPlaceholderItem />
    </View>
  ),
  'No games': () => <DiscoverPlaceholderItem />,
}
