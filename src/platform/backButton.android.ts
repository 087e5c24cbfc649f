/*
 * Registers a handler for Android's back button and returns the function that removes it.
 */
import { BackHandler } from 'react-native'

export function onBackButton(handle: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle)
  return () => subscription.remove()
}
