/*
 * Lets a viewer open any content of the bottom sheet by hand, with one button for each state,
 * through the same store that the app uses.
 */
import { View } from 'react-native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { TextVariants, Touchable } from '@/ui/kit'
import { BottomSheetHandler } from './BottomSheetHandler'

/**
 * A numeric enum lists its members in both directions, by name and by number. Entries whose value
 * is a string are the reverse ones, and the check for a number leaves them out.
 */
export const examples = {
  'Any content': function Contents() {
    const { bottomSheetStore } = useDependencies()
    return (
      <View style={{ height: 720, flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        <BottomSheetHandler />
        {Object.entries(BottomSheetContentState).map(
          ([name, state]) =>
            typeof state === 'number' && (
              <Touchable key={name} onPress={() => bottomSheetStore.setBottomSheetContent(state)}>
                <TextVariants.BodyExtraSmall text={name} />
              </Touchable>
            ),
        )}
      </View>
    )
  },
}
