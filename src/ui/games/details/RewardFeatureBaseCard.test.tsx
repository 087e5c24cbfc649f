/*
 * Renders two cards in the started app and checks what they show and what they report. Both cards
 * have an active booster, but only the second has a text for it and only the first has an event.
 */
import { screen } from '@testing-library/react'
import { Text } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { renderScreen } from '@/testing/renderScreen'
import { startApp } from '@/testing/startApp'
import { RewardFeatureCard } from './RewardFeatureCard'

test('a card is reported once, and shows its booster only with words for it', async () => {
  const { phone } = await startApp()
  const card = {
    title: 'Quests',
    coinsAmount: 61_000,
    boostIcon: <Text>bolt</Text>,
    cardShowEvent: QVEvents.PLAYTIME_CARD_SHOW,
  }
  await renderScreen(
    <>
      <RewardFeatureCard {...card} isAnyBoosterActive boostText="" />
      <RewardFeatureCard {...card} cardShowEvent={undefined} isAnyBoosterActive boostText="Doubled" />
    </>,
  )
  expect(screen.getAllByText('61,000')).toHaveLength(2)
  expect(screen.getAllByText('bolt')).toHaveLength(1)
  // One call for two cards: the card without an event must publish nothing.
  expect(phone.callsOf('kestrava', 'publishEvent')).toHaveLength(1)
})
