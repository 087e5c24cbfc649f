import { View } from 'react-native'
import { BottomSheetContentState } from '@/core/BottomSheetContentState'
import type { BottomSheetPayload } from '@/state/BottomSheetStore'
import { Prepared, type PreparedProps } from './Prepared'

/** For examples of contents: as wide and as high as the open sheet, without its upper edge. */
export const InSheet = ({ payload, prepare, children }: PreparedProps & { payload?: BottomSheetPayload }) => (
  <View style={{ minHeight: 448, marginHorizontal: -16 }}>
    <Prepared
      prepare={stores => {
        prepare?.(stores)
        const { bottomSheetStore: sheet } = stores
        // The other examples are still to show what they were given.
        const payloads = { ...sheet.bottomSheetPayload, ...payload }
        sheet.setBottomSheetContentWithPayLoad(BottomSheetContentState.COLLAPSED, payloads)
      }}
    >
      {children}
    </Prepared>
  </View>
)
