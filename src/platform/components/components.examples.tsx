/*
 * Maps titles to functions that each draw one kind of component with sample values. The first
 * three only draw, while the web page and the date picker keep state to show what the component
 * calls back with. Addresses are put together from `settings` when an example is drawn, not when
 * the module loads.
 */
import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import { settings } from '@/core/settings'
import { Blurred } from './Blurred'
import { DatePicker } from './DatePicker'
import { GradientText } from './GradientText'
import { RemoteAnimation } from './RemoteAnimation'
import { WebPage } from './WebPage'

const white = { color: '#FFFFFF' }
const words = 'From lime to lilac'
const square = { width: 96, height: 96 }

/**
 * Some of these call `useState`, so each has to be drawn as a component: called as a plain
 * function, it would mix its hooks with the caller's.
 */
export const examples = {
  'Gradient text': () => (
    <GradientText colors={['#9FF300', '#B985FF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={{ fontSize: 40 }}>
      {words}
    </GradientText>
  ),
  'Blurred ground': () => (
    <View style={{ height: 80, justifyContent: 'center' }}>
      <Blurred intensity={30} glassStyle={{ position: 'absolute', inset: 0, left: '50%' }}>
        <Text style={[white, { fontSize: 40 }]}>Behind the glass</Text>
      </Blurred>
    </View>
  ),
  'Remote animations': () => (
    <View style={{ flexDirection: 'row' }}>
      {['loading_spinner', 'streaks_icon', 'extra_bonus_lightning'].map(name => (
        <RemoteAnimation key={name} address={`${settings.ANIMATION_URL}/${name}.json`} style={square} />
      ))}
      <RemoteAnimation
        address={`${settings.ANIMATION_URL}/loading_spinner.json`}
        colors={{ 'Foreground ring': '#B985FF', 'Background ring': '#FFFFFF' }}
        style={square}
      />
    </View>
  ),
  'Web page': () => {
    // Shows above the page what `onNavigate` reported last, and is empty until then.
    const [address, setAddress] = useState('')
    return (
      <View style={{ height: 480 }}>
        <Text style={white}>{address}</Text>
        <WebPage
          address={`${settings.API_URL}/payout/v1/paypal/auth`}
          scriptFor={() => "document.querySelector('h1').append(' (script ran)')"}
          allows={url => !url.endsWith('cancel')}
          onNavigate={({ url }) => setAddress(url)}
        />
      </View>
    )
  },
  'Date picker': () => {
    const [isOpen, setIsOpen] = useState(false)
    // Months count from 0: this is 17 May 2000, which lies between the limits below, 1 January
    // 1940 and 1 January 2006.
    const [day, setDay] = useState(new Date(2000, 4, 17))
    return (
      <Pressable role="button" onPress={() => setIsOpen(true)}>
        <Text style={white}>{day.toDateString()}</Text>
        {isOpen && (
          <DatePicker
            value={day}
            earliest={new Date(1940, 0, 1)}
            latest={new Date(2006, 0, 1)}
            onPick={picked => {
              setDay(picked)
              // The picker exists only while `isOpen` is true, so a pick has to reset it just as a
              // cancel does.
              setIsOpen(false)
            }}
            onCancel={() => setIsOpen(false)}
          />
        )}
      </Pressable>
    )
  },
}
