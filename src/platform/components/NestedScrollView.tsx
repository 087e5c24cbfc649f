/** On a phone the outer gesture would take the touch away from a plain one. */
export { ScrollView as NestedScrollView } from 'react-native-gesture-handler'
