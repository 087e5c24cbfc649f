/*
 * Sample views of coin amounts, coin counters and countdowns, each entry a component under its
 * display name. They are static except for the countdowns, which run against the real clock.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { TextVariants } from '../texts/TextVariants'
import { CoinAmountVariants as Amount } from './CoinAmountVariants'
import { CoinCounterVariants as Counter } from './CoinCounterVariants'
import { CountdownTimer } from './CountdownTimer'

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const

export const examples = {
  // The amounts grow from two digits to seven, which shows how each size copes with its width; the
  // second row compares the states on one amount.
  Amounts: () => (
    <View style={{ gap: 12 }}>
      <View style={row}>
        <Amount.ExtraSmall coins={60} />
        <Amount.Small coins={600} />
        <Amount.Medium coins={6000} isIconRight={false} />
        <Amount.BodyMedium coins={6000} />
        <Amount.Large coins={1_225_100} isIconRight={false} />
      </View>
      <View style={row}>
        <Amount.Medium coins={300} state="highlighted" />
        <Amount.Medium coins={300} state="strikethrough" />
        <Amount.Medium coins={300} state="disabled" />
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <Amount.Previous coins={300} />
          <Amount.Small coins={900} />
        </View>
      </View>
    </View>
  ),
  Counters: () => (
    <View style={row}>
      <Counter.Filled onPress={() => {}} />
      <Counter.Outlined onPress={() => {}} />
      <Counter.LargeIcon />
    </View>
  ),
  Countdowns: function Countdowns() {
    // Kept in state, so that another render doesn't push the goal away. It lies 26 hours ahead,
    // and the countdown starts at about two, since it leaves the whole day out.
    const [goal] = useState(() => new Date(Date.now() + 26 * 3_600_000))
    return (
      <View style={{ gap: 12 }}>
        <CountdownTimer goal={goal} separator />
        <CountdownTimer goal={goal} textComponent={TextVariants.TitleSmall} />
      </View>
    )
  },
}
