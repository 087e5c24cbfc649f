import { NavigationRouteContext } from '@react-navigation/native'
import { View } from 'react-native'
import { Prepared, type PreparedProps } from './Prepared'

/** For examples of whole pages, with the parameters of their route. */
export const OnPhone = ({ params, ...props }: PreparedProps & { params?: object }) => (
  <View style={{ height: 892, margin: -16 }}>
    <NavigationRouteContext value={{ key: 'page', name: 'page', params }}>
      <Prepared {...props} />
    </NavigationRouteContext>
  </View>
)
