import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { ignoreRelease } from '@/platform/ignoreRelease'
import { RepeatedTouches } from './RepeatedTouches'

/** Around the whole app, so that no button has to guard itself: a double touch may close a sheet over "Cash Out". */
export function TouchFilter({ children }: { children: ReactNode }) {
  const [touches] = useState(() => new RepeatedTouches())
  return (
    <View
      style={{ flex: 1 }}
      // Who takes a touch here keeps it from all that lies beneath.
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        const isMistaken = touches.isMistaken(nativeEvent)
        if (isMistaken) ignoreRelease()
        return isMistaken
      }}
    >
      {children}
    </View>
  )
}
