import { Keyboard } from 'react-native'

/** Tells how much of the page's lower edge the keyboard covers, at every change. */
export function watchKeyboardInset(onChange: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => onChange(endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => onChange(0)),
  ]
  return () => {
    for (const subscription of subscriptions) subscription.remove()
  }
}
