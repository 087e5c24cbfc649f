/** A scroll view inside something that is dragged: in a browser it has the first say by itself. */
export { ScrollView as NestedScrollView } from 'react-native'
