import { NavigationContext, type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { useAppState } from '@/ui/hooks/useAppState'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { useSight } from '@/ui/hooks/useSight'
import { BottomSheet, type BottomSheetHandle } from '@/ui/sheets/BottomSheet'
import { BottomSheetBackDrop } from '@/ui/sheets/BottomSheetBackDrop'
import { bottomSheetContents } from './bottomSheetContents'

/** What a user hasn't seen may come again at once. Whoever keeps pressing is rid of it at the fifth time. */
const MOST_MISSES = 5

/** The app's one bottom sheet, which shows whatever the stores ask for. */
export const AppSheet = observer(() => {
  const { bottomSheetStore } = useDependencies()
  const { bottomSheetContentState, isOpen, request } = bottomSheetStore
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const sheet = useRef<BottomSheetHandle>(null)
  /** The request that has come up, in the background perhaps. */
  const arrived = useRef(0)
  /** How often in a row a sheet was put away before it had come up. */
  const misses = useRef(0)
  const isLeft = useRef(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same content may be asked for while it is leaving
  useEffect(() => {
    isLeft.current = false
    if (isOpen) sheet.current?.open()
    else sheet.current?.close()
  }, [isOpen, request])
  const noteIfSeen = useSight(() => {
    if (arrived.current === request) bottomSheetStore.noteSeen(request)
  })
  useAppState({
    onBackground: () => {
      isLeft.current = true
      sheet.current?.close()
    },
  })
  // Android may end the app's screen before the sheet has slid down. The next one must not begin with it.
  useEffect(
    () => () => {
      if (bottomSheetStore.isOpen) bottomSheetStore.processQueue()
    },
    [bottomSheetStore],
  )

  /** Unless another content was asked for while the sheet was closing: that one must still show. */
  const putAway = () => {
    if (!isOpen || bottomSheetStore.request !== request) return
    misses.current = arrived.current === request ? 0 : (misses.current + 1) % MOST_MISSES
    // Whoever has left the app, or pressed before it had come up, hasn't seen it.
    if (isLeft.current || misses.current > 0) bottomSheetStore.processQueue()
    else bottomSheetStore.collapse()
  }

  return (
    <BottomSheet
      ref={sheet}
      backDrop={<BottomSheetBackDrop />}
      bottomSheetContentState={bottomSheetContentState}
      onOpen={() => {
        arrived.current = request
        misses.current = 0
        noteIfSeen()
      }}
      onClose={putAway}
    >
      {state => {
        const Content = bottomSheetContents[state]
        // The sheet is drawn above the navigator, where its contents wouldn't find it.
        return (
          <NavigationContext key={state} value={navigation}>
            <Content />
          </NavigationContext>
        )
      }}
    </BottomSheet>
  )
})
