import { BackHandler } from 'react-native'

/** Android's back button: the latest handler is asked first, until one returns true. */
export function onBackButton(handle: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle)
  return () => subscription.remove()
}
