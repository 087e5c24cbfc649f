import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { useFingerlessPresses } from '@/platform/focus'
import { ignoreRelease } from '@/platform/ignoreRelease'
import { RepeatedPresses } from './RepeatedPresses'

/** Around the whole app, so that no button has to guard itself: a double press may close a sheet over "Cash Out". */
export function PressFilter({ children }: { children: ReactNode }) {
  const [{ isMistaken }] = useState(() => new RepeatedPresses())
  return (
    <View
      style={{ flex: 1 }}
      // Who takes a touch here keeps it from all that lies beneath.
      onStartShouldSetResponderCapture={({ nativeEvent: { timestamp, pageX, pageY } }) => {
        const isIgnored = isMistaken({ time: timestamp, place: { pageX, pageY } })
        if (isIgnored) ignoreRelease()
        return isIgnored
      }}
      {...useFingerlessPresses(isMistaken)}
    >
      {children}
    </View>
  )
}
