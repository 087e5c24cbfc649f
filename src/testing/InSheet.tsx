import { View } from 'react-native'
import { Prepared, type PreparedProps } from './Prepared'

/** For examples of contents: as wide and as high as the open sheet, without its upper edge. */
export const InSheet = (props: PreparedProps) => (
  <View style={{ minHeight: 448, marginHorizontal: -16 }}>
    <Prepared {...props} />
  </View>
)
