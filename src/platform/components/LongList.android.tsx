import Animated from 'react-native-reanimated'

export const LongList = Animated.FlatList
