import { act, render } from '@testing-library/react'
import { Text } from 'react-native'
import { LongList } from './LongList'

test('a list tells which items show before anybody touches it', async () => {
  const onViewableItemsChanged = jest.fn()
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
  const [{ viewableItems }] = onViewableItemsChanged.mock.lastCall
  expect(viewableItems).toMatchObject([{ item: 'wallet' }, { item: 'gift' }])
})
