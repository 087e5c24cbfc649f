/*
 * Draws a list of two items and returns the last report of what is viewable, or undefined if there
 * was none.
 */
import { act, render } from '@testing-library/react'
import { Text } from 'react-native'
import { LongList } from './LongList'

async function getSeenItems() {
  const onViewableItemsChanged = jest.fn()
  // With waitForInteraction the list would stay silent here, since nothing scrolls or records an
  // interaction.
  const viewability = [{ viewabilityConfig: { waitForInteraction: false }, onViewableItemsChanged }]
  await act(async () => {
    render(
      <LongList
        data={['wallet', 'gift']}
        keyExtractor={item => item}
        renderItem={({ item }) => <Text>{item}</Text>}
        viewabilityConfigCallbackPairs={viewability}
      />,
    )
  })
  return onViewableItemsChanged.mock.lastCall?.[0].viewableItems
}

test('a list tells which items show before anybody touches it', async () => {
  expect(await getSeenItems()).toMatchObject([{ item: 'wallet' }, { item: 'gift' }])
})

test('nothing is seen of a list whose page was left', async () => {
  // An empty DOMRect has a height of 0, at which the list returns before it calls back.
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect())
  expect(await getSeenItems()).toBeUndefined()
})
